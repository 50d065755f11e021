/*
 * Provides the rows of the alarm settings: one that leads to a group's detail screen and two with
 * a toggle. They share the same title block, to which they pass on whatever props they don't use
 * themselves. The toggles hold no state: a press is reported to the parent, and the switch moves
 * when isEnabled changes.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Toggle } from "@/components/common/design/Toggle";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { AlarmConsent, AlarmGroup } from "@/features/notifications/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * The common part of the row props; name also serves as the accessibility label of the button or
 * toggle.
 */
type AlarmRowTitleProps = { name: string; description?: string; icon?: ReactNode };

/**
 * Takes up the free width, which pushes the chevron or toggle to the end of the row. An empty
 * description is left out, along with its gap.
 */
const AlarmRowTitle = ({ name, description, icon }: AlarmRowTitleProps) => (
  <VStack flex={1} gap={8}>
    <HStack alignItems="center" gap={8}>
      <Typo size="base" weight="medium">
        {name}
      </Typo>
      {icon}
    </HStack>
    {description ? (
      <Typo size="sm" leading="paragraph" weight="medium" fontColor="lineGray2">
        {description}
      </Typo>
    ) : null}
  </VStack>
);

type AlarmCategoryNavigationItemProps = AlarmRowTitleProps & { type: AlarmGroup; disabled?: boolean };

/**
 * The group is passed on as the key of the detail screen, so this one row works for each group.
 */
export function AlarmCategoryNavigationItem({
  type,
  disabled = false,
  ...title
}: AlarmCategoryNavigationItemProps) {
  const navigation = useRootNavigation();
  return (
    <HStack.Pressable
      role="button"
      accessibilityLabel={title.name}
      alignItems="center"
      gap={16}
      pv={16}
      disabled={disabled}
      onPress={() => navigation.navigate("DetailAlarmSettingScreen", { key: type })}
    >
      <AlarmRowTitle {...title} />
      <ThemedIcon width={24} color="lineGray1">
        <ChevronRight />
      </ThemedIcon>
    </HStack.Pressable>
  );
}

type BasicAlarmToggleItemProps = AlarmRowTitleProps & {
  type: AlarmConsent;
  isEnabled: boolean;
  disabled?: boolean;
  /**
   * Gets the consent alone, without its state, so the parent has to work out the new value from
   * its own settings.
   */
  onPressAlarm: (type: AlarmConsent) => void;
};

/**
 * Has no horizontal padding of its own, unlike the category row, so the surrounding layout has to
 * provide it.
 */
export const BasicAlarmToggleItem = ({
  type,
  isEnabled,
  disabled,
  onPressAlarm,
  ...title
}: BasicAlarmToggleItemProps) => (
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

type CategoryAlarmToggleItemProps = AlarmRowTitleProps & {
  /**
   * A plain string here, where the basic row is limited to the known consents.
   */
  type: string;
  isEnabled: boolean;
  disabled?: boolean;
  /**
   * isOn is the state before the press, not the wanted one: pressing a toggle that is on reports
   * isOn true, and the parent has to turn it off.
   */
  onPressAlarm: (pressed: { isOn: boolean; type: string }) => void;
};

/**
 * Brings its own horizontal padding, so a parent that adds some too would indent it twice.
 */
export const CategoryAlarmToggleItem = ({
  type,
  isEnabled,
  disabled,
  onPressAlarm,
  ...title
}: CategoryAlarmToggleItemProps) => (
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
