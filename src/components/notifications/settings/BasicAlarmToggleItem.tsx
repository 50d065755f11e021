/*
 * Renders one consent as a title with a switch. The row holds no state: it shows `isEnabled` and
 * reports a press by its `type`, so the switch moves only when the parent passes a new value.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Toggle } from "@/components/common/design/Toggle";
import type { AlarmConsent } from "@/features/notifications/records";
import { AlarmRowTitle, type AlarmRowTitleProps } from "./AlarmRowTitle";

type Props = AlarmRowTitleProps & {
  type: AlarmConsent;
  isEnabled: boolean;
  disabled?: boolean;
  /**
   * Receives no state, so the handler must work out the new one itself.
   */
  onPressAlarm: (type: AlarmConsent) => void;
};

export const BasicAlarmToggleItem = ({ type, isEnabled, disabled, onPressAlarm, ...title }: Props) => (
  <HStack alignItems="center" justifyContent="space-between" gap={16} pv={16}>
    <AlarmRowTitle {...title} />
    <Toggle
      value={isEnabled}
      disabled={disabled}
      accessibilityLabel={title.name}
      onColor="brandStroke"
      thumbColor="whiteAllMode"
      onPress={() => onPressAlarm(type)}
    />
  </HStack>
);
