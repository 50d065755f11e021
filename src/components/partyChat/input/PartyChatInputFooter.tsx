import {
  FooterRow,
  InputActionButtonView,
  SituationalPromptButton,
} from "@/components/chat/input/InputButtons";
import { Chip } from "@/components/common/design/Chip";
import { ShortcutPanelTriggerButton } from "@/components/shortcuts/ShortcutPanelTriggerButton";
import { ShortcutTooltip } from "@/components/shortcuts/shortcutAwareTextInput";
import {
  usePartyChatAction,
  usePartyChatActionState,
} from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePartyChatSocketState } from "@/features/partyChat/contexts/PartyChatSocketContext";
import { isEmptyMessage } from "@/lib/markdownText";
import { UserTalkSwitch } from "./UserTalkSwitch";
import { useRoomHint } from "./useRoomHint";

type Props = {
  isShortcutPanelVisible: boolean;
  onPressTriggerShortcut: () => void;
  onPressAddAsterisk: () => void;
};

/** The buttons under the text. */
export function PartyChatInputFooter({
  isShortcutPanelVisible,
  onPressTriggerShortcut,
  onPressAddAsterisk,
}: Props) {
  const hint = useRoomHint();
  const { isConnected, streamingMessage } = usePartyChatSocketState();
  const { userTalkEnabled } = usePartyChatDataState();
  const isAnswering = streamingMessage !== undefined;
  const { input, isSendingDisabled, isShowingProceedButton, isProceedingDisabled } =
    usePartyChatActionState();
  const { onPressHandleStream, onPressProceed } = usePartyChatAction();
  return (
    <FooterRow
      actions={
        <>
          {isShowingProceedButton && (
            <Chip
              size="small"
              variant="outline"
              label="빠른 진행"
              state={isProceedingDisabled || isAnswering || !isConnected ? "disabled" : "default"}
              onPress={onPressProceed}
            />
          )}
          <InputActionButtonView
            isAutoPlay={false}
            showStopIcon={false}
            isDisabled={isSendingDisabled || !isConnected || isEmptyMessage(input)}
            onPress={onPressHandleStream}
          />
        </>
      }
    >
      <ShortcutTooltip position="top-left" isHidden={hint !== "shortcut"}>
        <ShortcutPanelTriggerButton
          isActive={isShortcutPanelVisible}
          disabled={userTalkEnabled}
          onPress={onPressTriggerShortcut}
        />
      </ShortcutTooltip>
      <SituationalPromptButton onPress={onPressAddAsterisk} />
      <UserTalkSwitch />
    </FooterRow>
  );
}
