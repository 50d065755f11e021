/*
 * Shows the invitation banner at a size that suits the window. Below the tablet width it spans the
 * window and keeps its proportions; from that width on it stays at its base size, centred in a
 * coloured box.
 */
import { StyleSheet, View } from "react-native";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { STORY_INFO_TABLET_MIN_WIDTH } from "@/components/common/layouts/measures";
import { REFERRAL_IMAGE_URL } from "../REFERRAL_IMAGE_URL";

/**
 * WIDTH and HEIGHT also set the aspect ratio used for scaling.
 */
const WIDTH = 375;
const HEIGHT = 160;
const LABEL = "친구랑 같이 오면 둘 다 페빗!";

const styles = StyleSheet.create({
  box: {
    height: HEIGHT,
    marginHorizontal: 16,
    borderRadius: 12,
    backgroundColor: "#EC394E",
    alignItems: "center",
    overflow: "hidden",
  },
});

export function InviteBanner() {
  const { width } = useWindowFrame();
  if (width < STORY_INFO_TABLET_MIN_WIDTH) {
    // A window 390 wide gives 390 * 160 / 375 = 166.4 high.
    const height = (width * HEIGHT) / WIDTH;
    return <Image uri={REFERRAL_IMAGE_URL.BANNER} width={width} height={height} accessibilityLabel={LABEL} />;
  }
  return (
    <View style={styles.box}>
      <Image uri={REFERRAL_IMAGE_URL.BANNER} width={WIDTH} height={HEIGHT} accessibilityLabel={LABEL} />
    </View>
  );
}
