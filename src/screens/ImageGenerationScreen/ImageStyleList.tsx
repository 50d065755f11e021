/*
 * Lays the image styles out as a radio group of cards in two or four columns and reports a press
 * as a partial options change. The window width sets the column count, and from that follows the
 * card width passed down through the columns to each card. The selection is not stored here: the
 * active id comes in as a prop, each card is compared with it, and a press only calls back. A new
 * selection therefore shows once the owner passes the changed id.
 */
import Palette from "lucide-react-native/icons/palette";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { CircleCheckbox } from "@/components/common/visuals/CircleMark";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import type { ImageGenerationOptions, ImageStyle } from "@/features/imageGeneration/records";
import { getScaledImageUrl } from "@/services/links/imageUrls";

const ImageStyleSectionHeader = () => (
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

type ImageStyleColumnItemProps = {
  item: ImageStyle;
  /** Index in the column. */
  index: number;
  /**
   * Sets the layout width, yields the height through the aspect ratio, and is also passed on to
   * build the scaled thumbnail address.
   */
  imageWidth: number;
  isLeftColumn: boolean;
  isSelected: boolean;
  /**
   * Overrides the alternation, so index and isLeftColumn no longer affect the height.
   */
  forcePortraitRatio: boolean;
  onPress: (styleId: string) => void;
};

/**
 * Width divided by height, so dividing a width by one of these gives the height.
 */
const STYLE_THUMBNAIL_ASPECT = { PORTRAIT: 3 / 4, TALL: 9 / 16 };
/**
 * Shared by the card's clipping and the image's border, so that the border follows the clipped
 * corners.
 */
const RADIUS = 12;

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS, overflow: "hidden" },
  shade: { position: "absolute", right: 0, bottom: 0, left: 0, height: 60 },
  name: { position: "absolute", right: 0, bottom: 16, left: 0 },
  mark: { position: "absolute", top: 12, right: 12, pointerEvents: "none" },
});

/** On phones, tall and short cards alternate, starting differently in each column. */
function ImageStyleColumnItem({
  item,
  index,
  imageWidth,
  isLeftColumn,
  isSelected,
  forcePortraitRatio,
  onPress,
}: ImageStyleColumnItemProps) {
  // The left column is portrait at even indexes and the right one at odd indexes. Index 0 is thus
  // portrait on the left and tall on the right, and index 1 the other way round, which staggers
  // the cards.
  const isPortrait = forcePortraitRatio || (index % 2 === 0) === isLeftColumn;
  // With a width of 167.5 a portrait card is about 223 high and a tall one about 298.
  const height = imageWidth / STYLE_THUMBNAIL_ASPECT[isPortrait ? "PORTRAIT" : "TALL"];
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={item.name}
      onPress={() => onPress(item.styleId)}
      style={styles.card}
    >
      <Image
        uri={getScaledImageUrl(item.thumbnailImageUrl, imageWidth)}
        width={imageWidth}
        height={height}
        borderRadius={RADIUS}
        borderWidth={1}
        borderColor={isSelected ? "brand" : "border"}
      />
      <LinearGradient
        colors={["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0.5)"]}
        locations={[0, 0.89]}
        style={styles.shade}
      />
      <Typo leading="none" weight="medium" fontColor="whiteAllMode" textAlign="center" style={styles.name}>
        {item.name}
      </Typo>
      {isSelected && (
        <View aria-hidden style={styles.mark}>
          <CircleCheckbox checked size="large" />
        </View>
      )}
    </Pressable>
  );
}

type ImageStyleColumnProps = {
  items: ImageStyle[];
  imageWidth: number;
  selectedId: string;
  isLeftColumn: boolean;
  forcePortraitRatio?: boolean;
  onPress: (styleId: string) => void;
};

/**
 * The props not named here, imageWidth, isLeftColumn and onPress, pass to each card unchanged. A
 * prop added to the column type would reach the cards too unless it is taken out first.
 */
const ImageStyleColumn = ({
  items,
  selectedId,
  forcePortraitRatio = false,
  ...props
}: ImageStyleColumnProps) => (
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

type ImageStyleListProps = {
  imageStyles: ImageStyle[];
  activeStyleId: string;
  onUpdateOptions: (change: Partial<ImageGenerationOptions>) => void;
};

/**
 * The limit itself still counts as a phone: 480 gives two columns, 481 gives four.
 */
const MAX_MOBILE_SCREEN_WIDTH = 480;
const PADDING_HORIZONTAL = 16;
const GAP = 8;

/**
 * Deals the styles out in turn, so reading across the columns keeps the list's order. Five styles
 * in two columns give indexes 0, 2, 4 and 1, 3. An empty list still yields the full number of
 * columns, each without items.
 */
const getColumns = (imageStyles: ImageStyle[], count: number) =>
  Array.from({ length: count }, (_, column) => ({
    id: `column-${column}`,
    isLeftColumn: column === 0,
    items: imageStyles.filter((_style, index) => index % count === column),
  }));

export function ImageStyleList({ imageStyles, activeStyleId, onUpdateOptions }: ImageStyleListProps) {
  const { width } = useWindowFrame();
  const isWide = width > MAX_MOBILE_SCREEN_WIDTH;
  const count = isWide ? 4 : 2;
  // Takes off both side paddings and the gaps between columns, then shares out the rest. A width
  // of 375 gives (375 - 32 - 8) / 2 = 167.5, and 800 gives (800 - 32 - 24) / 4 = 186.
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
