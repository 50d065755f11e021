import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { PebbitIcon } from "./PebbitIcon";

type Props = { value: number; color?: ColorToken };

/** Small, beside a button that asks nothing. */
export const PebbitPrice = ({ value, color }: Props) => (
  <HStack alignItems="center" gap={2} accessible accessibilityLabel={`페빗 ${value}개`}>
    <PebbitIcon width={14} height={14} />
    <Typo size="xs" weight="semibold" fontColor={color}>
      {value}
    </Typo>
  </HStack>
);
