import { createApp } from 'vue'
import './app/look.css'
import { onLaunch } from './app/launch'
import AppWindow from './app-window.vue'
import { loadBlocks } from './components/blocks/dp/find-block'
import { loadLists, loadPage } from './views/load-page'

/** While the home page is read, the code comes for what nearly everybody opens next. */
async function fetchRoad() {
  await loadPage('pages/shop/product')
  await import('./components/goods/buydialog/buydialog.vue')
  for (const page of ['pagesB/shop/buy', 'pages/my/usercenter']) await loadPage(page)
  await Promise.all([loadBlocks(['userinfo'])?.ended, loadLists()])
}

onLaunch(fetchRoad)
createApp(AppWindow).mount('#app')
