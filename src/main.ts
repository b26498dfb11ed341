import { createApp } from 'vue'
import './app/look.css'
import { onLaunch } from './app/launch'
import AppWindow from './app-window.vue'

onLaunch(() => import('./views/files'))
createApp(AppWindow).mount('#app')
