import { StyleSheet } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { TypoGraphy } from "@/components/common/theme/TypoGraphy";

const styles = StyleSheet.create({
  rank: { position: "absolute", bottom: 8, left: 10, fontSize: 28, lineHeight: 28 },
});

export const CharacterRanking = ({ rank }: { rank: number }) => (
  <Typo fontFamily={TypoGraphy.PretendardSemiBold} fontColor="whiteAllMode" style={styles.rank}>
    {rank}
  </Typo>
);
