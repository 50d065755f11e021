import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { PressableProps } from "@/components/common/design/Pressable";
import { SteadyPressable } from "@/components/common/design/SteadyPressable";
import { keepsColors } from "@/components/common/design/utils/keepsColors";
import { useIsSteady } from "@/components/common/hooks/useIsSteady";

type Props = Pick<PressableProps, "shadow"> & {
  label: string;
  size: number;
  color: string;
  borderColor?: string;
  isDisabled?: boolean;
  /** What a press does or costs, where the label doesn't tell. */
  meaning?: string;
  /** Sends what was just typed. */
  isTyped?: boolean;
  /** Does something else, such as stopping or saving: a press for that must not send. */
  isOther?: boolean;
  onPress: () => void;
  children: ReactNode;
};

const styles = StyleSheet.create({
  button: { alignItems: "center", justifyContent: "center", borderRadius: 999 },
});

/**
 * The input's round buttons; a thumb may miss them by a little. One that has just changed under the finger takes no
 * press: the next answer must not be paid by somebody who meant to send, to stop, or to try again.
 */
export function RoundButton({
  label,
  size,
  color,
  borderColor,
  isDisabled = false,
  meaning,
  isTyped = false,
  isOther = false,
  children,
  ...props
}: Props) {
  // Whoever types may send at once.
  const isMeant = useIsSteady(`${meaning} ${isOther}`) && isTyped;
  return (
    <SteadyPressable
      {...props}
      accessibilityRole="button"
      accessibilityLabel={label}
      meaning={`${label} ${meaning}`}
      isMeant={isMeant}
      disabled={isDisabled}
      hitSlop={6}
      style={({ pressed }) => [
        styles.button,
        keepsColors,
        { width: size, height: size, backgroundColor: color, opacity: isDisabled ? 0.5 : pressed ? 0.8 : 1 },
        borderColor !== undefined && { borderWidth: 1, borderColor },
      ]}
    >
      {children}
    </SteadyPressable>
  );
}
