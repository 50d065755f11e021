/*
 * Draws a placeholder, an image of 80 by 80 above one line of text, centred in the space it is
 * given. It takes no props and keeps no state.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

/**
 * The flex of 1 makes the view fill its parent, so the parent needs a height of its own for the
 * vertical centring to show.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: "center", justifyContent: "center", gap: 4 },
});

/** Stands for the comments of a work whose maker has closed them. */
export const CommentBlockedView = () => (
  <View style={styles.fill}>
    <Image uri={EMPTY_CASE_IMAGE_URL.CLOSED_COMMENTS} width={80} height={80} />
    <Typo weight="medium" fontColor="lineGray1" textAlign="center">
      댓글 기능이 닫혀있어요
    </Typo>
  </View>
);
