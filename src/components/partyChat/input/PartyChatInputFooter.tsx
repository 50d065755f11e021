import { FooterRow } from "@/components/chat/input/FooterRow";
import { InputActionButtonView } from "@/components/chat/input/InputActionButtonView";
import { SituationalPromptButton } from "@/components/chat/input/SituationalPromptButton";
import { Chip } from "@/components/common/design/Chip";
import { PebbitPrice } from "@/components/common/icons/PebbitPrice";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ShortcutPanelTriggerButton } from "@/components/shortcuts/ShortcutPanelTriggerButton";
import { ShortcutTooltip } from "@/components/shortcuts/shortcutAwareTextInput";
import {
  usePartyChatAction,
  usePartyChatActionState,
} from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePartyChatSocketState } from "@/features/partyChat/contexts/PartyChatSocketContext";
import { PARTY_MESSAGE_PRICE } from "@/lib/answerPrice";
import { isEmptyMessage } from "@/lib/isEmptyMessage";
import { UserTalkSwitch } from "./UserTalkSwitch";
import { useRoomHint } from "./useRoomHint";

/** Below it a host's buttons don't fit beside the price. */
const ROOMY_WIDTH = 360;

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
  const { width } = useWindowFrame();
  const { isConnected, streamingMessage } = usePartyChatSocketState();
  const { userTalkEnabled } = usePartyChatDataState();
  const isAnswering = streamingMessage !== undefined;
  const { input, isSendingDisabled, isShowingProceedButton, isProceedingDisabled } =
    usePartyChatActionState();
  const { onPressHandleStream, onPressProceed } = usePartyChatAction();
  // It stands between the two buttons that cost as much, or on the one that still does.
  const price = <PebbitPrice value={PARTY_MESSAGE_PRICE} />;
  return (
    <FooterRow
      actions={
        <>
          {isShowingProceedButton && (
            <Chip
              size="small"
              variant="outline"
              label="빠른 진행"
              rightElement={userTalkEnabled && price}
              state={isProceedingDisabled || isAnswering || !isConnected ? "disabled" : "default"}
              onPress={onPressProceed}
            />
          )}
          {!userTalkEnabled && price}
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
      <SituationalPromptButton isIconOnly={width < ROOMY_WIDTH} onPress={onPressAddAsterisk} />
      <UserTalkSwitch />
    </FooterRow>
  );
}
