/*
 * Centres a picture above a notice that the ranking is being updated.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

/**
 * Both sizes are percentages, so the parent has to have a height for the content to be centred
 * vertically in it.
 */
const styles = StyleSheet.create({
  section: { width: "100%", height: "100%", alignItems: "center", justifyContent: "center", gap: 20 },
});

export const EmptyRankingSection = () => (
  <View style={styles.section}>
    <Image uri={EMPTY_CASE_IMAGE_URL.RANKING} width={80} height={80} />
    <Typo size="xl" weight="semibold" textAlign="center">
      랭킹 업데이트 중이에요
    </Typo>
  </View>
);
