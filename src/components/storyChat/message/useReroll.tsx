/*
 * Holds both halves of handling several versions: useReroll requests a new one, and
 * MessageRerollBottomSheet lets the reader pick among those that exist. They share no state. The
 * hook takes just a version count and answers with a toast or a socket request; the sheet gets the
 * group and the selected index from its caller and reports a press back by index.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { focusForKeyboardUser } from "@/components/common/layers/focus";
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { useSheetBackground } from "@/components/common/sheets/useSheetBackground";
import type { ChatModel } from "@/features/chat/records";
import { useMessageLengthLimit } from "@/features/chat/roomInput";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatSocketAction } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { MESSAGE_GROUP_MAX_LENGTH, useEpisodeChatMessageListActions } from "@/features/storyChat/messages";
import type { ChatMessage } from "@/features/storyChat/records";

/** Requests another version of the newest answer. */
export function useReroll() {
  const toast = useToast();
  const { inputRef } = useEpisodeChatAction();
  const { getFirstUserMessage, hasOlderMessages } = useEpisodeChatMessageListActions();
  const { handleReroll } = useEpisodeChatSocketAction();
  const maxLength = useMessageLengthLimit("episodeChat");

  // The order decides which text the reader sees when several apply: the version limit comes
  // first, then a missing user message, then its length.
  function getError(versionCount: number): string | undefined {
    // A count equal to the limit is already refused, since the request would add one more version.
    if (versionCount >= MESSAGE_GROUP_MAX_LENGTH) return "리롤 횟수를 초과했습니다";
    const question = getFirstUserMessage();
    // It may be on a page that isn't loaded: then the server decides.
    if (!question && !hasOlderMessages()) return "유저 메세지가 하나라도 있어야 합니다";
    // The comparison is strict, so a message of exactly maxLength passes. With no question at hand
    // the result is undefined and the reroll goes ahead.
    return question && question.content.length > maxLength
      ? `${maxLength}글자 이하로 입력해 주세요`
      : undefined;
  }

  return function reroll(versionCount: number) {
    // An error ends the attempt here, before the focus moves or anything is sent.
    const error = getError(versionCount);
    if (error) {
      toast({ title: error });
      return;
    }
    focusForKeyboardUser(inputRef);
    // isReroll is the one flag set, which tells this request from a continued, automatic or
    // recommended one going through the same handler.
    handleReroll({
      isAutoPlay: false,
      isContinue: false,
      isRecommended: false,
      isReroll: true,
      hasPressedSituationalPrompt: false,
    });
  };
}

const styles = StyleSheet.create({ version: { paddingLeft: 24, paddingRight: 32 } });

type Props = {
  /** Newest first. */
  messageGroup: MessageGroup;
  /**
   * Counts from 0 at the newest version, in step with messageGroup.
   */
  selectedIndex: number;
  models: ChatModel[];
  /**
   * Receives the position in messageGroup, so the caller must use the same order.
   */
  handleSelectMessage: (index: number) => void;
};

/**
 * The id takes precedence: if chatModelId is set, pebbitModel is ignored even when no model has
 * that id. The find then gives undefined.
 */
const findModel = (models: ChatModel[], { chatModelId, pebbitModel }: ChatMessage) =>
  models.find((model) => (chatModelId ? model._id === chatModelId : model.pebbitModel === pebbitModel));

export function MessageRerollBottomSheet({
  messageGroup,
  selectedIndex,
  models,
  handleSelectMessage,
}: Props) {
  const { colors } = useColors();
  const { hide } = useCustomScreenTrueSheet();
  useSheetBackground("popover");
  return (
    <VStack bgColor="popover" pt={SheetStyle.normal.pt} pb={10}>
      <Typo size="xl" weight="bold" fontColor="primary" ph={24} pb={12} role="heading">
        답변 비교
      </Typo>
      {messageGroup.map((message, index) => {
        // Sets the background, the label colour and aria-pressed together, so the three can't
        // disagree.
        const isShown = index === selectedIndex;
        // The optional access lets a version whose model isn't listed appear without a name.
        const modelName = findModel(models, message)?.name;
        // Row numbers run against the index: of five versions, index 0 is labelled 5 and index 4
        // is labelled 1. The border is skipped at index 0, so lines fall between rows and not
        // above the first.
        return (
          <Pressable
            key={message._id}
            role="button"
            aria-pressed={isShown}
            onPress={async () => {
              // The selection waits for the sheet to close; were hide to reject,
              // handleSelectMessage would not be called.
              await hide();
              handleSelectMessage(index);
            }}
            bg={isShown ? "secondary" : "popover"}
            style={[styles.version, index > 0 && { borderTopWidth: 1, borderTopColor: colors.border }]}
            pv={12}
            gap={8}
          >
            <HStack gap={8}>
              <Typo size="sm" weight="semibold" fontColor={isShown ? "brandStroke" : "lineGray2"}>
                {`답변 ${messageGroup.length - index}`}
              </Typo>
              {modelName ? (
                <Typo size="sm" weight="semibold" fontColor="lineGray3">
                  {modelName}
                </Typo>
              ) : null}
            </HStack>
            <Typo size="base" weight="medium" fontColor="primary" numberOfLines={2}>
              {message.content}
            </Typo>
          </Pressable>
        );
      })}
    </VStack>
  );
}
