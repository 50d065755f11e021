/*
 * Lays out a dialog in which a picture is dragged and zoomed behind a crop window, then confirmed
 * or cancelled. The slider sets `zoom`, which goes down to `CropPreview`; the preview sends back a
 * `CropState`, which is kept here until confirm passes it on. No pixels are cut here: `onConfirm`
 * receives the geometry alone. Closing is up to the parent, since both buttons and the close icon
 * merely call its callbacks.
 */
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { LinearSlider } from "@/components/common/design/LinearSlider";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import type { PickedImage } from "@/platform/images/pickImages";
import { CropPreview } from "./CropPreview";
import { type Aspect, type CropState, getCropWindowSize, PREVIEW } from "./cropGeometry";

export type ImageCropperViewProps = {
  /**
   * `data` goes into the preview as base64. Without it, or with a side of 0, no preview is drawn,
   * no state arrives, and confirm stays disabled.
   */
  image: Pick<PickedImage, "data" | "width" | "height">;
  aspect: Aspect;
  title: string;
  subtitle?: string;
  /**
   * Gets the state last reported, which during a drag is still the one from before it.
   */
  onConfirm: (state: CropState) => void;
  onCancel: () => void;
};

/**
 * The header's right padding of 80 keeps the title clear of the close button, which reaches 16 +
 * 36 = 52 in from the edge. `content` may shrink but not grow: a short dialog wraps its content,
 * and in a low window the middle scrolls while the buttons below stay visible.
 */
const styles = StyleSheet.create({
  backdrop: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  card: {
    width: 320,
    maxWidth: "100%",
    borderRadius: 16,
    elevation: 4,
    boxShadow: "0px 4px 6px rgba(23, 23, 23, 0.1)",
  },
  header: { paddingTop: 24, paddingBottom: 24, paddingLeft: 24, paddingRight: 80 },
  texts: { gap: 6 },
  close: {
    position: "absolute",
    top: 17,
    right: 16,
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: "center",
    justifyContent: "center",
  },
  content: { flexGrow: 0, flexShrink: 1 },
  body: { paddingHorizontal: 20, gap: 20, alignItems: "center" },
  buttons: { flexDirection: "row", paddingHorizontal: 20, paddingTop: 20, paddingBottom: 16, gap: 8 },
  slider: { width: "100%" },
  half: { flex: 1 },
});

/**
 * Height kept free in total, on top of the safe area insets.
 */
const EDGES = 32;

export function ImageCropperView({
  image: { data, width, height },
  aspect,
  title,
  subtitle,
  onConfirm,
  onCancel,
}: ImageCropperViewProps) {
  const { colors } = useColors();
  const frame = useWindowFrame();
  const { top, bottom } = useSafeAreaInsets();
  // In a frame 800 high with insets of 47 and 34, the card may reach 800 - 47 - 34 - 32 = 687
  // before its content scrolls.
  const maxHeight = frame.height - top - bottom - EDGES;
  // Starts at the slider's minimum of 1, where the picture has its unscaled display size.
  const [zoom, setZoom] = useState(1);
  // Undefined until the preview's first report, which comes from its mount effect. Confirm is
  // disabled until then, and its handler checks again because the type still allows undefined.
  const [cropState, setCropState] = useState<CropState>();
  return (
    <View style={styles.backdrop}>
      <View
        role="dialog"
        accessibilityLabel={title}
        style={[styles.card, { backgroundColor: colors.card, maxHeight }]}
      >
        <ScrollView style={styles.content} alwaysBounceVertical={false}>
          <View style={styles.header}>
            <View style={styles.texts}>
              <Typo size="base" leading="none" weight="medium">
                {title}
              </Typo>
              {subtitle ? (
                <Typo size="sm" leading="paragraph" fontColor="lineGray2">
                  {subtitle}
                </Typo>
              ) : null}
            </View>
            <Pressable
              role="button"
              accessibilityLabel="닫기"
              hitSlop={8}
              pressedEffect
              style={styles.close}
              onPress={onCancel}
            >
              <ThemedIcon icon={X} size={20} color="lineGray1" />
            </Pressable>
          </View>
          <View style={styles.body}>
            {data && width > 0 && height > 0 ? (
              <CropPreview
                base64={data}
                imageNativeWidth={width}
                imageNativeHeight={height}
                containerWidth={PREVIEW.width}
                containerHeight={PREVIEW.height}
                {...getCropWindowSize(aspect)}
                zoom={zoom}
                onCropStateChange={setCropState}
              />
            ) : null}
            <View style={styles.slider}>
              <LinearSlider accessibilityLabel="확대" min={1} max={3} value={zoom} onValueChange={setZoom} />
            </View>
          </View>
        </ScrollView>
        <View style={styles.buttons}>
          <View style={styles.half}>
            <Button label="취소" variant="secondary" width="100%" onPress={onCancel} />
          </View>
          <View style={styles.half}>
            <Button
              label="확인"
              variant="primary"
              width="100%"
              disabled={!cropState}
              onPress={() => cropState && onConfirm(cropState)}
            />
          </View>
        </View>
      </View>
    </View>
  );
}
