import { reactive } from 'vue'
import { App, type PagedList } from '@/app'
import { readHistory, remember } from './search-history'

interface ListSearchOptions {
  /** Where the history is stored; most lists share one. */
  historyKey?: string
  /** The page begins with the history: it searches, and lists nothing before. */
  begins?: boolean
}

const styleKey = 'productlisttype'

/**
 * Searching a list of cards: what is typed, what was searched before, and the card style, which all lists
 * share. What is typed counts from the next `start()` on, so call that for every change of the sort or filters too.
 * `<ListSearch :search>` draws it; the page draws its list while `search.isOpen` is false.
 */
export function useListSearch(list: PagedList<object>, options: ListSearchOptions = {}) {
  const { historyKey = 'search_history_list', begins = false } = options
  const search = reactive({
    typed: list.keyword,
    history: readHistory(historyKey),
    /** The history stands in place of the list. */
    isOpen: begins && !list.keyword,
    /** "item2" is a grid of cards, "itemlist" one card a row. */
    cardStyle: (App.getCache(styleKey) || 'item2') as 'item2' | 'itemlist',

    start(word = search.typed) {
      search.typed = word
      search.isOpen = false
      search.history = remember(historyKey, word.trim())
      list.searchConfirm(word)
    },

    /** Back to the list as it was. */
    close() {
      search.typed = list.keyword
      search.isOpen = false
    },

    forget() {
      search.history = []
      App.removeCache(historyKey)
    },

    switchStyle() {
      search.cardStyle = search.cardStyle === 'itemlist' ? 'item2' : 'itemlist'
      App.setCache(styleKey, search.cardStyle)
    },
  })
  return search
}

export type ListSearch = ReturnType<typeof useListSearch>
