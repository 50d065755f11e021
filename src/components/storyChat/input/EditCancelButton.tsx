/*
 * Draws a round button with an X in the theme's colours; it keeps no state, so the caller's
 * onPress decides what cancelling does.
 */
import X from "lucide-react-native/icons/x";
import { RoundButton } from "@/components/chat/input/InputButtons";
import { useColors } from "@/components/common/design/hooks/useColors";

export function EditCancelButton({ onPress }: { onPress: () => void }) {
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
