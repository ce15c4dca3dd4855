/** That of the phone's own photos: twelve megapixels. */
export const photoSize = "Photo";
