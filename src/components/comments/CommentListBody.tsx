/*
 * Lays out a thread: the list of comments above the field for a new one. The list's slots follow
 * from `comments`, `isLoading` and `failure`: a placeholder if there are no comments, otherwise a
 * footer for loading or failure. While a comment is edited, the field is hidden and the list gets
 * extra room at the bottom. Unsent text or a running edit turns on the question before leaving.
 */
import { type ReactElement, useEffect, useEffectEvent, useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ItemBoundary } from "@/components/common/errors/ErrorBoundary";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { Image } from "@/components/common/images/Image";
import { layout } from "@/components/common/layouts/layout";
import { CustomRefreshFlatList } from "@/components/common/lists/CustomRefreshFlatList";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { askWithDialog } from "@/components/common/popups/Dialog";
import { Bone } from "@/components/story/CardSkeletons";
import type { CommentVM } from "@/features/comments/records";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import type { RedirectTarget } from "@/services/session/guestStores";
import { CommentInput, type CommentInputProps } from "./CommentInput";
import { CommentItem, type CommentItemProps } from "./CommentItem";
import { useCommentEditingContext, useCommentStaticContext } from "./CommentProvider";
import { AVATAR, INDENT, PADDING } from "./layout";
import type { useScrollToComment } from "./useScrollToComment";

const confirmLeaving = () =>
  askWithDialog({
    title: "댓글에서 나가시겠어요?",
    description: "입력하신 내용이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "계속 작성",
  });

/** Asks before the user leaves an unsent comment. */
const useCommentLeaveGuard = (isOn: boolean) => useLeaveGuard({ isOn, ask: confirmLeaving });

/**
 * Each width also serves as its row's key, so the values have to differ.
 */
const SKELETON_WIDTHS = ["84%", "60%", "72%", "48%"] as const;

const skeletonStyles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8, padding: PADDING },
  column: { flex: 1, gap: 8 },
});

const CommentListSkeleton = () => (
  <View aria-hidden>
    {SKELETON_WIDTHS.map((width) => (
      <View key={width} style={skeletonStyles.row}>
        <Bone width={AVATAR} height={AVATAR} radius={AVATAR / 2} />
        <View style={skeletonStyles.column}>
          <Bone width={72} height={14} radius={4} />
          <Bone width={40} height={12} radius={4} />
          <Bone width={width} height={16} radius={4} />
        </View>
      </View>
    ))}
  </View>
);

const EmptyCommentList = () => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={4} pv={40}>
    <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
    <Typo weight="medium" fontColor="lineGray1" textAlign="center">
      첫 댓글을 남겨보세요
    </Typo>
  </VStack>
);

export type CommentListBodyProps = Pick<CommentItemProps, "isAdult" | "onPressEndingCard"> & {
  comments: CommentVM[];
  /** Set for a list of replies. */
  parentId?: string;
  /** Shown above its replies. */
  parentComment?: CommentVM;
  ListHeaderComponent?: ReactElement;
  /**
   * Fills an empty list with the skeleton, or adds the skeleton below the comments already there.
   */
  isLoading?: boolean;
  /** "next" when only the next page failed to load. */
  failure?: "all" | "next";
  onRetry?: () => void;
  fetchNextPage?: () => void;
  /**
   * Counts as true when left out, so reaching the end then calls `fetchNextPage` if there is one.
   */
  hasNextPage?: boolean;
  onRefresh: () => Promise<unknown>;
  /** The screen that opens when a guest has signed in from the text field. */
  guestRedirect?: RedirectTarget;
  /** The screen that opens when a guest has signed in from a comment. */
  commentItemGuestRedirect?: RedirectTarget;
  commentInputHeader?: CommentInputProps["header"];
  commentInputBottomAbove?: CommentInputProps["bottomAbove"];
  commentInputBottomLeft?: CommentInputProps["bottomLeft"];
  commentInputEndingCard?: CommentInputProps["endingCard"];
  onCommentRegisterSuccess?: CommentInputProps["onRegisterSuccess"];
  scroll: ReturnType<typeof useScrollToComment>;
};

const PADDING_BOTTOM = 24;
/** Lets the last comment scroll above the keyboard while it is edited. */
const PADDING_BOTTOM_EDITING = Platform.OS === "ios" ? 450 : 300;

/**
 * `grow` stretches the content to at least the list's height, which lets the empty message sit in
 * the middle.
 */
const styles = StyleSheet.create({ grow: { flexGrow: 1 }, hidden: { display: "none" } });

const Separator = () => <Divider mh={PADDING} />;
const ReplySeparator = () => <Divider style={{ marginLeft: INDENT, marginRight: PADDING }} />;

export function CommentListBody({
  comments,
  parentId,
  parentComment,
  ListHeaderComponent,
  isLoading = false,
  failure,
  onRetry = () => {},
  fetchNextPage,
  hasNextPage = true,
  onRefresh,
  isAdult,
  onPressEndingCard,
  guestRedirect,
  commentItemGuestRedirect,
  commentInputHeader,
  commentInputBottomAbove,
  commentInputBottomLeft,
  commentInputEndingCard,
  onCommentRegisterSuccess,
  scroll,
}: CommentListBodyProps) {
  const { analytics, inputValueRef } = useCommentStaticContext();
  const { editingCommentId } = useCommentEditingContext();
  const [isRefreshing, setRefreshing] = useState(false);
  // The field reports only changes, so a prefilled text has to be counted here for the leave guard
  // to be on from the start.
  const [hasText, setHasText] = useState(inputValueRef.current !== "");
  // Follows from `parentId` alone, so the list is one of replies even while `parentComment` is
  // missing.
  const isReply = parentId !== undefined;
  const isEditing = editingCommentId !== null;

  useCommentLeaveGuard(hasText || isEditing);
  // Lets the effect below keep an empty dependency list and log the view on mount, not again when
  // `analytics` changes.
  const logView = useEffectEvent(analytics.logView);
  useEffect(() => logView(), []);

  // A second pull during a refresh is ignored. The rejection is swallowed so that the last line is
  // reached; otherwise a failed refresh would leave the spinner on.
  async function refresh() {
    if (isRefreshing) return;
    setRefreshing(true);
    await onRefresh().catch(() => {});
    setRefreshing(false);
  }

  // Guests can be sent to a different screen from a comment than from the field, hence
  // `commentItemGuestRedirect` here. The parent comment and the listed ones share these props.
  const itemProps = { isAdult, onPressEndingCard, guestRedirect: commentItemGuestRedirect };
  // Takes the header slot when set, so `ListHeaderComponent` shows only in a list without a parent
  // comment.
  const parent = parentComment && (
    <View>
      <CommentItem {...itemProps} item={parentComment} isParent />
      <Divider />
    </View>
  );
  // Loading is checked first, so the skeleton wins even if `failure` is still "all" during a
  // retry. The invitation to write needs a list that isn't loading and hasn't failed as a whole.
  const getPlaceholder = () => {
    if (isLoading) return <CommentListSkeleton />;
    return failure === "all" ? <ListFailure onRetry={onRetry} /> : <EmptyCommentList />;
  };
  // The pinned comment has its own query and can be the only one so far.
  const getFooter = () => {
    // An empty list shows its state in the placeholder, and a footer would repeat it.
    if (comments.length === 0) return undefined;
    // Either kind of failure ends up here once a comment is shown: with just the pinned one and
    // `failure` set to "all", the user still gets a way to retry.
    return isLoading ? <CommentListSkeleton /> : failure && <NextPageFailure onRetry={onRetry} />;
  };
  // Keys join `id` and `pinnedAt`, so two entries for one comment that differ in `pinnedAt` don't
  // collide. The field is hidden by style instead of being unmounted, which keeps its attached
  // gift through an edit.
  return (
    <View style={layout.flex}>
      <CustomRefreshFlatList
        ref={scroll.listRef}
        data={comments}
        keyExtractor={({ id, pinnedAt }) => `${id}-${pinnedAt}`}
        renderItem={({ item }) => (
          <ItemBoundary>
            <CommentItem {...itemProps} item={item} isReply={isReply} />
          </ItemBoundary>
        )}
        ItemSeparatorComponent={isReply ? ReplySeparator : Separator}
        ListHeaderComponent={parent ?? ListHeaderComponent}
        ListEmptyComponent={getPlaceholder()}
        ListFooterComponent={getFooter()}
        refreshControl={{ refreshing: isRefreshing, onRefresh: () => void refresh() }}
        contentContainerStyle={[
          styles.grow,
          { paddingBottom: isEditing ? PADDING_BOTTOM_EDITING : PADDING_BOTTOM },
        ]}
        keyboardShouldPersistTaps="handled"
        windowSize={5}
        maxToRenderPerBatch={10}
        updateCellsBatchingPeriod={50}
        initialNumToRender={10}
        onEndReachedThreshold={0.7}
        onEndReached={() => hasNextPage && fetchNextPage?.()}
        onScrollToIndexFailed={scroll.onScrollToIndexFailed}
      />
      <View style={isEditing && styles.hidden}>
        <CommentInput
          isReply={isReply}
          parentId={parentId}
          header={commentInputHeader}
          bottomAbove={commentInputBottomAbove}
          bottomLeft={commentInputBottomLeft}
          endingCard={commentInputEndingCard}
          guestRedirect={guestRedirect}
          onChangeHasText={setHasText}
          onRegisterSuccess={(comment) => {
            // Comes first, so that the scroll hook has the new id before the callback can lead to
            // a changed list.
            scroll.awaitComment(comment._id);
            onCommentRegisterSuccess?.(comment);
          }}
        />
      </View>
    </View>
  );
}
