/*
 * Draws one pressable badge, with its picture above its title. The component keeps no state: a
 * press hands the whole `item` back through `onPressSuccessBadge`. A missing title is drawn as an
 * empty string, while the accessibility label stays undefined.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Image } from "@/components/common/images/Image";
import { RepresentativeBadgeTitle } from "@/components/profile/RepresentativeBadgeTitle";
import type { Assignment } from "@/features/assignments/records";

type Props = { item: Assignment; onPressSuccessBadge: (badge: Assignment) => void };

export const SuccessBadgeItem = ({ item, onPressSuccessBadge }: Props) => (
  <VStack.Pressable
    role="button"
    accessibilityLabel={item.title}
    alignItems="center"
    gap={8}
    pv={16}
    ph={4}
    onPress={() => onPressSuccessBadge(item)}
  >
    <Image uri={item.badgeUrl} width={47} height={47} />
    <RepresentativeBadgeTitle title={item.title ?? ""} colors={item.badgeTitleColors} rank={item.badgeRank} />
  </VStack.Pressable>
);
