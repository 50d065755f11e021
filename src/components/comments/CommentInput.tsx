/*
 * Renders the field for a new comment or reply, with an optional gift, an attached ending and
 * slots filled by the caller. The text lives in state for drawing and is mirrored into the shared
 * `inputValueRef` for readers outside this component. Sending passes an empty-text check and the
 * guest gate, then hands text, ending and gift to `register`; only a returned comment clears the
 * field and the gift. A blocked user gets a read-only field under an overlay that explains the
 * block.
 */
import { useQuery } from "@tanstack/react-query";
import Gift from "lucide-react-native/icons/gift";
import X from "lucide-react-native/icons/x";
import { isValidElement, type ReactNode, useEffect, useRef, useState } from "react";
import { Keyboard, Pressable, StyleSheet, type TextInput, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { IconButton } from "@/components/common/design/IconButton";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TextArea } from "@/components/common/design/TextArea";
import { Typo } from "@/components/common/design/Typo";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { useIsTyping } from "@/components/common/hooks/useIsTyping";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useFocusAfterKeyboardSubmit } from "@/components/common/layers/focus";
import { layout } from "@/components/common/layouts/layout";
import { Dialog } from "@/components/common/popups/Dialog";
import { useGiftSheet } from "@/components/gifts/useGiftSheet";
import type {
  AttachedEndingCard,
  CommentDTO,
  CommentEndingCardAttachment,
} from "@/features/comments/records";
import { storyQueryKeys } from "@/features/content/storyQueries";
import { useGateAction } from "@/features/session/useGateAction";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import type { RedirectTarget } from "@/services/session/guestStores";
import { useCommentStaticContext } from "./CommentProvider";
import { saveTextForSignIn } from "./commentPrefill";
import { PADDING } from "./layout";
import { useRegisterComment } from "./useRegisterComment";

/** The gift that is sent together with a new comment. */
function useCommentGift() {
  const { analytics } = useCommentStaticContext();
  const openGiftSheet = useGiftSheet();
  // Zero means that no gift is attached: the chip is hidden and the gift button can be pressed,
  // unless the field is disabled.
  const [gift, setGift] = useState(0);

  const choose = () =>
    openGiftSheet({
      gift,
      onOpen(info) {
        analytics.logDonationBtn();
        analytics.logDonationModal(info);
      },
      onAdd: analytics.logDonationCount,
      onRecharge: analytics.logDonationRecharge,
      // The updater form adds to the current amount, not to the one captured when the sheet
      // opened. With nothing attached, giving 10 makes 0 + 10 = 10.
      onGive: (amount) => setGift((attached) => attached + amount),
    });
  return { gift, choose, remove: () => setGift(0) };
}

/** Whether the user is blocked from writing comments. False until loaded, since the server checks it, too. */
function useCommentBlockStatus({ profileId }: { profileId: string }) {
  // An empty id means that no profile is loaded, so the query doesn't run; `data` is then
  // undefined and the user counts as not blocked.
  const { data, refetch } = useQuery({
    ...storyQueryKeys.getCommentBlock(profileId),
    enabled: profileId !== "",
  });
  return { isBlocked: data?.isBlocked ?? false, reason: data?.reason, endDate: data?.endDate, refetch };
}

const DAY_MS = 24 * 60 * 60 * 1000;

function useCommentBlock() {
  const profileId = useUserProfileStore(({ userProfile }) => userProfile?._id ?? "");
  const { isBlocked, reason, endDate } = useCommentBlockStatus({ profileId });

  function explain() {
    // A started day counts as a whole one: 36 hours left are 1.5 days and show as 2. An end date
    // in the past gives 0 rather than a negative number. Without an end date there is nothing to
    // compute, and its line below is filtered out.
    const days = endDate && Math.max(0, Math.ceil((Date.parse(endDate) - Date.now()) / DAY_MS));
    const lines = [reason && `사유: ${reason}`, endDate && `(남은 차단 기간: ${days}일)`];
    void Dialog.show({
      title: "댓글 작성이 차단되었습니다.",
      description: lines.filter(Boolean).join("\n"),
      primaryActionLabel: "확인",
    });
  }
  return { isBlocked, explain };
}

type GiftChipProps = { amount: number; disabled?: boolean; onRemove: () => void };

const GiftChip = ({ amount, disabled, onRemove }: GiftChipProps) => (
  <HStack
    alignSelf="flex-start"
    alignItems="center"
    gap={4}
    ph={8}
    height={28}
    borderRadius={14}
    bgColor="yellowForeground"
  >
    <PebbitIcon width={16} height={16} />
    <Typo size="sm" leading="none" weight="semibold">
      {`${amount}개`}
    </Typo>
    <ThemedIcon.Pressable
      width={14}
      color="lineGray2"
      hitSlop={10}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel="선물 빼기"
      onPress={onRemove}
    >
      <X />
    </ThemedIcon.Pressable>
  </HStack>
);

export type CommentInputProps = {
  isReply?: boolean;
  /** Set when writing a reply. */
  parentId?: string;
  header?: ReactNode;
  bottomAbove?: ReactNode;
  bottomLeft?: ReactNode;
  endingCard?: CommentEndingCardAttachment & Partial<AttachedEndingCard>;
  guestRedirect?: RedirectTarget;
  /**
   * Called on each change of the text, also when sending clears it, but not for a prefilled text
   * on mount. A parent has to take its first value from `inputValueRef`.
   */
  onChangeHasText?: (hasText: boolean) => void;
  onRegisterSuccess?: (comment: CommentDTO) => void;
};

const MAX_LENGTH = 1000;
const MAX_HEIGHT = 80;

const styles = StyleSheet.create({
  frame: { paddingHorizontal: PADDING, paddingVertical: 8, borderTopWidth: 1 },
  input: { maxHeight: MAX_HEIGHT, paddingBottom: 4 },
  footer: { paddingTop: 0, paddingRight: 8, paddingBottom: 8 },
  header: { flexDirection: "column", alignItems: "stretch" },
});

/**
 * Lets a slot through only if it is a single React element. Strings, numbers, booleans and arrays
 * become null, so a bare string can't end up outside a text component, and `??` can fall back to
 * an empty view that keeps the buttons on the right.
 */
const getElement = (slot: ReactNode) => (isValidElement(slot) ? slot : null);

/** The text field below a thread. It keeps its text when sending fails. */
export function CommentInput({
  isReply = false,
  parentId,
  header,
  bottomAbove,
  bottomLeft,
  endingCard,
  guestRedirect,
  onChangeHasText,
  onRegisterSuccess,
}: CommentInputProps) {
  const { features, inputValueRef, isMine, targetId, targetType } = useCommentStaticContext();
  const { colors } = useColors();
  const { isGuest, runGate } = useGateAction();
  const inputRef = useRef<TextInput>(null);
  const isTyping = useIsTyping(inputRef);
  const [text, setText] = useState(() => inputValueRef.current);
  const { gift, choose, remove } = useCommentGift();
  useFocusAfterKeyboardSubmit(inputRef, text);
  const { isSending, register } = useRegisterComment(isReply);
  const block = useCommentBlock();

  // State, ref and parent have to move together: state draws the field, the ref serves readers
  // that don't render with it, and the parent learns whether there is text left.
  function change(next: string) {
    setText(next);
    inputValueRef.current = next;
    onChangeHasText?.(next !== "");
  }
  // Hands over a getter instead of the text, so the effect runs again only when the thread
  // changes, not on each keystroke, and the getter still yields the latest text. What the call
  // returns serves as the cleanup.
  useEffect(
    () => saveTextForSignIn({ targetType, targetId, parentId }, () => inputValueRef.current),
    [targetType, targetId, parentId, inputValueRef],
  );
  const signIn = () => runGate({ redirectUrl: guestRedirect });
  // Guests are sent to sign in before anything is registered, and their text stays. When
  // `register` gives no comment, the early return leaves text and gift for another try. Clearing
  // goes through `change` rather than `setText`, so that the sent text doesn't remain in the
  // shared ref and the parent hears that the field is empty.
  const send = useDebouncedCallback(async () => {
    if (text === "") return;
    if (isGuest) return signIn();
    const comment = await register({ content: text, endingCard, parentId }, gift);
    if (!comment) return;
    change("");
    remove();
    Keyboard.dismiss();
    onRegisterSuccess?.(comment);
  });

  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render.
  if (features.restrictUserCommenting) return null;
  const headerElement = getElement(header);
  // Locks text and gift while a comment is on its way, so that nothing typed meanwhile is lost
  // when success clears the field. The send button shows `loading` for that time.
  const isDisabled = block.isBlocked || isSending;
  return (
    <View style={[styles.frame, { borderTopColor: colors.border }]}>
      <TextArea.Container value={text} onChangeText={change} maxLength={MAX_LENGTH}>
        {(gift > 0 || headerElement) && (
          <TextArea.Header style={styles.header}>
            {gift > 0 && <GiftChip amount={gift} disabled={isDisabled} onRemove={remove} />}
            {headerElement}
          </TextArea.Header>
        )}
        <TextArea.Input
          ref={inputRef}
          minHeight={40}
          scrollEnabled={isTyping}
          readOnly={isDisabled}
          accessibilityLabel={isReply ? "답글 쓰기" : "댓글 쓰기"}
          placeholder="타인에 대한 부적절한 댓글은 제재될 수 있습니다."
          style={styles.input}
        />
        <TextArea.Footer direction="column" align="stretch" style={styles.footer}>
          {getElement(bottomAbove)}
          <HStack justifyContent="space-between" alignItems="center">
            {getElement(bottomLeft) ?? <View />}
            <HStack alignItems="center" gap={8}>
              {!isReply && !isMine && (
                <>
                  <IconButton
                    icon={Gift}
                    variant="plain"
                    size="medium"
                    accessibilityLabel="페빗 선물"
                    disabled={gift > 0 || isDisabled}
                    onPress={() => (isGuest ? signIn() : void choose())}
                  />
                  <Divider vertical mv={10} />
                </>
              )}
              <Button
                size="default"
                label="등록"
                loading={isSending}
                disabled={text === "" || block.isBlocked}
                onPress={() => void send()}
              />
            </HStack>
          </HStack>
        </TextArea.Footer>
      </TextArea.Container>
      {block.isBlocked && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="댓글 작성이 차단되었습니다. 이유 보기"
          onPress={block.explain}
          style={layout.absoluteFill}
        />
      )}
    </View>
  );
}
