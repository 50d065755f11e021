import { Image } from "expo-image";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { OpenGraph } from "@/lib/readOpenGraph";
import { getPictureAddress } from "@/services/links/getPictureAddress";

type Props = { page: OpenGraph; onPress: () => void; fontFamily?: string };

const IMAGE_SIZE = 100;

export function LinkPreviewCard({ page: { title, description, image, url }, onPress, fontFamily }: Props) {
  const picture = image && getPictureAddress(image);
  return (
    <HStack.Pressable
      role="link"
      aria-label={title ?? url}
      onPress={onPress}
      width="100%"
      mt={12}
      borderRadius={8}
      overflow="hidden"
      bgColor="accent"
    >
      {picture && <Image source={picture} style={{ width: IMAGE_SIZE, height: IMAGE_SIZE }} />}
      <VStack flex={1} height={IMAGE_SIZE} pl={12} pt={8} pr={12} gap={8}>
        {title && (
          <Typo weight="semibold" fontFamily={fontFamily} numberOfLines={2}>
            {title}
          </Typo>
        )}
        {description && (
          <Typo size="xs" weight="semibold" fontColor="lineGray1" fontFamily={fontFamily} numberOfLines={1}>
            {description}
          </Typo>
        )}
      </VStack>
    </HStack.Pressable>
  );
}
