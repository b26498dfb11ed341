/*
 * Answers the public hotel pages: the start page, the search, a hotel's details and its reviews.
 * Prices and free rooms depend on the stay, so the handlers that show them first turn the request
 * into nights, which refuses bad dates before anything else happens.
 */
import { pageOf, type Ask } from '../ask'
import { happyPercent } from '../goods/reviews'
import { cardOf, contentOf, hotelOf, hotels, nightsOf, roomCard, rooms } from './hotels'
import { reviewsOfHotel } from './reviews'

export function index({ data }: Ask) {
  const nights = nightsOf(data)
  return {
    status: 1,
    pics: ['/upload/hotel-lake.svg', '/upload/hotel-hill.svg'],
    datalist: hotels.map((hotel) => cardOf(hotel, nights)),
  }
}

export function hotellist(ask: Ask) {
  const { keyword = '' } = ask.data
  const nights = nightsOf(ask.data)
  // Name and address are searched as one text, and the empty default keyword is part of any text,
  // so it finds every hotel.
  const found = hotels.filter(({ name, address }) => `${name} ${address}`.includes(keyword))
  // Cards are made after paging, so prices are worked out just for the hotels on this page.
  return { status: 1, datalist: pageOf(found, ask).map((hotel) => cardOf(hotel, nights)) }
}

/** A hotel with its rooms, and what they cost on average for the nights of the stay. */
export function hoteldetails({ data }: Ask) {
  const nights = nightsOf(data)
  const hotel = hotelOf(data.id)
  // All reviews are needed for the percentage and the count, though only the first is sent along.
  const reviews = reviewsOfHotel(hotel.id)
  return {
    status: 1,
    hotel: { ...hotel, comment_haopercent: happyPercent(reviews) },
    roomlist: rooms.filter(({ hotelid }) => hotelid === hotel.id).map((room) => roomCard(room, nights)),
    commentcount: reviews.length,
    commentlist: reviews.slice(0, 1),
    pagecontent: contentOf(hotel),
  }
}

export function commentlist(ask: Ask) {
  return { status: 1, data: pageOf(reviewsOfHotel(Number(ask.data.hotelid)), ask) }
}
