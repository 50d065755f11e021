import ChevronRight from "lucide-react-native/icons/chevron-right";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { formatReleasedAt } from "@/features/contentUpdate/formatReleasedAt";

type Props = { version: number; releasedAt: string; onPress: () => void };

/** The way from a work's page to what its newest version brings. */
export const ContentUpdateInfoEntry = ({ version, releasedAt, onPress }: Props) => (
  <VStack gap={12}>
    <Typo size="lg" weight="semibold" role="heading">
      업데이트 정보
    </Typo>
    <Pressable accessibilityRole="button" pressedEffect onPress={onPress}>
      <HStack alignItems="center" gap={12} borderWidth={1} borderColor="border" borderRadius={12} p={16}>
        <Typo weight="semibold">{`V${version}`}</Typo>
        <View width={1} height={12} bg="border" />
        <Typo size="sm" fontColor="lineGray1" style={{ flex: 1 }}>
          {formatReleasedAt(releasedAt)}
        </Typo>
        <ThemedIcon color="lineGray3" width={16}>
          <ChevronRight />
        </ThemedIcon>
      </HStack>
    </Pressable>
  </VStack>
);
