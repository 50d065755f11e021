import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { FlatList } from "react-native";
import type { CommentVM } from "@/features/comments/records";

/** The list has drawn the edit by then. */
const DELAY_MS = 50;

/** Brings a comment of the list into view, also one that was never drawn. */
export function useScrollToComment(comments: CommentVM[]) {
  const listRef = useRef<FlatList<CommentVM>>(null);
  const scrollTo = (index: number) =>
    setTimeout(() => listRef.current?.scrollToIndex({ index, animated: true, viewOffset: 8 }), DELAY_MS);
  const find = (commentId?: string) => comments.findIndex(({ id }) => id === commentId);

  const [awaitedId, setAwaitedId] = useState<string>();
  const awaited = find(awaitedId);
  const show = useEffectEvent(() => {
    scrollTo(awaited);
    setAwaitedId(undefined);
  });
  useEffect(() => {
    if (awaited >= 0) show();
  }, [awaited]);

  return {
    listRef,
    scrollToComment(commentId: string) {
      const index = find(commentId);
      if (index >= 0) scrollTo(index);
    },
    /** The writer sees a new comment as soon as the list has it. */
    awaitComment: setAwaitedId,
    onScrollToIndexFailed({ index, averageItemLength }: { index: number; averageItemLength: number }) {
      // Once it is near, its place is known.
      listRef.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
      scrollTo(index);
    },
  };
}
