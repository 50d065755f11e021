/*
 * Describes the paged query for one type of block, ten per page. The type is in the key, keeping
 * the lists apart.
 */
import { createNumberedPagesQuery } from "@/services/query/createNumberedPagesQuery";
import { getBlockList } from "./api/getBlockList";
import type { BlockCategory } from "./records";

export const getBlockListQuery = (type: BlockCategory) =>
  createNumberedPagesQuery({
    queryKey: ["getBlockList", type],
    pageSize: 10,
    fetchPage: (params) => getBlockList({ type, ...params }),
    getItems: ({ blocks }) => blocks,
  });
