/*
 * Draws a square picture with a bar of two buttons below it. It holds no event logic: a press on
 * the picture and each button go straight to a callback of the parent, which decides what closing
 * or hiding means.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";

const styles = StyleSheet.create({
  sheet: { backgroundColor: "#000000", overflow: "hidden" },
  bar: {
    height: 52,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
  },
});

type Props = {
  name: string;
  imageUrl: string;
  onPressCancel: () => void;
  onPressConfirm: () => void;
  onPressHide: () => void;
};

/** An announced event: a picture that leads somewhere. */
export function HomeEventBottomSheet({ name, imageUrl, onPressCancel, onPressConfirm, onPressHide }: Props) {
  const frame = useWindowFrame();
  // The window's width is only a first guess for the picture. Once the sheet is laid out, its
  // measured width replaces it, and since the same value is the height, the picture stays square.
  const [width, setWidth] = useState(frame.width);
  const button = (label: string, onPress: () => void) => (
    <Pressable role="button" hitSlop={15} ph={14} onPress={onPress}>
      <Typo weight="medium" fontColor="whiteAllMode">
        {label}
      </Typo>
    </Pressable>
  );
  return (
    <View style={styles.sheet} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Pressable role="link" accessibilityLabel={name} onPress={onPressConfirm}>
        <Image uri={imageUrl} width={width} height={width} />
      </Pressable>
      <View style={styles.bar}>
        {button("다시보지 않기", onPressHide)}
        {button("닫기", onPressCancel)}
      </View>
    </View>
  );
}
