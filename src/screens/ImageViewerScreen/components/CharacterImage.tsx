import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { CachedImage } from "@/platform/CachedImage";
import { useWheel } from "@/platform/useWheel";
import { useZoom } from "./zoom/useZoom";

const styles = StyleSheet.create({
  fill: { flex: 1 },
  image: { position: "absolute", top: 0, left: 0, width: "100%", height: "100%" },
});

/** A picture to look at closely. */
export function CharacterImage({ url }: { url: string }) {
  const frame = useRef<View>(null);
  const { gesture, turnWheel, style } = useZoom();
  useWheel(frame, turnWheel);
  if (!url) return null;
  return (
    <GestureDetector gesture={gesture}>
      <View ref={frame} style={styles.fill} collapsable={false}>
        <Animated.View style={[styles.fill, style]}>
          <CachedImage uri={url} resizeMode="contain" accessibilityLabel="이미지" style={styles.image} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}
