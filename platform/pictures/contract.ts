export interface PickedPicture {
  uri: string;
  /** Size of the file in bytes. */
  size: number;
  width: number;
  height: number;
  /** "image/jpeg" and so on. */
  mime: string;
  /** JPEG or PNG in base64, without the "data:" part. */
  data: string;
  filename: string;
}

export interface PictureOptions {
  /** The member cuts the picture to this size. It is a JPEG then. */
  crop?: { width: number; height: number; circle?: boolean };
}

/** Every operation resolves with an empty list when the member picks nothing. */
export interface Pictures {
  /** One picture, or up to `limit`. */
  chooseFromAlbum(options?: PictureOptions & { limit?: number }): Promise<PickedPicture[]>;
  takeWithCamera(options?: PictureOptions): Promise<PickedPicture[]>;
}

/** The member does not let the app into the album or the camera. */
export class PicturesRefusedError extends Error {
  override name = "PicturesRefusedError";
  constructor() {
    super("User did not grant library permission.");
  }
}
