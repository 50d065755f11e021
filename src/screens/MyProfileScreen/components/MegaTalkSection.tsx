import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/PebbitIcon";
import { formatNumberWithCommas } from "@/lib/formatNumber";

type Props = { quantity: number; onPressMegaTalk: () => void };

export const MegaTalkSection = ({ quantity, onPressMegaTalk }: Props) => (
  <HStack ph={16} pv={12} gap={8} minHeight={48} alignItems="center">
    <PebbitIcon width={20} height={20} aria-label="페빗" />
    <Typo weight="semibold" numberOfLines={1} style={{ flex: 1 }}>
      {`${formatNumberWithCommas(quantity)}개`}
    </Typo>
    <Button size="small" label="충전" onPress={onPressMegaTalk} />
  </HStack>
);
