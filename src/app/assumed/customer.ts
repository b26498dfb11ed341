/** What the pages of customers ask for. */

/** GET: the places near a point and by name, in which the member says where they are. */
export const places = 'ApiAddress/places'
/** POST: what was filled into a form on a designed page. */
export const formSubmit = 'ApiForm/formsubmit'
/** GET: the page to which a picture after a payment invites. */
export const freeInvitation = 'ApiInviteFree/index'
/** GET: what a friend is asked to pay for. */
export const friendsPayment = 'ApiPay/daifu'
/** GET: the page of one store. */
export const store = 'ApiShop/mendian'

/** GET: the pictures of a lamp (`id`) without a ground, and rooms to see it in. */
export const lampTrial = 'ApiShop/diylight'
/** GET: what is to be reviewed, with an earlier review; POST: the review. */
export const productReview = 'ApiShop/productComment'

/** GET and POST: the invoice of an order. */
export const invoice = 'ApiOrder/invoice'
/** GET and POST: the papers that some orders need. */
export const orderPapers = 'ApiOrder/uploadcard'

/** POST: the waybills looked up lately, or the parcels that the member sent. */
export const parcels = 'ApiExpress/index'
/** GET: one sent parcel; POST: its cancellation. */
export const parcel = 'ApiExpress/kddetail'
export const cancelParcel = 'ApiExpress/cancel'
/** GET: what sending a parcel begins with; POST: the parcel. */
export const parcelForm = 'ApiExpress/mail'
export const sendParcel = 'ApiExpress/createOrder'
/** GET: where a waybill is. */
export const waybillTrace = 'ApiExpress/logistics'

/** POST: what came into a fund of the member and what went out, with the fund's total. */
export const scoreLog = 'ApiMy/scorelog'
export const merchantScoreLog = 'ApiMy/bscorelog'
export const contributionLog = 'ApiMy/gongxianLog'
export const supportLog = 'ApiMy/fuchi'
export const otherMoneyLog = 'ApiMy/othermoneylog'
export const frozenMoneyLog = 'ApiMy/frozen_moneylog'
export const interestLog = 'ApiMy/yuebaolog'
export const performanceLog = 'ApiMy/rechargeyj_log'
export const poolLog = 'ApiAgent/gongxianLog'
export const commissionLog = 'ApiAgent/commissionlog'
export const sharerLog = 'ApiWxChannelsSharer/commissionlog'
export const subsidyLog = 'ApiHongbaoEveryday/log'
export const scoreWithdrawLog = 'ApiBusiness/scorewithdrawlog'
export const frozenCommissionLog = 'ApiMy/xiaofeimoneylog'
export const dividendSharesLog = 'ApiMy/fhcopieslog'
export const tokenLog = 'ApiMy/tongzhenglog'
export const frozenAccountLog = 'ApiMy/freezecreditlog'
export const withdrawScoreLog = 'ApiMy/commissionwithdrawscorelog'
export const activeCoinLog = 'ApiMy/activecoinlog'
export const scoreWeightLog = 'ApiMy/scoreweightlog'
export const silverLog = 'ApiMy/silvermoneylog'
export const goldValueLog = 'ApiMy/goldmoneylog'
export const goldLog = 'ApiBonusPoolGold/goldlog'
export const greenScoreLog = 'ApiGreenScore/greenscorelog'
export const exchangeLog = 'ApiQueueFree/exchangelog'
export const cashbackLog = 'ApiCashback/recordlog'

export const creditLog = 'ApiMy/overdraftdetail'
export const serviceFeeLog = 'ApiMy/servicefee_log'
/** GET: what a top-up of the service fee begins with; POST: the top-up, which is then paid. */
export const serviceFee = 'ApiMoney/service_fee_recharge'
/** GET: what the member owes of the credit; POST: how much of it is paid back. */
export const creditRepayment = 'ApiMoney/overdraft_recharge'
/** GET: the goods that the member will order later; POST: shares some of them, and one shared order as a poster. */
export const purchaseList = 'ApiPurchaseOrder/index'
export const sharePurchase = 'ApiPurchaseOrder/share'
export const purchasePoster = 'ApiPurchaseOrder/posterpurchaseorder'
/** POST: phones and bills that the member has topped up. */
export const topUps = 'ApiLivepay/record_recharge'
/** POST: the member's points at each merchant. */
export const merchantPoints = 'ApiMy/bscore'
/** GET: the bonus pool with the newest changes of the member's gold. */
export const goldPool = 'ApiBonusPoolGold/bonuspool'
/** POST: the green points batch by batch, and the red packets that they have brought. */
export const greenBatches = 'ApiGreenScore/greenscorelognew'
export const greenPackets = 'ApiGreenScore/hongbao'

/** GET: what a withdrawal form shows; POST: the withdrawal. */
export const scoreWithdraw = 'ApiBusiness/scorewithdraw'
export const memberScoreWithdraw = 'ApiMy/scoreWithdraw'
export const subsidyWithdraw = 'ApiHongbaoEveryday/withdraw'

/** GET: the picture with which a member brings others. */
export const invitationPoster = 'ApiAgent/poster'
/** POST: the member's signature under the agreement of a level. */
export const levelSignature = 'ApiAgent/signature'
/** POST: the team with what each has sold; GET: the sums of that; POST: what it consists of. */
export const performanceTeam = 'ApiAgent/teamyejitongji'
export const performanceTotals = 'ApiAgent/get_teamyejitongji'
export const performanceGoods = 'ApiAgent/goodsinfo'
/** POST: what members pay each other outside the app, as the one who pays and the one who gets it see it. */
export const offlinePayments = 'ApiXianxia/commissionlog'
export const offlineIncome = 'ApiXianxia/membercommissionlog'
/** GET: one of these payments. */
export const offlinePayment = 'ApiXianxia/commissionloginfo'
/** POST: the picture that proves a payment. */
export const offlineProof = 'ApiXianxia/sendCommission'
/** POST, from who gets it: the money has come, or why it hasn't. */
export const offlineReceipt = 'ApiXianxia/confirmCommission'
export const offlineObjection = 'ApiXianxia/objection'
/** POST: the team to whom coupons can be handed out; so many of them to one. */
export const couponTeam = 'ApiXianxia/myteam'
export const handOutCoupons = 'ApiXianxia/sendCoupon'

/** POST: the events that can be signed up for, and who comes to one. */
export const events = 'ApiHuodongBaoming/prolist'
export const participants = 'ApiHuodongBaoming/proorderlist'

/** GET: how a prescription for glasses is filled in, or what is agreed to; POST: deletes one. */
export const visionText = 'ApiGlass/set'
export const removeVision = 'ApiGlass/del'

/** POST: vehicles that are registered for reminders. GET and POST: the days of the reminders of one. */
export const vehicles = 'ApiCarManagement/vehicleList'
export const vehicleDates = 'ApiCarManagement/vehicleSettime'
/** GET: one notice to the member. */
export const notice = 'ApiMemberNotice/msgDetails'

/** GET: what can still be sent back of an order whose goods the member works on; POST: the parcel. */
export const sendBack = 'ApiOrder/hand'
/** GET: one parcel that was sent back. */
export const sentBack = 'ApiOrder/handDetail'

/** GET: what a case costs by its kind, its province and the sum at stake; the rules behind it. */
export const lawyerFee = 'ApiCounsel/index'
export const lawyerFeeBasis = 'ApiCounsel/detail'
export const courtFees = 'ApiLegal/index'
export const courtFeeLaw = 'ApiLegal/detail'
/** GET: the quiz of a course or of one of its chapters, POST: the answers; GET: what came out, and what was wrong. */
export const courseQuiz = 'ApiKecheng/tiku'
export const quizResult = 'ApiKecheng/complete'
export const quizFaults = 'ApiKecheng/error'
/** POST: the quizzes that the member has taken. */
export const quizRecords = 'ApiKecheng/recordlog'
/** GET: a certificate with the way to ask about it; one of the member's own that is mended, POST: saves it. */
export const certificate = 'ApiCertificate/detail'
export const ownCertificate = 'ApiCertificate/edit'
/** POST: who teaches. GET: how the member teaches or applies for it, POST: the application; a course to publish. */
export const lecturers = 'ApiKecheng/lecturerlist'
export const lecturer = 'ApiKecheng/lecturercenter'
export const lecturerApplication = 'ApiKecheng/lecturerapply'
export const lecturerCourse = 'ApiKecheng/lecturersend'
/** POST: the health assessments; GET: the questions of one, POST: the answers; GET: what came out. */
export const assessments = 'ApiHealth/index'
export const assessmentQuestions = 'ApiHealth/question'
export const assessmentResult = 'ApiHealth/result'
export const assessmentRecords = 'ApiHealth/record'
/** POST: a day's reading with what members think of it; the ones before; checks in, with a thought or without. */
export const dailyReading = 'ApiDaily/daily'
export const pastReadings = 'ApiDaily/wqlist'
export const checkIn = 'ApiDaily/daka'
export const shareThought = 'ApiDaily/saveganwu'
export const starThought = 'ApiDaily/savestar'
/** POST: a poster of a thought, or of the reading. */
export const readingPoster = 'ApiDaily/getposter'
/** POST: who has looked at the member's card, and who has kept it; lets one who asked see all of it. */
export const cardReaders = 'ApiMingpian/readlog'
export const cardKeepers = 'ApiMingpian/favoritelog'
export const cardConsent = 'ApiMingpian/agreeSeeaddfields'
/** POST: who has asked for that; the cards that can be looked at. */
export const cardApplications = 'ApiMingpian/checkapplylog'
export const cards = 'ApiMingpian/list'
/** POST: what is kept of the member in files, and what is done for them; GET: one of these. */
export const ownFiles = 'ApiArchives/index'
export const ownFile = 'ApiArchives/detail'
export const ownProjects = 'ApiProject/myrecord'
export const project = 'ApiProject/detail'
/** POST: the member's friends; members who may become one; GET and POST: asks one; POST: money sent to friends. */
export const friends = 'ApiFriend/index'
export const findMembers = 'ApiFriend/search'
export const addFriend = 'ApiFriend/add'
export const friendTransfers = 'ApiFriend/transferlog'
/** GET and POST: the shop that an agent shows. GET: what a member has got for inviting friends. */
export const agentCard = 'ApiAgent/cardEdit'
export const invitationOrder = 'ApiHbtkActivity/orderdetail'
/** POST: a comment on an article, or a reply to one; GET: the files of an article that the member has taken. */
export const articleComment = 'ApiArticle/subpinglun'
export const articleFiles = 'ApiArticle/fujian'
/** POST: the forum's newest posts; those of a subject, or of a search; its subjects, alone or with some posts. */
export const forum = 'ApiLuntan/index'
export const forumCategory = 'ApiLuntan/ltlist'
export const forumList = 'ApiLuntan/list'
export const forumGrid = 'ApiLuntan/class'
export const forumOverview = 'ApiLuntan/class2'
/** POST: what the member has posted. */
export const ownPosts = 'ApiLuntan/fatielog'
/** GET: what a post begins with; POST: the post. */
export const newPost = 'ApiLuntan/fatie'
/** POST: questions of the help centre with their topics; GET: an answer. */
export const helpList = 'ApiHelpnew/lists'
export const helpAnswer = 'ApiHelpnew/detail'

/** GET: what the member has entered; POST: what is to stand there. */
export const loginPassword = 'ApiMy/setpwd'
export const payPassword = 'ApiMy/paypwd'
export const phoneNumber = 'ApiMy/settel'
export const bankAccount = 'ApiMy/setbankinfo'
export const alipayAccount = 'ApiMy/setaliaccount'
export const adapayAccount = 'ApiMy/setadapayinfo'
export const customAccount = 'ApiMy/setcustomaccount'
export const payCodes = 'ApiMy/setpaycode'
export const bankCard = 'ApiBank/bankadd'

/** GET: the code by which a shop knows the member. */
export const memberCode = 'ApiMy/memberCode'
/** GET: how much commission the member may still earn; POST: turns some of it into points. */
export const capExchange = 'ApiMy/commissionmaxtoscore'
/** POST: what inviting friends has brought, and the points released day by day. */
export const invitationPackets = 'ApiInviteredpacket/redpacketlist'
export const releasedPoints = 'ApiReleasePoints/details'

/** POST: the goods of every line that the member keeps, and those looked at lately. */
export const favourites = 'ApiMy/favorite'
export const visits = 'ApiMy/history'
/** POST: what the operator publishes of the forms filled in; GET: one entry. */
export const formDirectory = 'ApiFormdata/index'
export const formEntry = 'ApiFormdata/detail'
/** GET: a draw with its prizes; POST: takes part. */
export const prizeDraw = 'ApiDscj/index'

/** GET: how the balance can be topped up; POST: by how much. */
export const topUp = 'ApiMoney/recharge'
/** POST: the coupons on offer. */
export const couponCentre = 'ApiCoupon/couponlist'
/** GET: the coupons that somebody gives away; POST: takes them. */
export const couponGift = 'ApiCoupon/coupongive'

/** GET: the days on which the member has signed in; POST: signs in. */
export const signDays = 'ApiSign/index'
export const signIn = 'ApiSign/signin'
/** POST: who has signed in most, beside the calendar and on a page of their own. */
export const signRanks = 'ApiSign/getPaiming'
export const signRanking = 'ApiSign/pmlist'
/** POST: what the member has got for it. */
export const signRecord = 'ApiSign/signrecord'

/** POST: the periods of a draw that takes place once enough have joined. */
export const drawPeriods = 'ApiManrenChoujiang/list'
/** GET: a prize wheel, or a scratch card, and how the member stands with it. */
export const wheel = 'ApiXydzp/index'
export const scratchCard = 'ApiGgk/index'
/** POST: draws; lists what the member has won; takes the address for a gift. */
export const wheelDraw = 'ApiXydzp/draw'
export const wheelPrizes = 'ApiXydzp/myprize'
export const wheelAddress = 'ApiXydzp/saveaddress'
export const scratchDraw = 'ApiGgk/draw'
export const scratchPrizes = 'ApiGgk/myprize'
export const scratchAddress = 'ApiGgk/saveaddress'
/** POST: a contest with those who take part; its ranking. GET: its rules, one entrant. */
export const contest = 'ApiToupiao/index'
export const contestRanking = 'ApiToupiao/phb'
export const contestRules = 'ApiToupiao/shuoming'
export const entrant = 'ApiToupiao/detail'
/** GET and POST: the member's own entry. */
export const contestEntry = 'ApiToupiao/baoming'
/** POST: a vote; a picture that asks for more. */
export const vote = 'ApiToupiao/toupiao'
export const votePoster = 'ApiToupiao/getposter'

/** GET: a merchant's home with what it shows of itself; the picture with which somebody brings others there. */
export const merchantHome = 'ApiBusiness/index'
export const merchantPoster = 'ApiBusiness/poster'
/** GET: the stores of a merchant that have a product, as a map shows them. */
export const merchantStores = 'ApiBusiness/mendian'
/** POST: merchants near the member, or where they have bought; makes one of them theirs. */
export const merchantList = 'ApiBusiness/blist'
export const defaultMerchant = 'ApiBusiness/setfirstbuy'
/** POST: what a merchant's customers get for nothing; the code with which the member gets one of it. */
export const freeItems = 'ApiBusinessMiandan/prolist'
export const freeItemCode = 'ApiBusinessMiandan/gethxqr'

/** GET: a set meal with the dishes to choose from. */
export const setMeal = 'ApiRestaurantShop/taocan'
/** POST: the merchants of which the member chooses one for the home page or a menu. */
export const merchantsToChoose = 'ApiBusiness/clist2'
/** POST: the restaurants that deliver, with their kinds. */
export const takeawayMerchants = 'ApiRestaurantTakeaway/blist'
/** GET: whose cash desk asks who the member is; POST: tells it. */
export const cashDesk = 'ApiRestaurantCashdesk/bind'
/** POST: the numbers that the member has had in a restaurant's queue. */
export const queueRecord = 'ApiRestaurantQueue/record'
/** POST: a restaurant's tables, each with whether it is free at the time that the member wants. */
export const tablesToBook = 'ApiRestaurantBooking/tableList'
/** POST: the tables that the member has booked; GET: one of these bookings. */
export const tableBookings = 'ApiRestaurantBooking/orderlist'
export const tableBooking = 'ApiRestaurantBooking/detail'
/** POST: what a restaurant keeps for the member, and one more thing that it is asked to keep. */
export const storedItems = 'ApiRestaurantDeposit/orderdetail'
export const storeItem = 'ApiRestaurantDeposit/add'

/** POST: the merchants at which a service can be had. */
export const serviceMerchants = 'ApiYuyue/selectbusiness'
/** GET: what the checkout of a master's skill shows; POST: the booking. */
export const skillCheckout = 'ApiYuyue2/buy'
export const placeSkillOrder = 'ApiYuyue2/createOrder'
/** GET: somebody who can be booked. */
export const staffProfile = 'ApiYuyue/peodetail'
/** GET: how a product that comes again and again can be planned. */
export const writePlan = 'ApiCycle/planWrite'
/** POST: the deliveries of an order, or of a plan; GET: one of them; POST: it has been received. */
export const planList = 'ApiCycle/planList'
export const planDetail = 'ApiCycle/planDetail'
export const receiveDelivery = 'ApiCycle/planCollect'
/** GET: the places at a pond from which an angler can change; POST: those that they change to. */
export const pondPlaces = 'ApiFishPond/savebasan'
/** GET: somebody who gives classes, with the classes. */
export const coach = 'ApiYueke/workerinfo'
/** POST: when the lessons of a class order take place, as the member sees them and as their coach does. */
export const lessons = 'ApiYueke/studyrecord'
export const coachLessons = 'ApiYueke/workerstudyrecord'
/** POST: a coach logs in. */
export const coachLogin = 'ApiYueke/workerlogin'
/** POST: opens a door that has been paid for. */
export const openDoor = 'ApiCerberuse/open'
/** GET: the store at which vouchers of a group purchase are redeemed. POST: what a voucher stands for; the stores. */
export const voucherStore = 'ApiDouyinGroupbuy/index'
export const voucherGoods = 'ApiDouyinGroupbuy/checkcode'
export const voucherStores = 'ApiDouyinGroupbuy/selmendian'
/** GET: what has been chosen for some vouchers, once more; POST: gives it for them. */
export const voucherOrder = 'ApiDouyinGroupbuy/buy'

/** POST: what is in a gift bag, with the bag itself; the gift packs on sale. */
export const giftBag = 'ApiGiftBag/list'
export const giftPacks = 'ApiGiftPack/list'
/** POST: what a code takes off a tour. */
export const tourCode = 'ApiTour/getdecprice'
/** GET and POST: somebody applies as a tour guide; GET: the picture with which a guide brings guests. */
export const guideApplication = 'ApiTour/apply'
export const guidePoster = 'ApiTour/tuiguang'
/** GET: the pictures of a tour order, and those that its guide has taken. */
export const tourPictures = 'ApiTour/lookupimg'
export const tourAlbum = 'ApiTour/lookalbum'
/** POST: adds pictures to an order, removes one of them, or all. */
export const addTourPictures = 'ApiTour/upimg'
export const removeTourPicture = 'ApiTour/delimg'
export const removeTourPictures = 'ApiTour/delallimg'

/** GET: one payment at a till. */
export const tillPayment = 'ApiMaidan/maidandetail'
/** GET: one order that a cash desk has rung up. */
export const deskOrder = 'ApiOrder/getCashierOrderDetail'

/** POST: orders that the team has handed over for review; GET: one of them; POST: what comes out. */
export const ordersToReview = 'ApiTransferOrderParentCheck/orderlist'
export const orderToReview = 'ApiTransferOrderParentCheck/orderdetail'
export const reviewOrder = 'ApiTransferOrderParentCheck/check'
/** GET: whose payment code was scanned; POST: binds one to a till. */
export const paymentCode = 'ApiQrcodevar/index'
/** GET: what handing in an invoice begins with; POST: the invoice. The member's own ones; GET: one of them. */
export const reimbursement = 'ApiInvoiceBaoxiao/index'
export const reimbursements = 'ApiInvoiceBaoxiao/recordlist'
export const reimbursementRecord = 'ApiInvoiceBaoxiao/recorddetail'

/** POST: all short videos. */
export const shortVideos = 'ApiShortvideo/index'
export const seenVideos = 'ApiShortvideo/looklog'
