import { type Envelope, post } from "./http";

/** A file as a data address: "data:image/png;base64,...". */
interface Base64File {
  base64String: string;
}

export const uploadApi = {
  uploadImg: (file: Base64File) =>
    post<Envelope<{ uri: string }>>("/product-service/blob/banner/base64File", file),

  getPdfUri: (file: Base64File) =>
    post<Envelope<{ uri: string; name: string } | null>>(
      "/product-service/blob/other/base64File",
      file,
    ),
};
