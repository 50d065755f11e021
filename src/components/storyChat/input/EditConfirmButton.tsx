/*
 * Draws a round check button in the main colour of the current chat model. Its disabled state and
 * press handler go straight to RoundButton, so the caller decides when an edit can be confirmed.
 */
import Check from "lucide-react-native/icons/check";
import { RoundButton } from "@/components/chat/input/InputButtons";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useModelMainColor } from "./useModelMainColor";

type Props = { isDisabled: boolean; onPress: () => void };

export function EditConfirmButton(props: Props) {
  const { colors } = useColors();
  const color = useModelMainColor();
  return (
    <RoundButton {...props} label="수정 완료" size={28} shadow="shadow-xs" color={color}>
      <Check width={16} height={16} color={colors.primaryForeground} />
    </RoundButton>
  );
}
