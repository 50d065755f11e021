/*
 * Draws a small round button with a cross that clears a text field. It holds no text itself: a
 * press only reports to the two optional callbacks, and the owner of the text has to apply the
 * change.
 */
import X from "lucide-react-native/icons/x";
import { use } from "react";
import type { ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { FieldsLocked } from "@/components/common/design/textInput/FieldsLocked";

const CIRCLE: ViewStyle = {
  width: 16,
  height: 16,
  borderRadius: 8,
  borderWidth: 0.5,
  alignItems: "center",
  justifyContent: "center",
};

type Props = { onChangeText?: (text: string) => void; onClear?: () => void };

/** Empties the field it stands in. */
export function ClearButton({ onChangeText, onClear }: Props) {
  const { colors } = useColors();
  // Comes from the context around the fields, so locked fields can't be cleared either.
  const isLocked = use(FieldsLocked);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="입력한 내용 지우기"
      disabled={isLocked}
      hitSlop={8}
      style={{ ...CIRCLE, borderColor: colors.border, backgroundColor: colors.secondary }}
      onPress={() => {
        // The empty text is reported first, so onClear runs after the owner has been told of the
        // change.
        onChangeText?.("");
        onClear?.();
      }}
    >
      <ThemedIcon icon={X} color="ring" size={16} />
    </Pressable>
  );
}
