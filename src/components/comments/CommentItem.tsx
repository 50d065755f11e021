/*
 * Renders one comment in one of three roles: in a thread, as the parent above its replies, or as a
 * reply. The role and `isBlind` decide what can be pressed, selected and shown. Presses go to the
 * shared controller, navigation and analytics, while `useCommentEdit` holds the draft of an edit.
 * The menu gets its `start`, and during an edit the editor takes the place of the ending, text and
 * footer.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Portrait } from "@/components/common/images/Portrait";
import { SelectableTypo } from "@/components/common/sheets/SelectableTypo";
import { isAnonymousComment } from "@/features/comments/commentVM";
import type { AttachedEndingCard, CommentVM } from "@/features/comments/records";
import { useGateAction } from "@/features/session/useGateAction";
import { useAdultVerificationStatus } from "@/features/verification/verification";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import type { RedirectTarget } from "@/services/session/guestStores";
import { CommentItemDonation } from "./CommentItemDonation";
import { CommentItemHeader } from "./CommentItemHeader";
import { type EndingComponents, useCommentStaticContext } from "./CommentProvider";
import { EditingCommentItem, useCommentEdit } from "./EditingCommentItem";
import { AVATAR, INDENT, PADDING } from "./layout";
import { ReactionButtons } from "./ReactionButtons";
import { useCommentActions } from "./useCommentActions";

type AttachedEndingProps = Pick<EndingComponents, "Card"> & {
  endingCard: AttachedEndingCard;
  isAdult: boolean;
  onPress?: (endingCard: AttachedEndingCard) => void;
};

/** The attached ending. Those of adult stories are locked for unverified users. */
function AttachedEnding({ Card, endingCard, isAdult, onPress }: AttachedEndingProps) {
  const { isAdultVerified } = useAdultVerificationStatus();
  // Locked only if both hold: an adult story and an unverified user give true, while other stories
  // give false for everyone. Without `onPress` the card gets undefined instead of an empty
  // handler, so it can tell that there is nothing to press.
  return (
    <Card
      endingCard={endingCard}
      isLocked={isAdult && !isAdultVerified}
      onPress={onPress && (() => onPress(endingCard))}
    />
  );
}

type CommentItemFooterProps = {
  isLiked: boolean;
  /**
   * Turns off liking only; the menu and the replies can still be opened.
   */
  isMasked: boolean;
  isReply: boolean;
  likeCount: number;
  replyCount: number;
  onPressAction: () => void;
  onPressLike: () => void;
  onPressReply: () => void;
};

/**
 * A reply gets no `answers`, so it offers no way to open replies of its own.
 */
const CommentItemFooter = ({
  isLiked,
  isMasked,
  isReply,
  likeCount,
  replyCount,
  onPressAction,
  onPressLike,
  onPressReply,
}: CommentItemFooterProps) => (
  <HStack justifyContent="space-between" alignItems="center">
    <ReactionButtons
      isLiked={isLiked}
      likeCount={likeCount}
      isLikeDisabled={isMasked}
      onPressLike={onPressLike}
      answers={isReply ? undefined : { name: "답글", count: replyCount, onPress: onPressReply }}
    />
    <ThemedIcon.Pressable
      width={16}
      color="lineGray2"
      accessibilityRole="button"
      accessibilityLabel="댓글 메뉴"
      hitSlop={12}
      onPress={onPressAction}
    >
      <Ellipsis />
    </ThemedIcon.Pressable>
  </HStack>
);

export type CommentItemProps = {
  item: CommentVM;
  isReply?: boolean;
  /** The comment above a list of replies. */
  isParent?: boolean;
  isAdult?: boolean;
  /** The screen that opens after a guest has signed in. */
  guestRedirect?: RedirectTarget;
  onPressEndingCard?: (endingCard: AttachedEndingCard) => void;
};

/**
 * `reply` has to come after `row` in the style array, because the later `paddingLeft` wins.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: 8,
    paddingRight: PADDING,
    paddingLeft: PADDING,
    paddingTop: 16,
    paddingBottom: 8,
  },
  reply: { paddingLeft: INDENT },
  column: { flex: 1, gap: 8 },
  text: { overflow: "hidden" },
});

export function CommentItem({
  item,
  isReply = false,
  isParent = false,
  isAdult = false,
  guestRedirect,
  onPressEndingCard,
}: CommentItemProps) {
  const { analytics, controller, endings, targetId, targetType } = useCommentStaticContext();
  const navigation = useRootNavigation();
  const { gateAction } = useGateAction({ defaultRedirectUrl: guestRedirect });
  const edit = useCommentEdit(item, isReply);
  const { showActions } = useCommentActions({
    guestRedirect,
    isParent,
    isReply,
    item,
    onStartEdit: edit.start,
  });

  // A masked comment keeps its row but loses the portrait image, the profile link, the attached
  // ending and the ability to be liked. Its text turns grey and is neither pressable nor
  // selectable.
  const isMasked = item.isBlind;
  const { endingCard, writer } = item;
  const { zorliUid } = writer;
  // Undefined when there is no profile to open: the comment is anonymous or masked, or its writer
  // has no `zorliUid`. Portrait and header both take the missing function as the sign that they
  // can't be pressed, so an empty function must not replace it.
  const openProfile =
    isAnonymousComment(item) || !zorliUid || isMasked
      ? undefined
      : () => navigation.push("UserProfileScreen", { zorliUid });

  const openReplies = () => {
    analytics.logReplyMore();
    navigation.push("CommentReplyScreen", { targetType, targetId, commentId: item.id });
  };
  // `isLiked` still holds the state before the press, so a liked comment logs `is_cancel: true`
  // and is then unliked.
  const like = gateAction(() => {
    analytics.logLike({ is_cancel: item.isLiked });
    // The controller shows the error and restores the state.
    void (item.isLiked ? controller.unlike(item.id) : controller.like(item.id)).catch(() => {});
  });

  // Only an unmasked comment in a thread opens its replies by a press on the text. The parent
  // already stands above them, and a reply has no list of its own.
  const isPressable = !isParent && !isReply && !isMasked;
  // Selectable text is left to the parent and to replies, where a press on the text has no other
  // meaning.
  const text =
    isMasked || isPressable ? (
      <Typo size="sm" leading="paragraph" fontColor={isMasked ? "lineGray2" : "primary"}>
        {item.content}
      </Typo>
    ) : (
      <SelectableTypo size="sm">{item.content}</SelectableTypo>
    );
  // Works on the draft ending in `edit`, not on the saved `item.endingCard`. With a draft ending
  // the picker sits in the editor's header, without one at its bottom left, so it appears in one
  // place at a time. Without `endings` there is no picker.
  const picker = endings?.Picker && (
    <endings.Picker endingCard={edit.endingCard} onChange={edit.setEndingCard} />
  );
  // The portrait opens the same profile as the header, so it is kept from screen readers and the
  // tab order to avoid offering the link twice. It prefers `w200` and falls back to `origin`.
  return (
    <View style={[styles.row, isReply && styles.reply]}>
      <Pressable disabled={!openProfile} tabIndex={-1} aria-hidden onPress={openProfile}>
        <Portrait
          uri={isMasked ? undefined : (writer.profileImage?.w200 ?? writer.profileImage?.origin)}
          side={AVATAR}
          borderWidth={1}
        />
      </Pressable>
      <View style={styles.column}>
        <CommentItemHeader item={item} onPressProfile={openProfile} />
        <CommentItemDonation
          supportPebbitQuantity={item.supportPebbitQuantity}
          supportMegaTalkQuantity={item.supportMegaTalkQuantity}
        />
        {edit.isEditing ? (
          <EditingCommentItem
            editingContent={edit.content}
            header={edit.endingCard && picker}
            bottomLeft={edit.endingCard ? undefined : picker}
            isSaving={edit.isSaving}
            onChangeText={edit.setContent}
            onPressConfirm={edit.confirm}
            onPressCancel={edit.cancel}
          />
        ) : (
          <>
            {endingCard && endings && !isMasked && (
              <AttachedEnding
                Card={endings.Card}
                endingCard={endingCard}
                isAdult={isAdult}
                onPress={onPressEndingCard}
              />
            )}
            {isPressable ? (
              <Pressable role="button" onPress={openReplies}>
                {text}
              </Pressable>
            ) : (
              <View style={styles.text}>{text}</View>
            )}
            <CommentItemFooter
              isLiked={item.isLiked}
              isMasked={isMasked}
              isReply={isReply}
              likeCount={item.likeCount}
              replyCount={item.replyCount}
              onPressAction={showActions}
              onPressLike={() => like()}
              onPressReply={openReplies}
            />
          </>
        )}
      </View>
    </View>
  );
}
