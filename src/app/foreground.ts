import { ref } from 'vue'

/** False while another app or browser tab is in front. */
export const foreground = ref(true)
