import Palette from "lucide-react-native/icons/palette";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

export const ImageStyleSectionHeader = () => (
  <VStack gap={8}>
    <HStack gap={4} alignItems="center">
      <ThemedIcon color="brandStroke" width={20}>
        <Palette />
      </ThemedIcon>
      <HStack gap={2}>
        <Typo size="lg" leading="none" weight="semibold" accessibilityRole="header">
          이미지 스타일
        </Typo>
        <Typo size="lg" leading="none" weight="semibold" fontColor="brandStroke">
          *
        </Typo>
      </HStack>
    </HStack>
    <Typo size="sm" leading="none" weight="medium" fontColor="lineGray2">
      원하는 느낌의 스타일을 선택하세요
    </Typo>
  </VStack>
);
