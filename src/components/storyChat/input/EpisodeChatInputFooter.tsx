import { FooterRow, SituationalPromptButton } from "@/components/chat/input/InputButtons";
import { ShortcutPanelTriggerButton } from "@/components/shortcuts/ShortcutPanelTriggerButton";
import { ShortcutTooltip } from "@/components/shortcuts/shortcutAwareTextInput";
import {
  useEpisodeChatAction,
  useEpisodeChatActionState,
} from "@/features/storyChat/contexts/EpisodeChatActionContext";
import {
  useEpisodeChatDataAction,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  EpisodeChatStreamingStatus,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { useGenerateRecommendation } from "@/features/storyChat/useGenerateRecommendation";
import { isEmptyMessage } from "@/lib/markdownText";
import { EditCancelButton } from "./EditCancelButton";
import { EditConfirmButton } from "./EditConfirmButton";
import { InputActionButton } from "./InputActionButton";
import { RecommendationToggleButton } from "./RecommendationToggleButton";

type Props = {
  isDisabled: boolean;
  isTyping: boolean;
  isShortcutPanelVisible: boolean;
  onPressTriggerShortcut: () => void;
  onPressAddAsterisk: () => void;
};

/** The buttons under the text. While a message is edited they save or drop the change. */
export function EpisodeChatInputFooter({
  isDisabled,
  isTyping,
  isShortcutPanelVisible,
  onPressTriggerShortcut,
  onPressAddAsterisk,
}: Props) {
  const { input, isSavingEdit } = useEpisodeChatActionState();
  const { onPressSend, onPressSubmitEdit } = useEpisodeChatAction();
  const { editingMessage, isAutoRecommendUserNextMessage } = useEpisodeChatDataState();
  const { clearEditingState } = useEpisodeChatDataAction();
  const { streamingStatus } = useEpisodeChatSocketState();
  const { onPressToggleRecommendation } = useGenerateRecommendation();

  if (editingMessage) {
    return (
      <FooterRow
        actions={
          <>
            <EditCancelButton onPress={clearEditingState} />
            <EditConfirmButton
              isDisabled={isSavingEdit || isEmptyMessage(input)}
              onPress={onPressSubmitEdit}
            />
          </>
        }
      >
        <SituationalPromptButton onPress={onPressAddAsterisk} />
      </FooterRow>
    );
  }
  return (
    <FooterRow
      actions={
        <InputActionButton
          isAutoPlay={isEmptyMessage(input)}
          isDisabled={isDisabled || streamingStatus === EpisodeChatStreamingStatus.DISCONNECTED}
          streamingStatus={streamingStatus}
          onPress={() => onPressSend()}
        />
      }
    >
      {!isDisabled && (
        <>
          <SituationalPromptButton onPress={onPressAddAsterisk} />
          <RecommendationToggleButton
            isActive={isAutoRecommendUserNextMessage}
            onPress={onPressToggleRecommendation}
          />
          <ShortcutTooltip isHidden={isTyping || input !== ""}>
            <ShortcutPanelTriggerButton isActive={isShortcutPanelVisible} onPress={onPressTriggerShortcut} />
          </ShortcutTooltip>
        </>
      )}
    </FooterRow>
  );
}
