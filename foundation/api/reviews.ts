import { type Envelope, get, post, put, saving } from "./http";
import { path } from "./path";

export interface ProductRatingDto {
  id: number | string;
  comments?: string | null;
  commentsDate?: string | null;
  imgs?: string[] | null;
  /** The maker's answer. */
  replyContent?: string | null;
  replyTime?: string | null;
}

export interface ReviewItem {
  id: number | string;
  /** 1: one review, above 3: a second one. */
  status?: number;
  /** Stars of this review. */
  rating?: number;
  productRatingDtoList?: ProductRatingDto[] | null;
  imgUrl?: string;
  segmentName?: string;
  productName?: string;
  serialNum?: string;
  manufacturingDate?: string | null;
  registerBy?: string;
  registerDate?: string;
  avatarUrl?: string | null;
  consumerName?: string;
  description?: string;
  isPraise?: boolean;
  praiseNum?: number;
  /** Average stars of the product, and how many reviews it has. */
  productRating?: number;
  reviews?: number;
}

interface Contents<Row> {
  content: Row[];
  totalElements?: number | null;
}

interface Rating {
  firstRating: number;
  overallComments: string;
  productId: number | string;
  /** The member's id. */
  consumerOpenId: number | undefined;
  imgs: string[];
}

/** A second review, some time after the first. */
interface SupplementRating {
  /** Of the first review. */
  id: number | string;
  secondRating: number;
  secondComments: string;
  imgs: string[];
}

export const reviewApi = {
  getProductReview: (query: {
    page: number;
    productName: string;
    perPage: number;
    country: string;
  }) => post<Envelope<Contents<ReviewItem>>>("/product-service/productRating/productReview", query),

  /** Type 1: tools to review, 2: reviewed ones. */
  getReviewList: (query: { page: number; perPage: number; type: 1 | 2 }) =>
    post<Envelope<Contents<ReviewItem>>>("/product-service/productRating/reviewList", query),

  getProductInfoByProductId: (productId: number | string) =>
    get<Envelope<ReviewItem>>(path`/product-service/productRating/${productId}/productId`),

  getCommentDetail: (productId: number | string) =>
    get<Envelope<ReviewItem | null>>(
      path`/product-service/productRating/${productId}/getCommentDetail`,
    ),

  saveRating: (rating: Rating) =>
    post<Envelope<{ list?: { pointReward?: number }[] | null } | null>>(
      "/product-service/productRating/saveRating",
      rating,
    ),

  saveSupplementRating: (supplement: SupplementRating) =>
    post("/product-service/productRating/saveSupplementRating", supplement, saving),

  /** Likes a review, or takes the like back. */
  addPraiseNumAndHistory: (like: {
    praiseUserName?: string;
    consumerOpenId: number;
    productRatingId: number | string;
  }) => put("/product-service/productRating/addPraiseNumAndHistory", like, saving),
};
