/*
 * Joins the maps of the subject files into one, Answers, which leads from an endpoint's path to
 * the type of its reply: Answers['ApiCerberuse/getlist'] has a data of Door[] or a string. A new
 * subject needs both its import and its place in the extends list, or its endpoints aren't known
 * here. If two subjects declare the same path with differing types, the compiler rejects the
 * interface. RowOf then finds the row type of a reply, trying datalist first, then data, then
 * clist.
 */
import type { AddressesAnswers } from './addresses'
import type { ArticlesAnswers } from './articles'
import type { BookingAnswers } from './booking'
import type { CardsAnswers } from './cards'
import type { CartAnswers } from './cart'
import type { ChatAnswers } from './chat'
import type { CheckoutAnswers } from './checkout'
import type { ClassesAnswers } from './classes'
import type { CommissionAnswers } from './commission'
import type { CouponsAnswers } from './coupons'
import type { CoursesAnswers } from './courses'
import type { CycleAnswers } from './cycle'
import type { DailyAnswers } from './daily'
import type { DoorsAnswers } from './doors'
import type { DrawsAnswers } from './draws'
import type { ErrandsAnswers } from './errands'
import type { EventsAnswers } from './events'
import type { FilesAnswers } from './files'
import type { FinanceAnswers } from './finance'
import type { FishPondsAnswers } from './fish-ponds'
import type { FormsAnswers } from './forms'
import type { ForumAnswers } from './forum'
import type { FriendsAnswers } from './friends'
import type { GiftsAnswers } from './gifts'
import type { GlassesAnswers } from './glasses'
import type { GoodsAnswers } from './goods'
import type { HandWorkAnswers } from './hand-work'
import type { HealthAnswers } from './health'
import type { HelpAnswers } from './help'
import type { HotelsAnswers } from './hotels'
import type { LoginAnswers } from './login'
import type { MemberAnswers } from './member'
import type { MemberSearchAnswers } from './member-search'
import type { MerchantsAnswers } from './merchants'
import type { OrdersAnswers } from './orders'
import type { PagesAnswers } from './pages'
import type { ParcelsAnswers } from './parcels'
import type { PaymentAnswers } from './payment'
import type { PaymentCodesAnswers } from './payment-codes'
import type { ReimbursementsAnswers } from './reimbursements'
import type { RestaurantAnswers } from './restaurant'
import type { RestaurantFloorAnswers } from './restaurant-floor'
import type { SchoolAnswers } from './school'
import type { SignAnswers } from './sign'
import type { StaffAnswers } from './staff'
import type { StaffCatalogueAnswers } from './staff-catalogue'
import type { StoreCentreAnswers } from './store-centre'
import type { TicketsAnswers } from './tickets'
import type { TillAnswers } from './till'
import type { ToursAnswers } from './tours'
import type { VehiclesAnswers } from './vehicles'
import type { VerificationAnswers } from './verification'
import type { VideosAnswers } from './videos'
import type { VotingAnswers } from './voting'
import type { VouchersAnswers } from './vouchers'
import type { WalletsAnswers } from './wallets'

/**
 * What endpoints answer, once for the page that asks and the demo that answers. Each subject has a file, named as its
 * folder in the demo.
 */
export interface Answers
  extends
    AddressesAnswers,
    ArticlesAnswers,
    BookingAnswers,
    CardsAnswers,
    CartAnswers,
    ChatAnswers,
    CheckoutAnswers,
    ClassesAnswers,
    CommissionAnswers,
    CouponsAnswers,
    CoursesAnswers,
    CycleAnswers,
    DailyAnswers,
    DoorsAnswers,
    DrawsAnswers,
    ErrandsAnswers,
    EventsAnswers,
    FilesAnswers,
    FinanceAnswers,
    FishPondsAnswers,
    FormsAnswers,
    ForumAnswers,
    FriendsAnswers,
    GiftsAnswers,
    GlassesAnswers,
    GoodsAnswers,
    HandWorkAnswers,
    HealthAnswers,
    HelpAnswers,
    HotelsAnswers,
    LoginAnswers,
    MemberAnswers,
    MemberSearchAnswers,
    MerchantsAnswers,
    OrdersAnswers,
    PagesAnswers,
    ParcelsAnswers,
    PaymentAnswers,
    PaymentCodesAnswers,
    ReimbursementsAnswers,
    RestaurantAnswers,
    RestaurantFloorAnswers,
    SchoolAnswers,
    SignAnswers,
    StaffAnswers,
    StaffCatalogueAnswers,
    StoreCentreAnswers,
    TicketsAnswers,
    TillAnswers,
    ToursAnswers,
    VehiclesAnswers,
    VerificationAnswers,
    VideosAnswers,
    VotingAnswers,
    VouchersAnswers,
    WalletsAnswers {}

/** A row of a list, wherever that stands in its answer. */
export type RowOf<T> = Extract<
  'datalist' extends keyof T
    ? T['datalist']
    : 'data' extends keyof T
      ? DataRows<T['data']>
      : ValueOf<T, 'clist'>,
  object[]
>[number]
/**
 * Unwraps a data that holds its rows one level down: { list: Door[] } gives Door[]. An array has
 * no list property, so it passes through as it is, and so does a string arm, which Extract in
 * RowOf then drops. A union is taken member by member, so neither arm spoils the other. A plain
 * object without a list passes too, but Extract leaves nothing of it, and the row type is never.
 */
type DataRows<T> = T extends { list?: infer Rows } ? Rows : T
/**
 * Falls back to object[] when the key is missing, so the row of a reply with none of the three
 * lists is a plain object, not a compile error. For 'ApiLuntan/class' it finds clist, and the row
 * is ForumCategory. 'ApiBusiness/clist' doesn't get this far: its data wins, and the row is
 * MerchantRecord.
 */
type ValueOf<T, Key extends string> = Key extends keyof T ? T[Key] : object[]
