/*
 * Draws the balance row with its charge button. An undefined quantity is handed to LateText as
 * undefined, not as a number, so a balance that is still unknown can't be mistaken for 0, which is
 * a known value and gets its own text.
 */
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { LateText } from "@/components/common/visuals/ShimmerSkeleton";
import { formatNumberWithCommas } from "@/lib/formatNumber";

type Props = { quantity?: number; onPressMegaTalk: () => void };

export const MegaTalkSection = ({ quantity, onPressMegaTalk }: Props) => (
  <HStack ph={16} pv={12} gap={8} minHeight={48} alignItems="center">
    <PebbitIcon width={20} height={20} aria-label="페빗" />
    <LateText weight="semibold" numberOfLines={1} flex={1}>
      {quantity === undefined ? undefined : `${formatNumberWithCommas(quantity)}개`}
    </LateText>
    <Button size="small" label="충전" onPress={onPressMegaTalk} />
  </HStack>
);
