import type { InfiniteData } from "@tanstack/react-query";

/** Of a list that was read page by page the first one: the rest comes with scrolling. Other answers stay whole. */
export function cutToFirstPage(data: unknown): unknown {
  const { pages, pageParams } = (data ?? {}) as Partial<InfiniteData<unknown>>;
  if (!pages || !pageParams || pages.length < 2) return data;
  return { pages: pages.slice(0, 1), pageParams: pageParams.slice(0, 1) };
}
