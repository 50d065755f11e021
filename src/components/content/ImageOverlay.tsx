/*
 * Shows a picture enlarged on a dimmed layer above the rest of the app. The portal receives the
 * visible flag, while the content gets the remaining props and works out the largest box that fits
 * the frame. Both the backdrop and the close button call onClose; the caller owns the flag and has
 * to clear it there.
 */
import X from "lucide-react-native/icons/x";
import { Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CommonImage } from "@/components/common/images/CommonImage";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { hitSlop, layout } from "@/components/common/layouts/layout";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";

type Props = { visible: boolean; imageUri: string; isPortrait: boolean; onClose: () => void };

const MAX_HEIGHT = 690;
/**
 * Serves both as the space kept around the picture and as the height at which the close button
 * sits above it. The button is 32 high, which leaves 8 between them.
 */
const MARGIN = 40;
const CLOSE_SIZE = 32;

/**
 * The cast gets "none" past React Native's style type, which doesn't list it.
 */
const styles = StyleSheet.create({
  centre: { alignItems: "center", justifyContent: "center", outlineStyle: "none" as "solid" },
  close: { position: "absolute", top: -MARGIN, right: -8, width: CLOSE_SIZE, height: CLOSE_SIZE },
});

function OverlayContent({ imageUri, isPortrait, onClose }: Omit<Props, "visible">) {
  const { colors } = useColors();
  const { width, height } = useWindowFrame();
  const { top, bottom } = useSafeAreaInsets();
  // Takes the safe areas and a margin above and below off the frame, so the close button above the
  // picture stays on screen.
  const limit = Math.min(MAX_HEIGHT, height - top - bottom - 2 * MARGIN);
  // Height divided by width: 2:3 covers give 1.5, other pictures are shown square.
  const shape = isPortrait ? 1.5 : 1;
  // The height is the smaller of what the width and the limit allow. In a 390 by 844 frame with
  // insets of 47 and 34 the limit is 683, a portrait gets 350 * 1.5 = 525, and the box is 350 by
  // 525.
  const pictureHeight = Math.min((width - MARGIN) * shape, limit);
  const box = { width: pictureHeight / shape, height: pictureHeight };
  // The backdrop comes first so that the picture lies over it. It is hidden from screen readers,
  // which leaves them the labelled close button.
  return (
    <View
      role="dialog"
      aria-modal
      aria-label="크게 본 표지"
      tabIndex={-1}
      style={[layout.absoluteFill, styles.centre]}
    >
      <Pressable
        accessible={false}
        aria-hidden
        tabIndex={-1}
        onPress={onClose}
        style={[layout.absoluteFill, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}
      />
      <View style={box}>
        <CommonImage
          uri={imageUri}
          {...box}
          resizeMode="cover"
          noAnimation
          accessibilityLabel="크게 본 표지"
        />
        <ThemedIcon.Pressable
          color="whiteAllMode"
          width={CLOSE_SIZE}
          onPress={onClose}
          hitSlop={hitSlop.small}
          accessibilityRole="button"
          accessibilityLabel="닫기"
          style={styles.close}
        >
          <X />
        </ThemedIcon.Pressable>
      </View>
    </View>
  );
}

/** Full-screen image. */
export const ImageOverlay = ({ visible, ...props }: Props) => (
  <LayerPortal isOpen={visible} onClose={props.onClose} fades>
    <OverlayContent {...props} />
  </LayerPortal>
);
