import { type Envelope, post } from "./http";

/** A file as a data address: "data:image/png;base64,...". */
interface Base64File {
  base64String: string;
}

// Six large photos at the same time take longer than other calls, even on a good network.
const timeout = 180_000;

export const uploadApi = {
  uploadImg: (file: Base64File) =>
    post<Envelope<{ uri: string }>>("/product-service/blob/banner/base64File", file, { timeout }),

  getPdfUri: (file: Base64File) =>
    post<Envelope<{ uri: string; name: string } | null>>(
      "/product-service/blob/other/base64File",
      file,
    ),
};
