/** A picture of a tour. */
export interface TourPicture {
  img: string
}
