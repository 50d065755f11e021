/*
 * Floats an add button in the bottom right corner of its container. Whether adding is allowed is
 * decided by the caller through disabled.
 */
import Plus from "lucide-react-native/icons/plus";
import { StyleSheet, View } from "react-native";
import { IconButton } from "@/components/common/design/IconButton";

type Props = { bottomInset: number; disabled: boolean; onPress: () => void };

const MARGIN = 20;
const styles = StyleSheet.create({ place: { position: "absolute", right: MARGIN } });

/**
 * The margin is added to the inset, so an inset of 34 places the button 54 from the bottom.
 */
export function ShortcutAddFab({ bottomInset, disabled, onPress }: Props) {
  return (
    <View style={[styles.place, { bottom: bottomInset + MARGIN }]}>
      <IconButton
        icon={Plus}
        variant="brand"
        size="medium"
        accessibilityLabel="단축어 추가"
        disabled={disabled}
        onPress={onPress}
      />
    </View>
  );
}
