import { useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import Animated, { FadeIn, FadeOut, LayoutAnimationConfig } from "react-native-reanimated";
import { CachedImage } from "@/platform/CachedImage";
import { ENV } from "@/platform/env";

const COUNT = 16;
const FOLDER = `${ENV.IMAGE_URL}/tavio/graphics/login/20260610`;

const styles = StyleSheet.create({
  box: { width: 300, aspectRatio: 1.1857707509881423 },
  fill: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 },
});

/** Shows the next picture on press. */
export function Illustration() {
  const [index, setIndex] = useState(() => Math.floor(Math.random() * COUNT));
  return (
    <Pressable
      style={styles.box}
      accessibilityRole="button"
      accessibilityLabel="다른 그림 보기"
      onPress={() => setIndex((index + 1) % COUNT)}
    >
      <LayoutAnimationConfig skipEntering>
        <Animated.View key={index} style={styles.fill} entering={FadeIn} exiting={FadeOut}>
          <CachedImage uri={`${FOLDER}/login_asset_${index + 1}_app.webp`} style={styles.fill} />
        </Animated.View>
      </LayoutAnimationConfig>
    </Pressable>
  );
}
