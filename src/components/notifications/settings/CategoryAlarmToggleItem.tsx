/*
 * Renders one switch of an alarm category. Like the basic row it is controlled by its parent, but
 * it brings its own horizontal padding and reports the current state along with the type.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Toggle } from "@/components/common/design/Toggle";
import { AlarmRowTitle, type AlarmRowTitleProps } from "./AlarmRowTitle";

type Props = AlarmRowTitleProps & {
  type: string;
  isEnabled: boolean;
  disabled?: boolean;
  /**
   * `isOn` is the state before the press: a switch that is on reports true when it is pressed to
   * turn it off.
   */
  onPressAlarm: (pressed: { isOn: boolean; type: string }) => void;
};

export const CategoryAlarmToggleItem = ({ type, isEnabled, disabled, onPressAlarm, ...title }: Props) => (
  <HStack alignItems="center" gap={16} ph={20} pv={16}>
    <AlarmRowTitle {...title} />
    <Toggle
      value={isEnabled}
      disabled={disabled}
      accessibilityLabel={title.name}
      onColor="brandStroke"
      thumbColor="whiteAllMode"
      onPress={() => onPressAlarm({ isOn: isEnabled, type })}
    />
  </HStack>
);
