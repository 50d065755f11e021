import { StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { PartyActionButton } from "@/features/partyChat/contexts/PartyChatActionContext";

const styles = StyleSheet.create({
  place: { position: "absolute", top: 16, right: 16, borderRadius: 999, zIndex: 1 },
});

/** Starts the party, or passes the member's turn. */
export function PartyChatActionButton({ text, type, disabled, onPress }: PartyActionButton) {
  const { colors } = useColors();
  return (
    <View style={[styles.place, { backgroundColor: colors.background }]}>
      <Chip
        size="small"
        label={text}
        variant={type === "start" ? "brand" : "outline"}
        state={disabled ? "disabled" : "default"}
        onPress={onPress}
      />
    </View>
  );
}
