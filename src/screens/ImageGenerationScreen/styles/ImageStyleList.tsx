import { HStack } from "@/components/common/design/stacks/HStack";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import type { ImageGenerationOptions, ImageStyle } from "@/features/imageGeneration/records";
import { ImageStyleColumn } from "./ImageStyleColumn";
import { ImageStyleSectionHeader } from "./ImageStyleSectionHeader";

type Props = {
  imageStyles: ImageStyle[];
  activeStyleId: string;
  onUpdateOptions: (change: Partial<ImageGenerationOptions>) => void;
};

const MAX_MOBILE_SCREEN_WIDTH = 480;
const PADDING_HORIZONTAL = 16;
const GAP = 8;

const getColumns = (imageStyles: ImageStyle[], count: number) =>
  Array.from({ length: count }, (_, place) => ({
    id: `column-${place}`,
    isLeftColumn: place === 0,
    items: imageStyles.filter((_style, index) => index % count === place),
  }));

export function ImageStyleList({ imageStyles, activeStyleId, onUpdateOptions }: Props) {
  const { width } = useWindowFrame();
  const isWide = width > MAX_MOBILE_SCREEN_WIDTH;
  const count = isWide ? 4 : 2;
  const imageWidth = (width - 2 * PADDING_HORIZONTAL - GAP * (count - 1)) / count;
  return (
    <>
      <ImageStyleSectionHeader />
      <HStack role="radiogroup" aria-label="이미지 스타일" gap={GAP}>
        {getColumns(imageStyles, count).map(({ id, ...column }) => (
          <ImageStyleColumn
            key={id}
            {...column}
            imageWidth={imageWidth}
            selectedId={activeStyleId}
            forcePortraitRatio={isWide}
            onPress={(imageStyleId) => onUpdateOptions({ imageStyleId })}
          />
        ))}
      </HStack>
    </>
  );
}
