/*
 * Joins the data of one comment thread to the list that shows it. The chosen sort is state here
 * and goes into the thread hook, whose comments are mapped to view models and passed on with its
 * paging, retry and refresh functions. The sort menu sits in the list header, below whatever
 * header the screen passes. The remaining props go through to the list untouched.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { SortView } from "@/components/common/lists/SortView";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { mapCommentDTOtoVM } from "@/features/comments/commentVM";
import { useCommentAdapter } from "@/features/comments/createCommentController";
import { useCommentAnalytics } from "@/features/comments/useCommentAnalytics";
import { useThreadComments } from "@/features/comments/useThreadComments";
import type { RedirectTarget } from "@/services/session/guestStores";
import { CommentList, type CommentListProps } from "./CommentList";

/**
 * The first entry is the sort a thread opens with. The name is shown and logged, the value goes to
 * the thread hook.
 */
const SORTS: [SortChoice, SortChoice] = [
  { name: "좋아요 많은 순", value: "likeCount.desc" },
  { name: "최신순", value: "createdAt.desc" },
];
type SortChoice = { name: string; value: string };

type Props = Pick<
  CommentListProps,
  | "targetType"
  | "targetId"
  | "isAdult"
  | "endings"
  | "onPressEndingCard"
  | "commentInputHeader"
  | "commentInputBottomAbove"
  | "commentInputBottomLeft"
  | "commentInputEndingCard"
  | "onCommentRegisterSuccess"
> & {
  /** Undefined while loading. */
  totalCount?: number;
  /** The screen that opens after a guest has signed in. */
  guestRedirect: RedirectTarget;
  header?: ReactNode;
  /** Called when the first page fails. The list shows the error. */
  onFailure?: () => void;
};

/** The comments of a story, character or post, with their sort menu. */
export function CommentTab({ totalCount, guestRedirect, header, onFailure, ...list }: Props) {
  const { targetType, targetId } = list;
  const controller = useCommentAdapter({ targetType, targetId });
  const { logSort } = useCommentAnalytics(controller.getAnalyticsBaseProps);
  const showChoices = useChoiceSheet(true);
  const [sort, setSort] = useState(SORTS[0]);
  const { comments, isLoading, failure, retry, hasNextPage, fetchNextPage, refresh } = useThreadComments({
    targetType,
    targetId,
    sort: sort.value,
  });

  // Other kinds of failure still reach the list through the failure prop, but the screen isn't
  // told of them.
  const hasFailed = failure === "all";
  // Reads the newest onFailure without being a dependency, so a screen that passes a new function
  // on each render isn't called again for the same failure.
  const handleFailure = useEffectEvent(() => onFailure?.());
  useEffect(() => {
    if (hasFailed) handleFailure();
  }, [hasFailed]);

  const chooseSort = () =>
    showChoices({
      choices: SORTS,
      current: sort,
      onChoose(choice) {
        // Logs the Korean name of the sort, not its value, so rewording a name also changes what
        // is logged.
        logSort({ sort_type: choice.name });
        setSort(choice);
      },
    });
  return (
    <CommentList
      {...list}
      comments={comments.map(mapCommentDTOtoVM)}
      isLoading={isLoading}
      failure={failure}
      onRetry={retry}
      hasNextPage={hasNextPage}
      fetchNextPage={fetchNextPage}
      onRefresh={refresh}
      guestRedirect={guestRedirect}
      commentItemGuestRedirect={guestRedirect}
      ListHeaderComponent={
        <>
          {header}
          <SortView
            title="댓글"
            totalCount={totalCount}
            currentSort={sort}
            onPressSelectSort={chooseSort}
            ph={20}
            pt={24}
            pb={8}
          />
        </>
      }
    />
  );
}
