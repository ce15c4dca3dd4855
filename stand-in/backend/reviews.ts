import { modelOf, myTool, nameOf, toolsOf, warrantyOf } from "./ownedTools";
import type { Member, OwnedTool, Rating } from "./records";
import { reward } from "./rewards";
import {
  type Call,
  contentPage,
  data,
  done,
  list,
  number,
  refused,
  type Service,
  text,
} from "./service";
import { newId, type World } from "./world";

export const ratingsOf = (world: World, baretoolNum: string): Rating[] =>
  world.ownedTools
    .filter((tool) => tool.baretoolNum === baretoolNum)
    .flatMap(({ ratings }) => ratings.slice(0, 1));

export function average(ratings: Rating[]): number {
  const sum = ratings.reduce((total, { stars }) => total + stars, 0);
  return ratings.length ? Math.round((10 * sum) / ratings.length) / 10 : 0;
}

const day = (time: number) =>
  new Date(time).toISOString().slice(0, 10).split("-").reverse().join("/");

function reviewEntry(world: World, tool: OwnedTool, reader: Member) {
  const [first] = tool.ratings;
  const ratings = ratingsOf(world, tool.baretoolNum);
  const author = world.members.find(({ consumer }) => consumer.openId === tool.owner);
  return {
    id: tool.id,
    // 1 after the first review, 4 after the second, which is the last one allowed.
    status: tool.ratings.length > 1 ? 4 : tool.ratings.length,
    rating: first?.stars,
    productRatingDtoList: tool.ratings.map(({ id, comments, imgs, date, reply }) => ({
      id,
      comments,
      imgs,
      commentsDate: day(date),
      replyContent: reply?.content ?? "",
      replyTime: reply ? day(reply.date) : "",
    })),
    imgUrl: modelOf(world, tool)?.picture,
    segmentName: modelOf(world, tool)?.segment,
    productName: nameOf(world, tool),
    serialNum: tool.serialNum,
    manufacturingDate: warrantyOf(world, tool).manufacturingDate,
    registerBy: author?.consumer.name,
    registerDate: day(tool.registeredAt),
    avatarUrl: author?.consumer["avatarUrl"],
    consumerName: author?.consumer.name,
    description: author?.consumer.consumerTypeDes,
    isPraise: first?.likedBy.includes(reader.consumer.openId) ?? false,
    praiseNum: first?.likedBy.length ?? 0,
    productRating: average(ratings),
    reviews: ratings.length,
  };
}

function rating({ world, body }: Call, stars: string, comments: string): Rating {
  const { imgs } = (body ?? {}) as Record<string, unknown>;
  return {
    id: newId(world),
    stars: number(body, stars, 5),
    comments: text(body, comments),
    imgs: list(imgs).map(String),
    date: Date.now(),
    likedBy: [],
  };
}

export const reviewService: Service = {
  "POST /product-service/productRating/productReview": ({ world, body, member }) => {
    const reviewed = world.ownedTools.filter(
      (tool) => tool.ratings.length > 0 && nameOf(world, tool) === text(body, "productName"),
    );
    return contentPage(
      reviewed.map((tool) => reviewEntry(world, tool, member)),
      body,
    );
  },
  "POST /product-service/productRating/reviewList": ({ world, body, member }) => {
    const wantsReviewed = number(body, "type") === 2;
    const tools = toolsOf(world, member).filter(
      (tool) => !tool.otherBrand && tool.ratings.length > 0 === wantsReviewed,
    );
    return contentPage(
      tools.map((tool) => reviewEntry(world, tool, member)),
      body,
    );
  },
  "GET /product-service/productRating/:id/productId": (call) => {
    const tool = myTool(call, call.path["id"]);
    return tool ? data(reviewEntry(call.world, tool, call.member)) : refused(404, "P10005");
  },
  "GET /product-service/productRating/:id/getCommentDetail": (call) => {
    const tool = myTool(call, call.path["id"]);
    return tool ? data(reviewEntry(call.world, tool, call.member)) : refused(404, "P10005");
  },
  "POST /product-service/productRating/saveRating": (call) => {
    const { world, member, body } = call;
    const tool = myTool(call, text(body, "productId"));
    if (!tool || tool.ratings.length > 0) return refused(409, "P10005");
    tool.ratings.push(rating(call, "firstRating", "overallComments"));
    const rewards = reward(world, member, "CONSUMER_COMMENTARY", {
      baretoolNum: tool.baretoolNum,
      productName: nameOf(world, tool),
    });
    return data({ list: rewards.map((given) => ({ pointReward: given.reward })) });
  },
  "POST /product-service/productRating/saveSupplementRating": (call) => {
    const first = number(call.body, "id");
    const tool = toolsOf(call.world, call.member).find(({ ratings }) => ratings[0]?.id === first);
    if (!tool || tool.ratings.length > 1) return refused(409, "P10005");
    tool.ratings.push(rating(call, "secondRating", "secondComments"));
    return done;
  },
  "PUT /product-service/productRating/addPraiseNumAndHistory": ({ world, member, body }) => {
    const id = number(body, "productRatingId");
    const first = world.ownedTools.find((tool) => tool.id === id)?.ratings[0];
    if (!first) return refused(404, "P10005");
    const me = member.consumer.openId;
    first.likedBy = first.likedBy.includes(me)
      ? first.likedBy.filter((openId) => openId !== me)
      : [...first.likedBy, me];
    return done;
  },
};
