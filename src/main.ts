import { createApp } from 'vue'
import './app/look.css'
import { onLaunch } from './app/launch'
import AppWindow from './app-window.vue'

/** While the home page is read, the code comes for what nearly everybody opens next. */
async function fetchRoad() {
  const { files } = await import('./views/files')
  for (const page of ['pages/shop/product', 'pagesB/shop/buy']) await files[`./${page}.vue`]()
}

onLaunch(fetchRoad)
createApp(AppWindow).mount('#app')
