import Gift from "lucide-react-native/icons/gift";
import { isValidElement, type ReactNode, useEffect, useRef, useState } from "react";
import { Keyboard, Pressable, StyleSheet, type TextInput, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { IconButton } from "@/components/common/design/IconButton";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TextArea } from "@/components/common/design/TextArea";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { useFieldAfterKeys } from "@/components/common/hooks/useFieldAfterKeys";
import { useIsTyping } from "@/components/common/hooks/useIsTyping";
import { layout } from "@/components/common/layouts/layout";
import type {
  AttachedEndingCard,
  CommentDTO,
  CommentEndingCardAttachment,
} from "@/features/comments/records";
import { useGateAction } from "@/features/session/useGateAction";
import type { RedirectTarget } from "@/services/session/guestStores";
import { useCommentStaticContext } from "./CommentStaticContext";
import { keepForSignIn } from "./commentPrefill";
import { GiftChip } from "./GiftChip";
import { PADDING } from "./layout";
import { useCommentBar } from "./useCommentBar";
import { useCommentGift } from "./useCommentGift";
import { useRegisterComment } from "./useRegisterComment";

export type CommentInputProps = {
  isReply?: boolean;
  /** The comment that is answered. */
  parentId?: string;
  header?: ReactNode;
  bottomAbove?: ReactNode;
  bottomLeft?: ReactNode;
  endingCard?: CommentEndingCardAttachment & Partial<AttachedEndingCard>;
  guestRedirect?: RedirectTarget;
  onChangeHasText?: (hasText: boolean) => void;
  onRegisterSuccess?: (comment: CommentDTO) => void;
};

const LONGEST = 1000;
const HIGHEST = 80;

const styles = StyleSheet.create({
  frame: { paddingHorizontal: PADDING, paddingVertical: 8, borderTopWidth: 1 },
  input: { maxHeight: HIGHEST, paddingBottom: 4 },
  footer: { paddingTop: 0, paddingRight: 8, paddingBottom: 8 },
  header: { flexDirection: "column", alignItems: "stretch" },
});

const asElement = (slot: ReactNode) => (isValidElement(slot) ? slot : null);

/** The field under a thread. What can't be sent stays in it. */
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
  useFieldAfterKeys(inputRef, text);
  const { isSending, register } = useRegisterComment(isReply);
  const bar = useCommentBar();

  function change(next: string) {
    setText(next);
    inputValueRef.current = next;
    onChangeHasText?.(next !== "");
  }
  useEffect(
    () => keepForSignIn({ targetType, targetId, parentId }, () => inputValueRef.current),
    [targetType, targetId, parentId, inputValueRef],
  );
  const enter = () => runGate({ redirectUrl: guestRedirect });
  const send = useDebouncedCallback(async () => {
    if (text === "") return;
    if (isGuest) return enter();
    const comment = await register({ content: text, endingCard, parentId }, gift);
    if (!comment) return;
    change("");
    remove();
    Keyboard.dismiss();
    onRegisterSuccess?.(comment);
  });

  if (features.restrictUserCommenting) return null;
  const slot = asElement(header);
  const isOff = bar.isBlocked || isSending;
  return (
    <View style={[styles.frame, { borderTopColor: colors.border }]}>
      <TextArea.Container value={text} onChangeText={change} maxLength={LONGEST}>
        {(gift > 0 || slot) && (
          <TextArea.Header style={styles.header}>
            {gift > 0 && <GiftChip amount={gift} disabled={isOff} onRemove={remove} />}
            {slot}
          </TextArea.Header>
        )}
        <TextArea.Input
          ref={inputRef}
          minHeight={40}
          scrollEnabled={isTyping}
          readOnly={isOff}
          accessibilityLabel={isReply ? "답글 쓰기" : "댓글 쓰기"}
          placeholder="타인에 대한 부적절한 댓글은 제재될 수 있습니다."
          style={styles.input}
        />
        <TextArea.Footer direction="column" align="stretch" style={styles.footer}>
          {asElement(bottomAbove)}
          <HStack justifyContent="space-between" alignItems="center">
            {asElement(bottomLeft) ?? <View />}
            <HStack alignItems="center" gap={8}>
              {!isReply && !isMine && (
                <>
                  <IconButton
                    icon={Gift}
                    variant="plain"
                    size="medium"
                    accessibilityLabel="페빗 선물"
                    disabled={gift > 0 || isOff}
                    onPress={() => (isGuest ? enter() : void choose())}
                  />
                  <Divider vertical mv={10} />
                </>
              )}
              <Button
                size="default"
                label="등록"
                loading={isSending}
                disabled={text === "" || bar.isBlocked}
                onPress={() => void send()}
              />
            </HStack>
          </HStack>
        </TextArea.Footer>
      </TextArea.Container>
      {bar.isBlocked && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="댓글 작성이 차단되었습니다. 이유 보기"
          onPress={bar.explain}
          style={layout.absoluteFill}
        />
      )}
    </View>
  );
}
