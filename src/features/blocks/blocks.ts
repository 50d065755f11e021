/*
 * Lists blocked items by type, blocks hashtags and lifts blocks. The list query and the lifting
 * mutation meet in the key `["getBlockList", type]`, which must stay the same in both for a lifted
 * block to leave the list.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createNumberedPagesQuery } from "@/services/query/pagedQueries";
import type { BlockCategory, BlockedItem } from "./records";

const getBlockList = (params: { type: BlockCategory; page: number; limit: number }) =>
  ApiInstance.Tavio.get<{ blocks: BlockedItem[] }>("/block", { params });

const postBlockClear = (body: { blockIds: string[]; type: BlockCategory }) =>
  ApiInstance.Tavio.post<void>("/block/clear", body);

export const postBlockHashTag = (body: { tags: string[] }) =>
  ApiInstance.Tavio.post<void>("/block/tag", body);

/**
 * The `Record` type makes a category without a label a compile error.
 */
export const blockTypeMap: Record<BlockCategory, string> = {
  story: "스토리",
  character: "캐릭터",
  profile: "제작자",
  tag: "해시태그",
};

export const getBlockListQuery = (type: BlockCategory) =>
  createNumberedPagesQuery({
    queryKey: ["getBlockList", type],
    pageSize: 10,
    fetchPage: (params) => getBlockList({ type, ...params }),
    getItems: ({ blocks }) => blocks,
  });

/** Removes blocks of one type. */
export function usePostBlockClear() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: postBlockClear,
    onError: handleErrorWithToast,
    onSuccess(_answer, { type }) {
      toast({ title: `${blockTypeMap[type]} 차단을 해제했어요` });
      // Returned so that the mutation stays pending until the active list has refetched; the toast
      // is already showing by then. Lists of other types aren't touched.
      return queryClient.invalidateQueries({ queryKey: ["getBlockList", type] });
    },
  });
}
