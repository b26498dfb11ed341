import { createApp } from 'vue'
import './app/look.css'
import { onLaunch } from './app/launch'
import AppWindow from './app-window.vue'

onLaunch()
createApp(AppWindow).mount('#app')
