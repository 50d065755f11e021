/*
 * Fills the place of a picture with a notice and a small animation sign while the picture is being
 * made. The variant supplies the spacing and text size, the window its width, and the colour
 * scheme picks the sign.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { CachedImage } from "@/platform/CachedImage";
import { IMAGE_GENERATING_URL } from "@/services/links/images";
import { LOOKS, type SituationImageVariant } from "./variants";

const TEXT_HEIGHT = 50;

const styles = StyleSheet.create({
  box: { paddingTop: 16, paddingHorizontal: 16 },
  place: { flex: 1, alignItems: "center", justifyContent: "center" },
  sign: { width: 40, height: 40 },
});

/** Stands in a picture's place while it is being drawn. */
export function GeneratingBox({ variant }: { variant: SituationImageVariant }) {
  const { colors, isDark } = useColors();
  const { width } = useWindowFrame();
  const { generating, sides, textSize } = LOOKS[variant];
  // Reserves height in proportion to the picture's width, plus room for the text. With a window of
  // 400 and sides of 80, that is 320 * 0.5625 + 50 = 230.
  const minHeight = (width - sides) * 0.5625 + TEXT_HEIGHT;
  return (
    <View aria-live="polite" style={[styles.box, generating, { backgroundColor: colors.accent, minHeight }]}>
      <Typo size={textSize} leading="paragraph">
        AI가 이미지를 생성하는 중이에요. 15초 가량 소요돼요.
      </Typo>
      <View style={styles.place}>
        <CachedImage uri={IMAGE_GENERATING_URL[isDark ? "dark" : "light"]} style={styles.sign} />
      </View>
    </View>
  );
}
