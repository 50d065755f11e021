/*
 * Provides the parts of a ranking display: the number, a shade for the lower half of the cover and
 * a notice that the ranking is being updated. Number and shade are positioned absolutely within
 * their parent, and the shade has to be rendered first to lie beneath the number.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { TypoGraphy } from "@/components/common/theme/TypoGraphy";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";
import { GradientFill } from "@/platform/GradientFill";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

const styles = StyleSheet.create({
  rank: { position: "absolute", bottom: 8, left: 10, fontSize: 28, lineHeight: 28 },
});

export const CharacterRanking = ({ rank }: { rank: number }) => (
  <Typo fontFamily={TypoGraphy.PretendardSemiBold} fontColor="whiteAllMode" style={styles.rank}>
    {rank}
  </Typo>
);

const SHADE_COLOR = "#141413";
/**
 * One colour at two opacities, so the shade fades in without a change of hue. The view's own
 * opacity of 0.8 multiplies with it, giving at most 0.72 × 0.8 = 0.576.
 */
const SHADE_COLORS = [getColorWithOpacity(SHADE_COLOR, 0), getColorWithOpacity(SHADE_COLOR, 0.72)];
/**
 * Pairs with the colours by position, so both arrays need the same length.
 */
const SHADE_LOCATIONS = [0.024, 0.7072];
const DOWNWARDS = { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 }, size: { width: 1, height: 1 } };

const dimStyles = StyleSheet.create({
  shade: { position: "absolute", right: 0, bottom: -1, left: 0, height: "50%", opacity: 0.8 },
});

/** Darkens the lower half of a cover, which keeps the rank readable. */
export const CharacterRankingDim = () => (
  <View style={dimStyles.shade}>
    <GradientFill colors={SHADE_COLORS} locations={SHADE_LOCATIONS} {...DOWNWARDS} />
  </View>
);

const emptyStyles = StyleSheet.create({
  section: { width: "100%", height: "100%", alignItems: "center", justifyContent: "center", gap: 20 },
});

export const EmptyRankingSection = () => (
  <View style={emptyStyles.section}>
    <Image uri={EMPTY_CASE_IMAGE_URL.RANKING} width={80} height={80} />
    <Typo size="xl" weight="semibold" textAlign="center">
      랭킹 업데이트 중이에요
    </Typo>
  </View>
);
