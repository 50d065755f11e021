import { useRef } from "react";
import type { FlatList } from "react-native";
import type { CommentVM } from "@/features/comments/records";

/** The list has drawn the edit by then. */
const DELAY_MS = 50;

/** Brings a comment of the list into view, also one that was never drawn. */
export function useScrollToComment(comments: CommentVM[]) {
  const listRef = useRef<FlatList<CommentVM>>(null);
  const scrollTo = (index: number) =>
    setTimeout(() => listRef.current?.scrollToIndex({ index, animated: true, viewOffset: 8 }), DELAY_MS);
  return {
    listRef,
    scrollToComment(commentId: string) {
      const index = comments.findIndex(({ id }) => id === commentId);
      if (index >= 0) scrollTo(index);
    },
    onScrollToIndexFailed({ index, averageItemLength }: { index: number; averageItemLength: number }) {
      // Once it is near, its place is known.
      listRef.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
      scrollTo(index);
    },
  };
}
