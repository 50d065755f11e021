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

const DARK = "#141413";
const COLORS = [getColorWithOpacity(DARK, 0), getColorWithOpacity(DARK, 0.72)];
const STOPS = [0.024, 0.7072];
const DOWNWARDS = { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 }, size: { width: 1, height: 1 } };

const CharacterRankingDimStyles = StyleSheet.create({
  shade: { position: "absolute", right: 0, bottom: -1, left: 0, height: "50%", opacity: 0.8 },
});

/** Darkens the lower half of a cover, so that its rank can be read. */
export const CharacterRankingDim = () => (
  <View style={CharacterRankingDimStyles.shade}>
    <GradientFill colors={COLORS} locations={STOPS} {...DOWNWARDS} />
  </View>
);

const EmptyRankingSectionStyles = StyleSheet.create({
  section: { width: "100%", height: "100%", alignItems: "center", justifyContent: "center", gap: 20 },
});

export const EmptyRankingSection = () => (
  <View style={EmptyRankingSectionStyles.section}>
    <Image uri={EMPTY_CASE_IMAGE_URL.RANKING} width={80} height={80} />
    <Typo size="xl" weight="semibold" textAlign="center">
      랭킹 업데이트 중이에요
    </Typo>
  </View>
);
