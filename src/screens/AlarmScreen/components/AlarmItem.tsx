/*
 * Draws one alarm as a pressable row with its icon, label, time, title and body. The title is cut
 * to one line and the body to two, which keeps row heights close.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import type { Alarm } from "@/features/alarms/records";
import { getFormatUpdateAt } from "@/lib/dates/getFormatUpdateAt";

type Props = { item: Alarm; onPressItem: (item: Alarm) => void };

/**
 * One style for the label and the time, which share a line.
 */
const small = { size: "xs", leading: "none", fontColor: "lineGray2" } as const;

/**
 * Dimming marks a read alarm for sighted users, and the icon's label marks an unread one for
 * screen readers. The whole item goes to onPressItem, so the handler can use its id and link.
 */
export const AlarmItem = ({ item, onPressItem }: Props) => (
  <HStack.Pressable
    role="button"
    gap={12}
    ph={20}
    pv={14}
    opacity={item.isRead ? 0.6 : 1}
    onPress={() => onPressItem(item)}
  >
    <Image
      uri={item.iconUrl}
      width={24}
      height={24}
      borderWidth={0}
      accessibilityLabel={item.isRead ? undefined : "새 알림"}
    />
    <VStack flex={1} gap={6}>
      <HStack alignItems="center" justifyContent="space-between" gap={8}>
        <Typo {...small}>{item.label}</Typo>
        <Typo {...small}>{getFormatUpdateAt(item.createdAt)}</Typo>
      </HStack>
      <Typo size="base" weight="medium" numberOfLines={1}>
        {item.push.title}
      </Typo>
      <Typo size="sm" leading="paragraph" fontColor="lineGray1" numberOfLines={2}>
        {item.push.body}
      </Typo>
    </VStack>
  </HStack.Pressable>
);
