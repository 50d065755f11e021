import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { getColorWithOpacity } from "@/components/common/visuals/getColorWithOpacity";
import { ORIGIN_IMAGE_VIEW_HEIGHT } from "@/features/imageGeneration/constants";
import { getScaledImageUrl } from "@/services/links/getBlurImageUrl";
import { OptionSection } from "./OptionSection";

const SIDE = 106;

const styles = StyleSheet.create({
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

/** What the shown variation was made from. */
export function OriginImageSection({ url }: { url: string }) {
  const { colors } = useColors();
  return (
    <OptionSection title="원본 이미지" isRequired={false} height={ORIGIN_IMAGE_VIEW_HEIGHT}>
      <Image uri={getScaledImageUrl(url, SIDE)} width={SIDE} height={SIDE} borderRadius={12} />
      <View style={[styles.label, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}>
        <Typo size="xs" leading="none" weight="medium" fontColor="whiteAllMode">
          before
        </Typo>
      </View>
    </OptionSection>
  );
}
