import { reactive } from 'vue'
import { launchData } from './launch-data'

/** The one shared state of the app. What must outlive a start is kept in storage under keys of its own. */
export const globalData = reactive(launchData)
