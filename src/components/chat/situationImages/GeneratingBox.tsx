import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { CachedImage } from "@/platform/CachedImage";
import { IMAGE_GENERATING_URL } from "@/services/links/images";
import { LOOKS, type SituationImageVariant } from "./variants";

const styles = StyleSheet.create({
  box: { paddingTop: 16, paddingHorizontal: 16 },
  place: { aspectRatio: 16 / 9, alignItems: "center", justifyContent: "center" },
  sign: { width: 40, height: 40 },
});

/** Stands in a picture's place while it is being drawn. */
export function GeneratingBox({ variant }: { variant: SituationImageVariant }) {
  const { colors, isDark } = useColors();
  const { generating, textSize } = LOOKS[variant];
  return (
    <View aria-live="polite" style={[styles.box, generating, { backgroundColor: colors.accent }]}>
      <Typo size={textSize} leading="paragraph">
        AI가 이미지를 생성하는 중이에요. 15초 가량 소요돼요.
      </Typo>
      <View style={styles.place}>
        <CachedImage uri={IMAGE_GENERATING_URL[isDark ? "dark" : "light"]} style={styles.sign} />
      </View>
    </View>
  );
}
