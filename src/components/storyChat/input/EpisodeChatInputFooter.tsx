/*
 * Lays out the buttons below the draft in one of two sets, depending on whether a message is being
 * edited. Outside edit mode one action button sends, continues or stops, next to the buttons for
 * situation, recommendation and shortcuts. Draft, edit state and streaming status are read from
 * the contexts, while the disabled, typing and panel flags come from the parent. The action button
 * and the confirm button share the main colour of the current chat model.
 */
import Check from "lucide-react-native/icons/check";
import Lightbulb from "lucide-react-native/icons/lightbulb";
import X from "lucide-react-native/icons/x";
import { useRef } from "react";
import {
  FooterRow,
  InputActionButtonView,
  RoundButton,
  SituationalPromptButton,
} from "@/components/chat/input/InputButtons";
import { Chip } from "@/components/common/design/Chip";
import { useColors } from "@/components/common/design/hooks/useColors";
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
  isAnswering,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { useGenerateRecommendation } from "@/features/storyChat/useGenerateRecommendation";
import { isEmptyMessage } from "@/lib/markdownText";

function EditCancelButton({ onPress }: { onPress: () => void }) {
  const { colors } = useColors();
  return (
    <RoundButton
      label="수정 취소"
      size={36}
      color={colors.background}
      borderColor={colors.border}
      onPress={onPress}
    >
      <X width={16} height={16} color={colors.lineGray2} />
    </RoundButton>
  );
}

/**
 * The model is read from the data context, so a change of model or theme recolours the buttons
 * with the next render.
 */
function useModelMainColor() {
  const { isDark } = useColors();
  const { mainColor } = useEpisodeChatDataState().currentChatModel.styleProperties;
  return mainColor[isDark ? "dark" : "light"];
}

type EditConfirmButtonProps = { isDisabled: boolean; onPress: () => void };

function EditConfirmButton(props: EditConfirmButtonProps) {
  const { colors } = useColors();
  const color = useModelMainColor();
  return (
    <RoundButton {...props} label="수정 완료" size={28} shadow="shadow-xs" color={color}>
      <Check width={16} height={16} color={colors.primaryForeground} />
    </RoundButton>
  );
}

/**
 * isAutoPlay means that the draft is empty. The streaming status isn't passed on to the view; it
 * only decides whether the stop icon shows.
 */
type InputActionButtonProps = {
  isAutoPlay: boolean;
  isDisabled: boolean;
  streamingStatus: EpisodeChatStreamingStatus;
  onPress: () => void;
};

/**
 * With an empty draft, a press that follows an accepted one sooner than this is dropped. After a
 * send at 1000 ms, a tap at 1300 ms is ignored because 300 < 500, while one at 1500 ms goes
 * through because 500 < 500 is false.
 */
const DOUBLE_TAP_MS = 500;

/** Sends, continues or stops. */
function InputActionButton({ streamingStatus, onPress, ...props }: InputActionButtonProps) {
  const modelMainColor = useModelMainColor();
  // Negative infinity lets the first press through, since the difference is then infinite. A ref
  // keeps the time across the render between two taps and causes no render of its own.
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  return (
    <InputActionButtonView
      {...props}
      modelMainColor={modelMainColor}
      showStopIcon={isAnswering(streamingStatus)}
      onPress={() => {
        // After "send", the second tap of a double tap would stop the answer or request another.
        if (props.isAutoPlay && Date.now() - pressedAt.current < DOUBLE_TAP_MS) return;
        // Presses with text in the draft are recorded too; that is how the empty tap right after a
        // send is caught. Dropped taps don't get here, so they don't extend the waiting time.
        pressedAt.current = Date.now();
        onPress();
      }}
    />
  );
}

const RECOMMENDATION_LABEL = "추천답변";

type RecommendationToggleButtonProps = { isActive: boolean; onPress: () => void };

/**
 * While inactive the chip shows only its icon, so the accessibility label has to carry the name.
 */
export const RecommendationToggleButton = ({ isActive, onPress }: RecommendationToggleButtonProps) => (
  <Chip
    size="small"
    variant="outline"
    leftIcon={Lightbulb}
    label={isActive ? RECOMMENDATION_LABEL : undefined}
    accessibilityLabel={RECOMMENDATION_LABEL}
    aria-pressed={isActive}
    onPress={onPress}
  />
);

type Props = {
  isDisabled: boolean;
  isTyping: boolean;
  isShortcutPanelVisible: boolean;
  onPressTriggerShortcut: () => void;
  onPressAddAsterisk: () => void;
};

/** In edit mode, the buttons save or cancel the change. */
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

  // This branch comes after all the hooks, so entering or leaving edit mode doesn't change their
  // order. It ignores isDisabled: confirming depends only on a running save and an empty draft.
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
  // The action button stays visible when the input is disabled, while the buttons beside it
  // disappear. A lost connection disables only the action button. The shortcut tooltip hides as
  // soon as the user is typing or the draft holds any text.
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
