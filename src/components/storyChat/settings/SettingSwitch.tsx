/*
 * Draws a settings line whose whole width works as a switch. It holds no state of its own: a press
 * reports the opposite of value, and the toggle moves when the caller passes the new value back.
 */
import { StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { SwitchToggle } from "@/components/common/design/switch/SwitchToggle";
import { Typo } from "@/components/common/design/Typo";

/**
 * Lets the label and the description wrap within the width that the toggle leaves.
 */
const styles = StyleSheet.create({ text: { flexShrink: 1 } });

type Props = {
  label: string;
  description?: string;
  value: boolean;
  disabled?: boolean;
  /**
   * Receives the wanted state, not the current one: a press while value is true calls it with
   * false.
   */
  onValueChange: (value: boolean) => void;
};

/** A row of the settings that is on or off. */
export const SettingSwitch = ({ label, description, value, disabled = false, onValueChange }: Props) => (
  <Pressable
    role="switch"
    accessibilityLabel={label}
    aria-checked={value}
    disabled={disabled}
    onPress={() => onValueChange(!value)}
    ph={20}
    pv={16}
  >
    <HStack alignItems="center" justifyContent="space-between" gap={16}>
      <VStack gap={4} style={styles.text}>
        <Typo weight="medium">{label}</Typo>
        {description ? (
          <Typo size="sm" fontColor="lineGray2">
            {description}
          </Typo>
        ) : null}
      </VStack>
      <SwitchToggle value={value} />
    </HStack>
  </Pressable>
);
