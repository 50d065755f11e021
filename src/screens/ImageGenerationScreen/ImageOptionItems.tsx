/*
 * Holds the building blocks of the image settings: a titled section and the items that go inside
 * it. The items keep no selection of their own. The parent passes `isSelected`, an item reports
 * its value when pressed, and the highlight moves when the parent renders again with the new
 * choice. The items have the role of radio buttons and count on a required section around them to
 * supply the group.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { CircleCheckbox } from "@/components/common/visuals/CircleMark";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";
import {
  IMAGE_COUNT_OPTION_ITEM_HEIGHT,
  type ImageRatioOption,
  ORIGIN_IMAGE_VIEW_HEIGHT,
} from "@/features/imageGeneration/constants";
import type { ImageRatio, ImageStyle } from "@/features/imageGeneration/records";
import { getScaledImageUrl } from "@/services/links/imageUrls";

type OptionSectionProps = {
  title: string;
  isRequired?: boolean;
  note?: string;
  /**
   * Without a height the section grows with its content.
   */
  height?: number;
  children: ReactNode;
};

/**
 * `isRequired` does two things: it adds the asterisk and makes the wrapper a radio group. It is on
 * by default, so a section that holds no radio items has to turn it off, as the source image does.
 */
export const OptionSection = ({ title, isRequired = true, note, height, children }: OptionSectionProps) => (
  <VStack gap={12} height={height}>
    <VStack gap={6}>
      <HStack gap={2}>
        <Typo leading="none" weight="semibold">
          {title}
        </Typo>
        {isRequired && (
          <Typo leading="none" weight="semibold" fontColor="brandStroke">
            *
          </Typo>
        )}
      </HStack>
      {note && (
        <Typo size="xs" leading="none" fontColor="lineGray2">
          {note}
        </Typo>
      )}
    </VStack>
    <View role={isRequired ? "radiogroup" : undefined} aria-label={title}>
      {children}
    </View>
  </VStack>
);

/**
 * Used for the requested picture as well as for its place on the screen, so the two stay in step.
 */
const ORIGIN_IMAGE_SIZE = 106;

/**
 * Placed against the view that `OptionSection` wraps around its children. The picture starts at
 * that view's top left corner, so the label ends up 6 inside the picture.
 */
const originImageStyles = StyleSheet.create({
  label: {
    position: "absolute",
    top: 6,
    left: 6,
    paddingVertical: 4,
    paddingHorizontal: 6,
    borderRadius: 6,
    overflow: "hidden",
  },
});

/** The source image of a variation. */
export function OriginImageSection({ url }: { url: string }) {
  const { colors } = useColors();
  return (
    <OptionSection title="원본 이미지" isRequired={false} height={ORIGIN_IMAGE_VIEW_HEIGHT}>
      <Image
        uri={getScaledImageUrl(url, ORIGIN_IMAGE_SIZE)}
        width={ORIGIN_IMAGE_SIZE}
        height={ORIGIN_IMAGE_SIZE}
        borderRadius={12}
      />
      <View style={[originImageStyles.label, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}>
        <Typo size="xs" leading="none" weight="medium" fontColor="whiteAllMode">
          before
        </Typo>
      </View>
    </OptionSection>
  );
}

type ImageCountOptionItemProps = {
  /**
   * `label` is both shown and read out, while `value` is the number reported on a press.
   */
  imageCountOption: { label: string; value: number };
  isSelected: boolean;
  onPressImageCount: (count: number) => void;
};

const countStyles = StyleSheet.create({
  box: {
    flex: 1,
    height: IMAGE_COUNT_OPTION_ITEM_HEIGHT,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
});

/**
 * Names of theme colours, not colours. Background and border are looked up in `colors`, and the
 * text colour goes to `Typo` by name. `as const` keeps the names as literal types, which both uses
 * need in order to be checked.
 */
const COUNT_COLORS = {
  on: { background: "yellowForeground", border: "yellow", text: "yellow" },
  off: { background: "accent", border: "lineGray3", text: "primary" },
} as const;

export function ImageCountOptionItem({
  imageCountOption,
  isSelected,
  onPressImageCount,
}: ImageCountOptionItemProps) {
  const { colors } = useColors();
  const { label, value } = imageCountOption;
  // One lookup switches all three colours together, so a box cannot end up with the border of one
  // state and the text of the other.
  const { background, border, text } = COUNT_COLORS[isSelected ? "on" : "off"];
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={label}
      onPress={() => onPressImageCount(value)}
      style={[countStyles.box, { backgroundColor: colors[background], borderColor: colors[border] }]}
    >
      <Typo size="sm" leading="none" weight="medium" fontColor={text}>
        {label}
      </Typo>
    </Pressable>
  );
}

type ImageRatioOptionItemProps = {
  ratioOption: ImageRatioOption;
  isSelected: boolean;
  onPressRatioItem: (ratio: ImageRatio) => void;
};

/**
 * The icon box has a fixed size, so the labels line up however wide or tall the outline above them
 * is. An outline larger than 28 by 25 would spill over, since nothing clips it.
 */
const ratioStyles = StyleSheet.create({
  box: {
    width: 60,
    height: 71,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
  },
  iconBox: { width: 28, height: 25, alignItems: "center", justifyContent: "center" },
  frame: { borderWidth: 1, borderRadius: 2 },
});

export function ImageRatioOptionItem({
  ratioOption,
  isSelected,
  onPressRatioItem,
}: ImageRatioOptionItemProps) {
  const { colors } = useColors();
  // `width` and `height` are the size of the small outline drawn in the item, not of the image to
  // be generated.
  const { label, value, width, height } = ratioOption;
  // Shared by the box and the outline inside it, so both light up together.
  const borderColor = colors[isSelected ? "yellow" : "lineGray3"];
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={label}
      onPress={() => onPressRatioItem(value)}
      style={[ratioStyles.box, { borderColor }]}
    >
      <View style={ratioStyles.iconBox}>
        <View style={[ratioStyles.frame, { width, height, borderColor }]} />
      </View>
      <Typo size="sm" leading="none" weight="medium" fontColor={isSelected ? "yellow" : "primary"}>
        {label}
      </Typo>
    </Pressable>
  );
}

type ImageStyleOptionItemProps = {
  imageStyle: ImageStyle;
  /**
   * Side of the square picture and width of the whole item. The caller works it out from the space
   * in its row, and it also sets the size of picture that is requested.
   */
  imageSize: number;
  isSelected: boolean;
  onPressImageStyle: (styleId: string) => void;
};

/**
 * The mark lies over the picture's top right corner. It ignores touches so that a press there
 * still reaches the item, and it is hidden from screen readers because `aria-checked` already
 * tells them the state.
 */
const itemStyles = StyleSheet.create({
  item: { gap: 6 },
  mark: { position: "absolute", top: 8, right: 9 },
});

export function ImageStyleOptionItem({
  imageStyle,
  imageSize,
  isSelected,
  onPressImageStyle,
}: ImageStyleOptionItemProps) {
  // The name may be longer than the picture is wide; it is cut to one line so that the items in a
  // row keep the same height.
  const { styleId, name, thumbnailImageUrl } = imageStyle;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={name}
      onPress={() => onPressImageStyle(styleId)}
      style={[itemStyles.item, { width: imageSize }]}
    >
      <Image
        uri={getScaledImageUrl(thumbnailImageUrl, imageSize)}
        width={imageSize}
        height={imageSize}
        borderRadius={12}
        borderWidth={isSelected ? 1 : 0}
        borderColor="brand"
      />
      {isSelected && (
        <View aria-hidden style={[itemStyles.mark, { pointerEvents: "none" }]}>
          <CircleCheckbox checked />
        </View>
      )}
      <Typo size="xs" leading="none" textAlign="center" numberOfLines={1}>
        {name}
      </Typo>
    </Pressable>
  );
}
