/*
 * Draws the room's start or skip button with a hint attached. The type selects the hint's text,
 * the chip's look and the setter that marks the hint as seen, while the text and the press handler
 * come from the caller.
 */
import { StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { PartyActionButton } from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatSocketState } from "@/features/partyChat/contexts/PartyChatSocketContext";
import { usePartyChatStore } from "@/features/partyChat/preferences/usePartyChatStore";
import { RoomHint } from "./RoomHint";
import { useRoomHint } from "./useRoomHint";

/**
 * The keys are the button types, and useRoomHint's result is compared with the same words. A new
 * type needs an entry here.
 */
const HINTS = { start: "이제 시작할 수 있어요", skip: "할 말이 없다면 건너뛰어도 괜찮아요" };

const styles = StyleSheet.create({
  place: { position: "absolute", top: 0, right: 16, zIndex: 1 },
  ground: { borderRadius: 999 },
});

/** Starts the party, or passes the member's turn. */
export function PartyChatActionButton({ text, type, disabled, onPress }: PartyActionButton) {
  const { colors } = useColors();
  // A lost connection disables the chip even when the caller left disabled false, so both
  // conditions must allow a press.
  const { isConnected } = usePartyChatSocketState();
  const { setHasSeenSkipTooltip, setHasSeenStartTooltip } = usePartyChatStore();
  const hint = useRoomHint();
  return (
    <View style={styles.place}>
      <RoomHint
        label={HINTS[type]}
        visible={hint === type}
        position="top-right"
        onSeen={type === "start" ? setHasSeenStartTooltip : setHasSeenSkipTooltip}
      >
        <View style={[styles.ground, { backgroundColor: colors.background }]}>
          <Chip
            size="small"
            label={text}
            variant={type === "start" ? "brand" : "outline"}
            state={disabled || !isConnected ? "disabled" : "default"}
            onPress={onPress}
          />
        </View>
      </RoomHint>
    </View>
  );
}
