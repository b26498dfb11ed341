/*
 * Types shop replies: categories, products, filters, reviews and pictures. ProductAnswer and
 * FilterOffer come in whole from the records, so a new field for those two endpoints belongs
 * there.
 */
import type { ProductRecord } from '@/records/product'
import type { Loose } from '@/records/loose'
import type { Category } from '@/records/category'
import type { ParamFilter, FilterOffer } from '@/records/product-filter'
import type { ProductAnswer } from '@/records/product-page'
import type { ReviewRecord } from '@/records/review'

export interface GoodsAnswers {
  'ApiShop/category2': {
    /**
     * Required and without a string arm, unlike in classify2, so it can be walked directly.
     */
    data: Category[]
  }
  'ApiShop/classify2': {
    data?: Category[] | ''
  }
  'ApiShop/commentlist': {
    data: ReviewRecord[] | ''
    addcommentbtn?: Loose
  }
  'ApiShop/diylight': {
    diypics: string[]
    rooms?: string[] | ''
  }
  'ApiShop/getparamlist': {
    data?: ParamFilter[]
  }
  'ApiShop/getprolist': {
    data: ProductRecord[] | ''
    /**
     * These switches come once beside the rows, and can be missing altogether.
     */
    shopset?: { hide_sales?: Loose; hide_stock?: Loose; classify_show_stock?: Loose }
  }
  'ApiShop/product': ProductAnswer
  'ApiShop/prolist': FilterOffer
}
