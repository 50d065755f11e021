/*
 * Lists the versions of a message with number, model name and a two-line excerpt, and marks the
 * one now shown. A press closes the sheet and then reports the index to handleSelectMessage. The
 * sheet keeps no selection of its own; the caller owns selectedIndex.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { useSheetBackground } from "@/components/common/sheets/useSheetBackground";
import type { ChatModel } from "@/features/chat/records";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import type { ChatMessage } from "@/features/storyChat/records";

const styles = StyleSheet.create({ version: { paddingLeft: 24, paddingRight: 32 } });

type Props = {
  /** Newest first. */
  messageGroup: MessageGroup;
  /**
   * Position in messageGroup, counted from 0 at the newest, not the number printed on the row.
   */
  selectedIndex: number;
  models: ChatModel[];
  handleSelectMessage: (index: number) => void;
};

/**
 * A message with a chatModelId is matched by that alone; pebbitModel counts just when the id is
 * missing. An id that matches no model doesn't fall back to pebbitModel.
 */
const findModel = (models: ChatModel[], { chatModelId, pebbitModel }: ChatMessage) =>
  models.find((model) => (chatModelId ? model._id === chatModelId : model.pebbitModel === pebbitModel));

/** The versions of an answer; the pressed one takes its place in the chat. */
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
        const isShown = index === selectedIndex;
        // Undefined when the model isn't in the list; the row then leaves the name out.
        const modelName = findModel(models, message)?.name;
        return (
          <Pressable
            key={message._id}
            role="button"
            aria-pressed={isShown}
            onPress={async () => {
              // Awaited so that the chat changes after hide has finished. With three versions,
              // pressing the row numbered 3 passes index 0.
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
