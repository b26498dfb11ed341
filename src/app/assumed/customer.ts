/** What the pages of customers ask for. */
export const customer = {
  /** GET: the places near a point and by name, in which the member says where they are. */
  places: 'ApiAddress/places',
  /** POST: what was filled into a form on a designed page. */
  formSubmit: 'ApiForm/formsubmit',
  /** GET: the page to which a picture after a payment invites. */
  freeInvitation: 'ApiInviteFree/index',
  /** GET: what a friend is asked to pay for. */
  friendsPayment: 'ApiPay/daifu',
  /** GET: the page of one store. */
  store: 'ApiShop/mendian',

  /** GET: the pictures of a lamp (`id`) without a ground, and rooms to see it in. */
  lampTrial: 'ApiShop/diylight',
  /** GET: what is to be reviewed, with an earlier review; POST: the review. */
  productReview: 'ApiShop/productComment',

  /** GET and POST: the invoice of an order. */
  invoice: 'ApiOrder/invoice',
  /** GET and POST: the papers that some orders need. */
  orderPapers: 'ApiOrder/uploadcard',

  /** POST: the waybills looked up lately, or the parcels that the member sent. */
  parcels: 'ApiExpress/index',
  /** GET: one sent parcel; POST: its cancellation. */
  parcel: 'ApiExpress/kddetail',
  cancelParcel: 'ApiExpress/cancel',
  /** GET: what sending a parcel begins with; POST: the parcel. */
  parcelForm: 'ApiExpress/mail',
  sendParcel: 'ApiExpress/createOrder',
  /** GET: where a waybill is. */
  waybillTrace: 'ApiExpress/logistics',

  /** POST: what came into a fund of the member and what went out, with the fund's total. */
  scoreLog: 'ApiMy/scorelog',
  merchantScoreLog: 'ApiMy/bscorelog',
  contributionLog: 'ApiMy/gongxianLog',
  supportLog: 'ApiMy/fuchi',
  otherMoneyLog: 'ApiMy/othermoneylog',
  frozenMoneyLog: 'ApiMy/frozen_moneylog',
  interestLog: 'ApiMy/yuebaolog',
  performanceLog: 'ApiMy/rechargeyj_log',
  poolLog: 'ApiAgent/gongxianLog',
  commissionLog: 'ApiAgent/commissionlog',
  sharerLog: 'ApiWxChannelsSharer/commissionlog',
  subsidyLog: 'ApiHongbaoEveryday/log',
  scoreWithdrawLog: 'ApiBusiness/scorewithdrawlog',
  frozenCommissionLog: 'ApiMy/xiaofeimoneylog',
  dividendSharesLog: 'ApiMy/fhcopieslog',
  tokenLog: 'ApiMy/tongzhenglog',
  frozenAccountLog: 'ApiMy/freezecreditlog',
  withdrawScoreLog: 'ApiMy/commissionwithdrawscorelog',
  activeCoinLog: 'ApiMy/activecoinlog',
  scoreWeightLog: 'ApiMy/scoreweightlog',
  silverLog: 'ApiMy/silvermoneylog',
  goldValueLog: 'ApiMy/goldmoneylog',
  goldLog: 'ApiBonusPoolGold/goldlog',
  greenScoreLog: 'ApiGreenScore/greenscorelog',
  exchangeLog: 'ApiQueueFree/exchangelog',
  cashbackLog: 'ApiCashback/recordlog',

  creditLog: 'ApiMy/overdraftdetail',
  serviceFeeLog: 'ApiMy/servicefee_log',
  /** GET: what a top-up of the service fee begins with; POST: the top-up, which is then paid. */
  serviceFee: 'ApiMoney/service_fee_recharge',
  /** GET: what the member owes of the credit; POST: how much of it is paid back. */
  creditRepayment: 'ApiMoney/overdraft_recharge',
  /** GET: the goods that the member will order later; POST: shares some of them, and one shared order as a poster. */
  purchaseList: 'ApiPurchaseOrder/index',
  sharePurchase: 'ApiPurchaseOrder/share',
  purchasePoster: 'ApiPurchaseOrder/posterpurchaseorder',
  /** POST: phones and bills that the member has topped up. */
  topUps: 'ApiLivepay/record_recharge',
  /** POST: the member's points at each merchant. */
  merchantPoints: 'ApiMy/bscore',
  /** GET: the bonus pool with the newest changes of the member's gold. */
  goldPool: 'ApiBonusPoolGold/bonuspool',
  /** POST: the green points batch by batch, and the red packets that they have brought. */
  greenBatches: 'ApiGreenScore/greenscorelognew',
  greenPackets: 'ApiGreenScore/hongbao',

  /** GET: what a withdrawal form shows; POST: the withdrawal. */
  scoreWithdraw: 'ApiBusiness/scorewithdraw',
  memberScoreWithdraw: 'ApiMy/scoreWithdraw',
  subsidyWithdraw: 'ApiHongbaoEveryday/withdraw',

  /** GET: the picture with which a member brings others. */
  invitationPoster: 'ApiAgent/poster',
  /** POST: the member's signature under the agreement of a level. */
  levelSignature: 'ApiAgent/signature',
  /** POST: the team with what each has sold; GET: the sums of that; POST: what it consists of. */
  performanceTeam: 'ApiAgent/teamyejitongji',
  performanceTotals: 'ApiAgent/get_teamyejitongji',
  performanceGoods: 'ApiAgent/goodsinfo',
  /** POST: what members pay each other outside the app, as the one who pays and the one who gets it see it. */
  offlinePayments: 'ApiXianxia/commissionlog',
  offlineIncome: 'ApiXianxia/membercommissionlog',
  /** GET: one of these payments. */
  offlinePayment: 'ApiXianxia/commissionloginfo',
  /** POST: the picture that proves a payment. */
  offlineProof: 'ApiXianxia/sendCommission',
  /** POST, from who gets it: the money has come, or why it hasn't. */
  offlineReceipt: 'ApiXianxia/confirmCommission',
  offlineObjection: 'ApiXianxia/objection',
  /** POST: the team to whom coupons can be handed out; so many of them to one. */
  couponTeam: 'ApiXianxia/myteam',
  handOutCoupons: 'ApiXianxia/sendCoupon',

  /** POST: the events that can be signed up for, and who comes to one. */
  events: 'ApiHuodongBaoming/prolist',
  participants: 'ApiHuodongBaoming/proorderlist',

  /** GET: how a prescription for glasses is filled in, or what is agreed to; POST: deletes one. */
  visionText: 'ApiGlass/set',
  removeVision: 'ApiGlass/del',

  /** POST: vehicles that are registered for reminders; deletes one. GET and POST: the days of its reminders. */
  vehicles: 'ApiCarManagement/vehicleList',
  removeVehicle: 'ApiCarManagement/del',
  vehicleDates: 'ApiCarManagement/vehicleSettime',
  /** GET: one notice to the member. */
  notice: 'ApiMemberNotice/msgDetails',

  /** GET: what can still be sent back of an order whose goods the member works on; POST: the parcel. */
  sendBack: 'ApiOrder/hand',
  /** GET: one parcel that was sent back. */
  sentBack: 'ApiOrder/handDetail',

  /** GET: what a case costs by its kind, its province and the sum at stake; the rules behind it. */
  lawyerFee: 'ApiCounsel/index',
  lawyerFeeBasis: 'ApiCounsel/detail',
  courtFees: 'ApiLegal/index',
  courtFeeLaw: 'ApiLegal/detail',
  /** GET: the quiz of a course or of one of its chapters, POST: the answers; GET: what came out, and what was wrong. */
  courseQuiz: 'ApiKecheng/tiku',
  quizResult: 'ApiKecheng/complete',
  quizFaults: 'ApiKecheng/error',
  /** POST: the quizzes that the member has taken. */
  quizRecords: 'ApiKecheng/recordlog',
  /** GET: a certificate with the way to ask about it; one of the member's own that is mended, POST: saves it. */
  certificate: 'ApiCertificate/detail',
  ownCertificate: 'ApiCertificate/edit',
  /** POST: who teaches. GET: how the member teaches or applies for it, POST: the application; a course to publish. */
  lecturers: 'ApiKecheng/lecturerlist',
  lecturer: 'ApiKecheng/lecturercenter',
  lecturerApplication: 'ApiKecheng/lecturerapply',
  lecturerCourse: 'ApiKecheng/lecturersend',
  /** POST: the health assessments; GET: the questions of one, POST: the answers; GET: what came out. */
  assessments: 'ApiHealth/index',
  assessmentQuestions: 'ApiHealth/question',
  assessmentResult: 'ApiHealth/result',
  assessmentRecords: 'ApiHealth/record',
  /** POST: a day's reading with what members think of it; the ones before; checks in, with a thought or without. */
  dailyReading: 'ApiDaily/daily',
  pastReadings: 'ApiDaily/wqlist',
  checkIn: 'ApiDaily/daka',
  shareThought: 'ApiDaily/saveganwu',
  starThought: 'ApiDaily/savestar',
  /** POST: a poster of a thought, or of the reading. */
  readingPoster: 'ApiDaily/getposter',
  /** POST: who has looked at the member's card, and who has kept it; lets one who asked see all of it. */
  cardReaders: 'ApiMingpian/readlog',
  cardKeepers: 'ApiMingpian/favoritelog',
  cardConsent: 'ApiMingpian/agreeSeeaddfields',
  /** POST: who has asked for that; the cards that can be looked at. */
  cardApplications: 'ApiMingpian/checkapplylog',
  cards: 'ApiMingpian/list',
  /** POST: what is kept of the member in files, and what is done for them; GET: one of these. */
  ownFiles: 'ApiArchives/index',
  ownFile: 'ApiArchives/detail',
  ownProjects: 'ApiProject/myrecord',
  project: 'ApiProject/detail',
  /** POST: the member's friends; members who may become one; GET and POST: asks one; POST: money sent to friends. */
  friends: 'ApiFriend/index',
  findMembers: 'ApiFriend/search',
  addFriend: 'ApiFriend/add',
  friendTransfers: 'ApiFriend/transferlog',
  /** GET and POST: the shop that an agent shows. GET: what a member has got for inviting friends. */
  agentCard: 'ApiAgent/cardEdit',
  invitationOrder: 'ApiHbtkActivity/orderdetail',
  /** POST: a comment on an article, or a reply to one; GET: the files of an article that the member has taken. */
  articleComment: 'ApiArticle/subpinglun',
  articleFiles: 'ApiArticle/fujian',
  /** POST: the forum's newest posts; those of a subject, or of a search; its subjects, alone or with some posts. */
  forum: 'ApiLuntan/index',
  forumCategory: 'ApiLuntan/ltlist',
  forumList: 'ApiLuntan/list',
  forumGrid: 'ApiLuntan/class',
  forumOverview: 'ApiLuntan/class2',
  /** POST: what the member has posted. */
  ownPosts: 'ApiLuntan/fatielog',
  /** GET: what a post begins with; POST: the post. */
  newPost: 'ApiLuntan/fatie',
  /** POST: questions of the help centre with their topics; GET: an answer. */
  helpList: 'ApiHelpnew/lists',
  helpAnswer: 'ApiHelpnew/detail',

  /** GET: what the member has entered; POST: what is to stand there. */
  loginPassword: 'ApiMy/setpwd',
  payPassword: 'ApiMy/paypwd',
  phoneNumber: 'ApiMy/settel',
  bankAccount: 'ApiMy/setbankinfo',
  alipayAccount: 'ApiMy/setaliaccount',
  adapayAccount: 'ApiMy/setadapayinfo',
  customAccount: 'ApiMy/setcustomaccount',
  payCodes: 'ApiMy/setpaycode',
  bankCard: 'ApiBank/bankadd',

  /** GET: the code by which a shop knows the member. */
  memberCode: 'ApiMy/memberCode',
  /** GET: how much commission the member may still earn; POST: turns some of it into points. */
  capExchange: 'ApiMy/commissionmaxtoscore',
  /** POST: what inviting friends has brought, and the points released day by day. */
  invitationPackets: 'ApiInviteredpacket/redpacketlist',
  releasedPoints: 'ApiReleasePoints/details',

  /** POST: the goods of every line that the member keeps, and those looked at lately. */
  favourites: 'ApiMy/favorite',
  visits: 'ApiMy/history',
  /** POST: what the operator publishes of the forms filled in; GET: one entry. */
  formDirectory: 'ApiFormdata/index',
  formEntry: 'ApiFormdata/detail',
  /** GET: a draw with its prizes; POST: takes part. */
  prizeDraw: 'ApiDscj/index',

  /** GET: how the balance can be topped up; POST: by how much. */
  topUp: 'ApiMoney/recharge',
  /** POST: the coupons on offer. */
  couponCentre: 'ApiCoupon/couponlist',
  /** GET: the coupons that somebody gives away; POST: takes them. */
  couponGift: 'ApiCoupon/coupongive',

  /** GET: the days on which the member has signed in; POST: signs in. */
  signDays: 'ApiSign/index',
  signIn: 'ApiSign/signin',
  /** POST: who has signed in most, beside the calendar and on a page of their own. */
  signRanks: 'ApiSign/getPaiming',
  signRanking: 'ApiSign/pmlist',
  /** POST: what the member has got for it. */
  signRecord: 'ApiSign/signrecord',

  /** POST: the periods of a draw that takes place once enough have joined. */
  drawPeriods: 'ApiManrenChoujiang/list',
  /** GET: a prize wheel, or a scratch card, and how the member stands with it. */
  wheel: 'ApiXydzp/index',
  scratchCard: 'ApiGgk/index',
  /** POST: draws; lists what the member has won; takes the address for a gift. */
  wheelDraw: 'ApiXydzp/draw',
  wheelPrizes: 'ApiXydzp/myprize',
  wheelAddress: 'ApiXydzp/saveaddress',
  scratchDraw: 'ApiGgk/draw',
  scratchPrizes: 'ApiGgk/myprize',
  scratchAddress: 'ApiGgk/saveaddress',
  /** POST: a contest with those who take part; its ranking. GET: its rules, one entrant. */
  contest: 'ApiToupiao/index',
  contestRanking: 'ApiToupiao/phb',
  contestRules: 'ApiToupiao/shuoming',
  entrant: 'ApiToupiao/detail',
  /** GET and POST: the member's own entry. */
  contestEntry: 'ApiToupiao/baoming',
  /** POST: a vote; a picture that asks for more. */
  vote: 'ApiToupiao/toupiao',
  votePoster: 'ApiToupiao/getposter',

  /** GET: a merchant's home with what it shows of itself; the picture with which somebody brings others there. */
  merchantHome: 'ApiBusiness/index',
  merchantPoster: 'ApiBusiness/poster',
  /** GET: the stores of a merchant that have a product, as a map shows them. */
  merchantStores: 'ApiBusiness/mendian',
  /** POST: merchants near the member, or where they have bought; makes one of them theirs. */
  merchantList: 'ApiBusiness/blist',
  defaultMerchant: 'ApiBusiness/setfirstbuy',
  /** POST: what a merchant's customers get for nothing; the code with which the member gets one of it. */
  freeItems: 'ApiBusinessMiandan/prolist',
  freeItemCode: 'ApiBusinessMiandan/gethxqr',

  /** GET: a set meal with the dishes to choose from. */
  setMeal: 'ApiRestaurantShop/taocan',
  /** POST: the merchants of which the member chooses one for the home page or a menu. */
  merchantsToChoose: 'ApiBusiness/clist2',
  /** POST: the restaurants that deliver, with their kinds. */
  takeawayMerchants: 'ApiRestaurantTakeaway/blist',
  /** GET: whose cash desk asks who the member is; POST: tells it. */
  cashDesk: 'ApiRestaurantCashdesk/bind',
  /** POST: the numbers that the member has had in a restaurant's queue. */
  queueRecord: 'ApiRestaurantQueue/record',
  /** POST: a restaurant's tables, each with whether it is free at the time that the member wants. */
  tablesToBook: 'ApiRestaurantBooking/tableList',
  /** POST: the tables that the member has booked; GET: one of these bookings. */
  tableBookings: 'ApiRestaurantBooking/orderlist',
  tableBooking: 'ApiRestaurantBooking/detail',
  /** POST: what a restaurant keeps for the member, and one more thing that it is asked to keep. */
  storedItems: 'ApiRestaurantDeposit/orderdetail',
  storeItem: 'ApiRestaurantDeposit/add',

  /** POST: the merchants at which a service can be had. */
  serviceMerchants: 'ApiYuyue/selectbusiness',
  /** GET: what the checkout of a master's skill shows; POST: the booking. */
  skillCheckout: 'ApiYuyue2/buy',
  placeSkillOrder: 'ApiYuyue2/createOrder',
  /** GET: somebody who can be booked. */
  staffProfile: 'ApiYuyue/peodetail',
  /** GET: how a product that comes again and again can be planned. */
  writePlan: 'ApiCycle/planWrite',
  /** POST: the deliveries of an order, or of a plan; GET: one of them; POST: it has been received. */
  planList: 'ApiCycle/planList',
  planDetail: 'ApiCycle/planDetail',
  receiveDelivery: 'ApiCycle/planCollect',
  /** GET: the places at a pond from which an angler can change; POST: those that they change to. */
  pondPlaces: 'ApiFishPond/savebasan',
  /** GET: somebody who gives classes, with the classes. */
  coach: 'ApiYueke/workerinfo',
  /** POST: when the lessons of a class order take place, as the member sees them and as their coach does. */
  lessons: 'ApiYueke/studyrecord',
  coachLessons: 'ApiYueke/workerstudyrecord',
  /** POST: a coach logs in. */
  coachLogin: 'ApiYueke/workerlogin',
  /** POST: opens a door that has been paid for. */
  openDoor: 'ApiCerberuse/open',
  /** GET: the store at which vouchers of a group purchase are redeemed. POST: what a voucher stands for; the stores. */
  voucherStore: 'ApiDouyinGroupbuy/index',
  voucherGoods: 'ApiDouyinGroupbuy/checkcode',
  voucherStores: 'ApiDouyinGroupbuy/selmendian',
  /** GET: what has been chosen for some vouchers, once more; POST: gives it for them. */
  voucherOrder: 'ApiDouyinGroupbuy/buy',

  /** POST: what is in a gift bag, with the bag itself; the gift packs on sale. */
  giftBag: 'ApiGiftBag/list',
  giftPacks: 'ApiGiftPack/list',
  /** POST: what a code takes off a tour. */
  tourCode: 'ApiTour/getdecprice',
  /** GET and POST: somebody applies as a tour guide; GET: the picture with which a guide brings guests. */
  guideApplication: 'ApiTour/apply',
  guidePoster: 'ApiTour/tuiguang',
  /** GET: the pictures of a tour order, and those that its guide has taken. */
  tourPictures: 'ApiTour/lookupimg',
  tourAlbum: 'ApiTour/lookalbum',
  /** POST: adds pictures to an order, removes one of them, or all. */
  addTourPictures: 'ApiTour/upimg',
  removeTourPicture: 'ApiTour/delimg',
  removeTourPictures: 'ApiTour/delallimg',

  /** GET: one payment at a till. */
  tillPayment: 'ApiMaidan/maidandetail',
  /** GET: one order that a cash desk has rung up. */
  deskOrder: 'ApiOrder/getCashierOrderDetail',

  /** POST: orders that the team has handed over for review; GET: one of them; POST: what comes out. */
  ordersToReview: 'ApiTransferOrderParentCheck/orderlist',
  orderToReview: 'ApiTransferOrderParentCheck/orderdetail',
  reviewOrder: 'ApiTransferOrderParentCheck/check',
  /** GET: whose payment code was scanned; POST: binds one to a till. */
  paymentCode: 'ApiQrcodevar/index',
  /** GET: what handing in an invoice begins with; POST: the invoice. The member's own ones; GET: one of them. */
  reimbursement: 'ApiInvoiceBaoxiao/index',
  reimbursements: 'ApiInvoiceBaoxiao/recordlist',
  reimbursementRecord: 'ApiInvoiceBaoxiao/recorddetail',

  /** POST: all short videos. */
  shortVideos: 'ApiShortvideo/index',
  seenVideos: 'ApiShortvideo/looklog',
}
