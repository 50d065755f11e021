import Gift from "lucide-react-native/icons/gift";
import { isValidElement, type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { Keyboard, Pressable, StyleSheet, type TextInput, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { IconButton } from "@/components/common/design/IconButton";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TextArea } from "@/components/common/design/TextArea";
import { useDebouncedCallback } from "@/components/common/hooks/useDebouncedCallback";
import { useFieldAfterKeys } from "@/components/common/hooks/useFieldAfterKeys";
import { useIsTyping } from "@/components/common/hooks/useIsTyping";
import { PebbitIcon } from "@/components/common/icons/PebbitIcon";
import { layout } from "@/components/common/layouts/layout";
import type {
  AttachedEndingCard,
  CommentDTO,
  CommentEndingCardAttachment,
} from "@/features/comments/records";
import { useGateAction } from "@/features/session/useGateAction";
import type { RedirectTarget } from "@/services/session/useRedirectUrlStore";
import { useCommentStaticContext } from "./CommentStaticContext";
import { keepForSignIn } from "./commentPrefill";
import { InputChip } from "./InputChip";
import { PADDING } from "./layout";
import { OpenComments } from "./OpenComments";
import { ReturnedComments } from "./ReturnedComments";
import { useCommentBar } from "./useCommentBar";
import { useCommentDraft } from "./useCommentDraft";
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
  /** Told whether it holds words that would be lost with it. */
  onChangeHasText?: (hasText: boolean) => void;
  /** The comment, if its answer wasn't late. */
  onRegisterSuccess?: (comment?: CommentDTO) => void;
};

const LONGEST = 1000;
const HIGHEST = 80;

const styles = StyleSheet.create({
  frame: { flexShrink: 1, paddingHorizontal: PADDING, paddingVertical: 8, borderTopWidth: 1 },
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
  const { features, inputValueRef, takesGifts, targetId, targetType } = useCommentStaticContext();
  const { colors } = useColors();
  const { isGuest, runGate } = useGateAction();
  const inputRef = useRef<TextInput>(null);
  const isTyping = useIsTyping(inputRef);
  const { draft, takenKey, isWritten, isFree, returned, take, change, clear } = useCommentDraft(parentId);
  const { content: text, supportPebbitQuantity: gift = 0, endingCard: card } = draft;
  const attach = (supportPebbitQuantity: number) => change({ supportPebbitQuantity });
  useFieldAfterKeys(inputRef, text);
  const { isAsking, choose } = useCommentGift(attach);
  const { isSending, register } = useRegisterComment(isReply);
  const bar = useCommentBar();

  // What is chosen beside the field, or taken out there, holds for the comment in it.
  const chosen = endingCard && [endingCard.endingCardId, endingCard.isContentHidden, takenKey].join();
  const hadCard = useRef(false);
  const hold = useEffectEvent((hasCard: boolean) => {
    if (hasCard || hadCard.current) change({ endingCard });
    hadCard.current = hasCard;
  });
  useEffect(() => hold(chosen !== undefined), [chosen]);

  // What is on its way can be left.
  const hasUnsaved = isWritten && !isSending;
  useEffect(() => onChangeHasText?.(hasUnsaved), [hasUnsaved, onChangeHasText]);
  useEffect(
    () => keepForSignIn({ targetType, targetId, parentId }, () => inputValueRef.current),
    [targetType, targetId, parentId, inputValueRef],
  );
  const enter = () => runGate({ redirectUrl: guestRedirect });
  const send = useDebouncedCallback(async () => {
    if (text === "") return;
    if (isGuest) return enter();
    const posted = await register({ ...draft, parentId }, takenKey);
    if (!posted) return;
    clear();
    Keyboard.dismiss();
    onRegisterSuccess?.(posted.comment);
  });

  if (features.restrictUserCommenting) return null;
  const slot = asElement(header);
  const isOff = bar.isBlocked || isSending;
  return (
    <View style={[styles.frame, { borderTopColor: colors.border }]}>
      <OpenComments parentId={parentId} />
      <ReturnedComments
        orders={returned}
        disabled={!isFree || endingCard !== undefined || isOff}
        onTake={(writeKey) => {
          take(writeKey);
          inputRef.current?.focus();
        }}
      />
      <TextArea.Container value={text} onChangeText={(content) => change({ content })} maxLength={LONGEST}>
        {(gift > 0 || slot || card) && (
          <TextArea.Header style={styles.header}>
            {gift > 0 && (
              <InputChip
                icon={<PebbitIcon width={16} height={16} />}
                label={`${gift}개`}
                removeLabel="선물 빼기"
                disabled={isOff}
                onRemove={() => attach(0)}
              />
            )}
            {card && !endingCard && (
              <InputChip
                label="엔딩 카드"
                removeLabel="엔딩 카드 빼기"
                disabled={isOff}
                onRemove={() => change({ endingCard: undefined })}
              />
            )}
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
              {!isReply && takesGifts && (
                <>
                  <IconButton
                    icon={Gift}
                    variant="plain"
                    size="medium"
                    accessibilityLabel="페빗 선물"
                    disabled={gift > 0 || isOff}
                    loading={isAsking}
                    onPress={() => (isGuest ? enter() : void choose())}
                  />
                  <Divider vertical mv={10} />
                </>
              )}
              <Button
                // What is taken up was typed long ago, and may cost something.
                key={takenKey}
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
