import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { FlatList } from "react-native";
import type { CommentVM } from "@/features/comments/records";

/** Waits until the list has rendered the change. */
const DELAY_MS = 50;

/** Scrolls to a comment, even if the list hasn't rendered it yet. */
export function useScrollToComment(comments: CommentVM[]) {
  const listRef = useRef<FlatList<CommentVM>>(null);
  const scrollTo = (index: number) =>
    setTimeout(() => listRef.current?.scrollToIndex({ index, animated: true, viewOffset: 8 }), DELAY_MS);
  const findIndex = (commentId?: string) => comments.findIndex(({ id }) => id === commentId);

  const [awaitedId, setAwaitedId] = useState<string>();
  const awaitedIndex = findIndex(awaitedId);
  const show = useEffectEvent(() => {
    scrollTo(awaitedIndex);
    setAwaitedId(undefined);
  });
  useEffect(() => {
    if (awaitedIndex >= 0) show();
  }, [awaitedIndex]);

  return {
    listRef,
    scrollToComment(commentId: string) {
      const index = findIndex(commentId);
      if (index >= 0) scrollTo(index);
    },
    /** Scrolls to a new comment once the list contains it. */
    awaitComment: setAwaitedId,
    onScrollToIndexFailed({ index, averageItemLength }: { index: number; averageItemLength: number }) {
      // The exact position is known once the item has been rendered.
      listRef.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
      scrollTo(index);
    },
  };
}
