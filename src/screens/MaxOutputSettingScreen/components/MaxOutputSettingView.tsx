import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Image } from "@/components/common/images/Image";

type Props = {
  label: string;
  iconUrl: string;
  maxOutputToken: number;
  maxAdditionalPebbits: number;
  pebbitPer100Token: number;
};

/** How long a mode's answers may grow, and what the longest one costs. */
export const MaxOutputSettingView = ({
  label,
  iconUrl,
  maxOutputToken,
  maxAdditionalPebbits,
  pebbitPer100Token,
}: Props) => (
  <HStack gap={8}>
    <VStack pt={4}>
      <Image uri={iconUrl} width={16} height={16} />
    </VStack>
    <VStack flex={1} gap={4}>
      <HStack alignItems="center" gap={4}>
        <Typo weight="semibold">{label}</Typo>
        <Typo size="sm" fontColor="lineGray2" numberOfLines={1} style={{ flex: 1 }}>
          {`(${maxOutputToken}토큰)`}
        </Typo>
        <Typo size="sm" fontColor="lineGray1">
          최대
        </Typo>
        <PebbitIcon width={14} height={14} />
        <Typo size="sm" weight="semibold">{`${maxAdditionalPebbits}개`}</Typo>
      </HStack>
      <Typo size="xs" fontColor="lineGray2">{`추가 100토큰 구간당 ${pebbitPer100Token}개`}</Typo>
    </VStack>
  </HStack>
);
