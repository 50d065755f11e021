import { VStack } from "@/components/common/design/stacks/VStack";
import type { ImageStyle } from "@/features/imageGeneration/records";
import { ImageStyleColumnItem } from "./ImageStyleColumnItem";

type Props = {
  items: ImageStyle[];
  imageWidth: number;
  selectedId: string;
  isLeftColumn: boolean;
  forcePortraitRatio?: boolean;
  onPress: (styleId: string) => void;
};

export const ImageStyleColumn = ({ items, selectedId, forcePortraitRatio = false, ...props }: Props) => (
  <VStack gap={8}>
    {items.map((item, index) => (
      <ImageStyleColumnItem
        key={item.styleId}
        item={item}
        index={index}
        isSelected={item.styleId === selectedId}
        forcePortraitRatio={forcePortraitRatio}
        {...props}
      />
    ))}
  </VStack>
);
