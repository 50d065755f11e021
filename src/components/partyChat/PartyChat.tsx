import type { ReactNode } from "react";
import { View } from "react-native";
import { ChatHeaderView, ChatMenuButton } from "@/components/chat/ChatHeaderView";
import { LostConnectionView } from "@/components/chat/input/BlockedInputView";
import { ScreenLoading } from "@/components/common/errors/lazyScreen";
import { getInertProps } from "@/components/common/layers/LayerContext";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { SnapshotForceUpdateGate } from "@/components/contentUpdate/SnapshotForceUpdateDialog";
import { InputWithShortcuts } from "@/components/shortcuts/InputWithShortcuts";
import { usePartyChatSnapshotApplyHandlers } from "@/features/contentUpdate/applySnapshot";
import {
  usePartyChatAction,
  usePartyChatActionState,
} from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import {
  usePartyChatSocketAction,
  usePartyChatSocketState,
} from "@/features/partyChat/contexts/PartyChatSocketContext";
import { useGetPartyChat } from "@/features/partyChat/queries";
import { PARTY_CHAT_SHORTCUT_PANEL_HEIGHT } from "@/features/shortcuts/useShortcutPanelInputBridge";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCheckPartyChatPlayGuideline } from "./guideline/PartyChatPlayGuidelineBottomSheetContent";
import { PartyChatInput } from "./input/PartyChatInput";
import { PartyChatCountdown } from "./PartyChatCountdown";
import { PartyChatEmojiAnimation } from "./PartyChatEmojiAnimation";
import { PartyChatMessageList } from "./PartyChatMessageList";

/** Only messages of the story take shortcuts, not user talk. */
function PartyChatStickyBottom() {
  const { characterInfo, partyChatId, userTalkEnabled } = usePartyChatDataState();
  const { input, chip, selection } = usePartyChatActionState();
  const { inputRef, setInput, setChip, setSelection } = usePartyChatAction();
  return (
    <InputWithShortcuts
      {...{ input, chip, selection, inputRef, setInput, setChip, setSelection }}
      source={{ type: "partyChat", partyChatId }}
      disabled={userTalkEnabled}
      room={{ character_id: characterInfo.characterId, chat_id: partyChatId, feature_name: "party_chat" }}
      panelHeight={PARTY_CHAT_SHORTCUT_PANEL_HEIGHT}
      inputHeight={230}
    >
      {(panel) => <PartyChatInput {...panel} />}
    </InputWithShortcuts>
  );
}

type HeaderProps = { title: string; onPressBack: () => void; onPressMenu: () => void };

const PartyChatHeader = ({ title, onPressBack, onPressMenu }: HeaderProps) => (
  <ChatHeaderView title={title} onPressBack={onPressBack}>
    <ChatMenuButton onPress={onPressMenu} />
  </ChatHeaderView>
);

function LostConnectionNotice() {
  const { hasLostConnection } = usePartyChatSocketState();
  const { reconnect } = usePartyChatSocketAction();
  return hasLostConnection && <LostConnectionView onPressReconnect={reconnect} />;
}

export function PartyChat() {
  const navigation = useRootNavigation();
  const { blockedText, partyChatId, partyChatTitle, userPartyChatId } = usePartyChatDataState();
  const { isConnected, showCountdown, streamingMessage } = usePartyChatSocketState();
  useCheckPartyChatPlayGuideline();
  return (
    <>
      <KeyboardScreenLayout
        stickyBottomBgColor="bgInput30"
        StickyBottomComponent={
          // The countdown covers the input.
          <View {...getInertProps(showCountdown)}>
            <PartyChatStickyBottom />
          </View>
        }
      >
        <PartyChatHeader
          title={partyChatTitle}
          onPressBack={navigation.goBack}
          onPressMenu={() => {
            if (isConnected && !blockedText && !streamingMessage)
              navigation.navigate("PartyChatSettingScreen", { partyChatId, userPartyChatId });
          }}
        />
        <PartyChatMessageList />
        <LostConnectionNotice />
      </KeyboardScreenLayout>
      <PartyChatEmojiAnimation />
      <PartyChatCountdown />
    </>
  );
}

/** Hides the room from the host until a required update is applied. Other members see a notice in the room. */
export function PartyChatSnapshotForceUpdateGate({ children }: { children: ReactNode }) {
  const { characterInfo, isManager, partyChatId } = usePartyChatDataState();
  const { characterId, characterName, isOwner, visibility } = characterInfo;
  const { updateInfo } = useGetPartyChat(partyChatId).partyChat ?? {};
  const { apply, isApplying } = usePartyChatSnapshotApplyHandlers({ partyChatId });
  return (
    <SnapshotForceUpdateGate
      updateInfo={isManager ? updateInfo : undefined}
      isApplying={isApplying}
      onApply={apply}
      placeholder={<ScreenLoading />}
      event={{
        character_id: characterId,
        character_name: characterName,
        chat_id: partyChatId,
        feature_name: "party_chat",
        is_owner: isOwner,
        partychat_id: partyChatId,
        visibility,
      }}
    >
      {children}
    </SnapshotForceUpdateGate>
  );
}
