import { type ReviewItem, reviewApi } from "#/foundation/api/reviews";
import { usePages } from "#/foundation/api/usePages";

const types = { toReview: 1, reviewed: 2 } as const;
type Kind = keyof typeof types;

/** One page of the member's tools, and how many there are in all. */
export async function loadReviews(kind: Kind, page: number) {
  const query = { page, perPage: 10, type: types[kind] };
  const { content, totalElements } = (await reviewApi.getReviewList(query)).data.data;
  return { rows: content, total: totalElements ?? undefined };
}

/** The tools that the member has yet to review, or those reviewed. */
export function useReviewPages(kind: Kind, onCount?: (count: number) => void) {
  const pages = usePages<ReviewItem>({
    load: (_choice, page) => loadReviews(kind, page),
    keyOf: ({ id }) => id,
    onPage: ({ total = 0 }) => onCount?.(total),
    isSilent: true,
  });
  // Pulling during a request waits for that one and sends no second.
  return { ...pages, refresh: () => pages.underWay || pages.refresh() };
}
