/*
 * A bottom sheet in which the user writes a comment that carries an ending card and posts it on
 * the story. The sheet holds the text, and useRegisterEnding does the sending, the analytics and
 * the toasts. Its result decides what follows: success informs the parent and closes the sheet,
 * while failure leaves it open with the text intact.
 */
import { useRef, useState } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TextArea } from "@/components/common/design/TextArea";
import { Typo } from "@/components/common/design/Typo";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";
import { useToast } from "@/components/common/popups/useToast";
import { SheetModal, type SheetModalHandle } from "@/components/common/sheets/SheetModal";
import type { EndingRarity } from "@/features/collectedEndings/records";
import { useCommentAdapter } from "@/features/comments/createCommentController";
import { getEndingProps, useCommentAnalytics } from "@/features/comments/useCommentAnalytics";
import { EpiloguePreview } from "./EpiloguePreview";
import { PrivateToggle, useEpiloguePrivateStore } from "./PrivateToggle";

/**
 * The ids, rarity and title are sent with the comment; the whole object is spread into the
 * preview.
 */
type SharedEnding = {
  endingCardId: string;
  epilogueId: string;
  rarity?: EndingRarity;
  title: string;
  endingImageUrl?: string;
  rarityImageUrl?: string;
};

/** Posts an ending as a comment on its story. Returns whether it has succeeded. */
function useRegisterEnding(storyId: string, { endingCardId, epilogueId, rarity, title }: SharedEnding) {
  // Ties the controller to this story's comments, and the analytics take their base properties
  // from it.
  const controller = useCommentAdapter({ targetType: "stories", targetId: storyId });
  const { logWrite, logWriteDone } = useCommentAnalytics(controller.getAnalyticsBaseProps);
  const toast = useToast();
  const [isSending, setSending] = useState(false);

  // Resolves to false when posting fails instead of rejecting, so the caller needs no catch of its
  // own.
  async function register(content: string, isPrivate: boolean): Promise<boolean> {
    setSending(true);
    // The private switch travels as isContentHidden on the card, not as a property of the comment
    // itself.
    const endingCard = { endingCardId, epilogueId, isContentHidden: isPrivate, rarity, title };
    const props = { ...getEndingProps(endingCard), is_reply: false, write_type: "create" as const };
    // Logged before the request, so failed attempts count as well; logWriteDone follows only after
    // success.
    logWrite(props);
    try {
      await controller.register({ content, endingCard });
      logWriteDone(props);
      toast({ title: "댓글이 등록되었어요" });
      return true;
    } catch {
      toast({ title: "댓글 등록에 실패했어요" });
      return false;
    } finally {
      // Runs after success and failure alike, so the button and the input become usable again in
      // both cases.
      setSending(false);
    }
  }
  return { isSending, register };
}

/**
 * Longest comment in characters, passed on to the text area.
 */
const MAX_LENGTH = 1000;
/**
 * Space under the content, to which the device's bottom inset is added while the keyboard is
 * hidden. With the keyboard up, that inset would only leave a gap above it.
 */
const PADDING_BOTTOM = 14;
const PLACEHOLDER = "타인을 불쾌하게 하는 이미지나 내용이 포함된 경우 제재 대상이 될 수 있어요";

/**
 * The input grows with its text from 48 up to the maximum height of 120, or five lines of 24.
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: 16, gap: 16 },
  preview: { flexDirection: "column", alignItems: "flex-start" },
  input: { maxHeight: 120, fontSize: 16, lineHeight: 24 },
});

type Props = { storyId: string; endingCard: SharedEnding; onSuccess?: () => void; onDismiss: () => void };

/** Shares an ending as a comment on its story. */
export function CommentShareBottomSheet({ storyId, endingCard, onSuccess, onDismiss }: Props) {
  const { colors } = useColors();
  const { bottom } = useSafeAreaInsets();
  const hasKeyboard = useKeyboardStore(({ keyboardVisible }) => keyboardVisible);
  // The choice lives in a store outside this component, so it isn't tied to one opening of the
  // sheet.
  const { isPrivate, setIsPrivate } = useEpiloguePrivateStore();
  const { isSending, register } = useRegisterEnding(storyId, endingCard);
  // Closing goes through this handle, because isVisible is constantly true and the sheet can't be
  // hidden by a prop.
  const sheet = useRef<SheetModalHandle>(null);
  // Focused when the sheet reports stop 0, so the keyboard doesn't come up before the sheet has
  // reached it.
  const input = useRef<TextInput>(null);
  // While this is empty the button is disabled, and during sending the input is read-only, so the
  // text on screen stays the one being posted.
  const [text, setText] = useState("");

  async function send() {
    // After a failure neither the callback nor the close happens, and the user can press the
    // button again.
    if (!(await register(text, isPrivate))) return;
    onSuccess?.();
    // Comes after onSuccess, so the parent hears of the success before this call starts closing
    // the sheet.
    sheet.current?.close();
  }
  return (
    <SheetModal
      isVisible
      ref={sheet}
      backdropOpacity={0.3}
      accessibilityLabel="작품 댓글 공유"
      backgroundStyle={{ backgroundColor: colors.popover }}
      onChange={(stop) => stop === 0 && input.current?.focus()}
      onDismiss={onDismiss}
    >
      <View style={[styles.body, { paddingBottom: PADDING_BOTTOM + (hasKeyboard ? 0 : bottom) }]}>
        <Typo weight="semibold" textAlign="center" role="heading">
          작품 댓글 공유
        </Typo>
        <TextArea.Container value={text} onChangeText={setText} maxLength={MAX_LENGTH}>
          <TextArea.Header style={styles.preview}>
            <EpiloguePreview {...endingCard} />
          </TextArea.Header>
          <TextArea.Input
            ref={input}
            minHeight={48}
            readOnly={isSending}
            accessibilityLabel="댓글 쓰기"
            placeholder={PLACEHOLDER}
            style={styles.input}
          />
          <TextArea.Footer>
            <HStack flex={1} justifyContent="space-between" alignItems="center">
              <PrivateToggle isPrivate={isPrivate} onTogglePrivate={() => setIsPrivate(!isPrivate)} />
              <Button
                size="default"
                width={68}
                label="등록"
                loading={isSending}
                disabled={text === ""}
                onPress={() => void send()}
              />
            </HStack>
          </TextArea.Footer>
        </TextArea.Container>
      </View>
    </SheetModal>
  );
}
