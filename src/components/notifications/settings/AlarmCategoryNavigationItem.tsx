/*
 * Draws a pressable row with a title and a chevron that opens the detail screen of one alarm
 * group. The group travels as the route parameter `key`, so the target screen learns from it which
 * switches to show.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { AlarmGroup } from "@/features/notifications/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { AlarmRowTitle, type AlarmRowTitleProps } from "./AlarmRowTitle";

/**
 * The title's props are part of the row's own; the rest spread hands them on to `AlarmRowTitle`
 * unchanged.
 */
type Props = AlarmRowTitleProps & { type: AlarmGroup; disabled?: boolean };

/** Leads to the switches of one group. */
export function AlarmCategoryNavigationItem({ type, disabled = false, ...title }: Props) {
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
