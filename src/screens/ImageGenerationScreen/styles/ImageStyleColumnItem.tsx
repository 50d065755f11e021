import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { CircleCheckbox } from "@/components/common/visuals/CircleCheckbox";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import type { ImageStyle } from "@/features/imageGeneration/records";
import { getScaledImageUrl } from "@/services/links/getBlurImageUrl";

type Props = {
  item: ImageStyle;
  /** Its place in the column. */
  index: number;
  imageWidth: number;
  isLeftColumn: boolean;
  isSelected: boolean;
  forcePortraitRatio: boolean;
  onPress: (styleId: string) => void;
};

const STYLE_THUMBNAIL_ASPECT = { PORTRAIT: 3 / 4, TALL: 9 / 16 };
const RADIUS = 12;

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS, overflow: "hidden" },
  shade: { position: "absolute", right: 0, bottom: 0, left: 0, height: 60 },
  name: { position: "absolute", right: 0, bottom: 16, left: 0 },
  mark: { position: "absolute", top: 12, right: 12, pointerEvents: "none" },
});

/** On phones high and low cards take turns, and the columns begin with different ones. */
export function ImageStyleColumnItem({
  item,
  index,
  imageWidth,
  isLeftColumn,
  isSelected,
  forcePortraitRatio,
  onPress,
}: Props) {
  const isPortrait = forcePortraitRatio || (index % 2 === 0) === isLeftColumn;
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
