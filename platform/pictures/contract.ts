export interface PickedPicture {
  uri: string;
  /** The size of the file in bytes. */
  size: number;
  width: number;
  height: number;
  /** "image/jpeg" and so on. */
  mime: string;
  /** JPEG or PNG in base64, without the "data:" prefix. */
  data: string;
}

export interface PictureOptions {
  /** The member crops the picture to this size, and it becomes a JPEG. */
  crop?: { width: number; height: number; circle?: boolean };
}

/** Every operation resolves with an empty list when the member picks nothing. */
export interface Pictures {
  /**
   * Lets the member choose one picture, or up to `limit`. It needs no permission: the phone's own album lies over the
   * app, which gets only what is picked.
   */
  chooseFromAlbum(options?: PictureOptions & { limit?: number }): Promise<PickedPicture[]>;
  takeWithCamera(options?: PictureOptions): Promise<PickedPicture[]>;
}

/** The member has denied access to the camera. */
export class PicturesRefusedError extends Error {
  override name = "PicturesRefusedError";
  constructor() {
    super("The member did not grant access to the camera.");
  }
}
