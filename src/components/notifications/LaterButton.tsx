import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

type Props = { label: string; disabled: boolean; onPress: () => void };

/** The quiet way out of a sheet, on the sheet's own ground. */
export const LaterButton = ({ label, disabled, onPress }: Props) => (
  <VStack.Pressable
    role="button"
    width="100%"
    height={44}
    alignItems="center"
    justifyContent="center"
    disabled={disabled}
    opacity={disabled ? 0.5 : 1}
    onPress={onPress}
  >
    <Typo size="sm" weight="medium" fontColor="lineGray2">
      {label}
    </Typo>
  </VStack.Pressable>
);
