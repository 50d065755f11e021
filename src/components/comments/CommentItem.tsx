import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Portrait } from "@/components/common/images/Portrait";
import { SelectableTypo } from "@/components/common/sheets/SelectableTypo";
import { isAnonymousComment } from "@/features/comments/isAnonymousComment";
import type { AttachedEndingCard, CommentVM } from "@/features/comments/records";
import { useGateAction } from "@/features/session/useGateAction";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import type { RedirectTarget } from "@/services/session/guestStores";
import { AttachedEnding } from "./AttachedEnding";
import { CommentItemDonation } from "./CommentItemDonation";
import { CommentItemFooter } from "./CommentItemFooter";
import { CommentItemHeader } from "./CommentItemHeader";
import { useCommentStaticContext } from "./CommentStaticContext";
import { EditingCommentItem } from "./EditingCommentItem";
import { AVATAR, INDENT, PADDING } from "./layout";
import { useCommentActions } from "./useCommentActions";
import { useCommentEdit } from "./useCommentEdit";

export type CommentItemProps = {
  item: CommentVM;
  isReply?: boolean;
  /** Shown above its replies. */
  isParent?: boolean;
  isAdult?: boolean;
  /** Where a guest comes back to. */
  guestRedirect?: RedirectTarget;
  onPressEndingCard?: (endingCard: AttachedEndingCard) => void;
};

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

  const isMasked = item.isBlind;
  const { endingCard, writer } = item;
  const { zorliUid } = writer;
  const openProfile =
    isAnonymousComment(item) || !zorliUid || isMasked
      ? undefined
      : () => navigation.push("UserProfileScreen", { zorliUid });

  const openReplies = () => {
    analytics.logReplyMore();
    navigation.push("CommentReplyScreen", { targetType, targetId, commentId: item.id });
  };
  const like = gateAction(() => {
    analytics.logLike({ is_cancel: item.isLiked });
    // A failure has been told, and the heart put back.
    void (item.isLiked ? controller.unlike(item.id) : controller.like(item.id)).catch(() => {});
  });

  const isPressable = !isParent && !isReply && !isMasked;
  const text =
    isMasked || isPressable ? (
      <Typo size="sm" leading="paragraph" fontColor={isMasked ? "lineGray2" : "primary"}>
        {item.content}
      </Typo>
    ) : (
      <SelectableTypo size="sm">{item.content}</SelectableTypo>
    );
  const picker = endings?.Picker && (
    <endings.Picker endingCard={edit.endingCard} onChange={edit.setEndingCard} />
  );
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
