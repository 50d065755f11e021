/*
 * Shows a game's picture at a size that suits the frame, with a dark gradient over its lower half.
 */
import { StyleSheet, View } from "react-native";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import type { ARPGGameInfo } from "@/features/arpg/records/game";

const WIDE_HEIGHT = 300;
const TABLET_SQUARE_SIZE = 375;

const styles = StyleSheet.create({
  box: { alignSelf: "center" },
  shade: { position: "absolute", top: "50%", left: 0, right: 0, bottom: 0 },
});

export function GameImage({ game: { profileImage } }: { game: ARPGGameInfo }) {
  const window = useWindowFrame();
  const isTablet = window.width > MAX_MOBILE_SCREEN_WIDTH;
  // The wide picture needs both a frame above the mobile limit and a game that has one. Such a
  // frame, 1000 wide, gives 1000 by 300; without the wide picture it gives a centred 375 by 375.
  // Smaller frames get a square as wide as they are.
  const isWide = isTablet && Boolean(profileImage.wide);
  const width = isTablet && !isWide ? TABLET_SQUARE_SIZE : window.width;
  const height = isWide ? WIDE_HEIGHT : width;
  return (
    <View style={[styles.box, { width, height }]}>
      <Image uri={isWide ? profileImage.wide : profileImage.square} width={width} height={height} />
      <LinearGradient colors={["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0.9)"]} style={styles.shade} />
    </View>
  );
}
