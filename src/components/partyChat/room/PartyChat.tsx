/*
 * Lays out a party's room: header, message list and reconnect notice sit in a keyboard-aware
 * layout with the input at its bottom. The emojis and the countdown come after that layout in the
 * tree, so that they can lie over it. Titles and ids are read from the data context; connection,
 * countdown and streaming state come from the socket context. Drawing the room also runs the check
 * for the play guideline.
 */
import { View } from "react-native";
import { LostConnectionView } from "@/components/chat/input/BlockedInputView";
import { getInertProps } from "@/components/common/layers/LayerContext";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { PartyChatStickyBottom } from "@/components/partyChat/input/PartyChatStickyBottom";
import { PartyChatMessageList } from "@/components/partyChat/list/PartyChatMessageList";
import { PartyChatCountdown } from "@/components/partyChat/overlays/PartyChatCountdown";
import { PartyChatEmojiAnimation } from "@/components/partyChat/overlays/PartyChatEmojiAnimation";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import {
  usePartyChatSocketAction,
  usePartyChatSocketState,
} from "@/features/partyChat/contexts/PartyChatSocketContext";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { PartyChatHeader } from "./PartyChatHeader";
import { useCheckPartyChatPlayGuideline } from "./useCheckPartyChatPlayGuideline";

function LostConnectionNotice() {
  const { hasLostConnection } = usePartyChatSocketState();
  const { reconnect } = usePartyChatSocketAction();
  // While the connection holds this returns false, which React draws as nothing.
  return hasLostConnection && <LostConnectionView onPressReconnect={reconnect} />;
}

/** What a member sees of their party. */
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
          // The countdown covers it.
          <View {...getInertProps(showCountdown)}>
            <PartyChatStickyBottom />
          </View>
        }
      >
        <PartyChatHeader
          title={partyChatTitle}
          onPressBack={navigation.goBack}
          onPressMenu={() => {
            // The settings open only while the room is connected, not blocked and has no message
            // streaming in. In any other state the press does nothing and shows no reason.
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
