/*
 * Shows a finished picture at the width its variant leaves, with a badge that marks it as made by
 * AI. The height comes from the ratio in the image's metadata, so the space is right before the
 * picture has loaded. Where the variant puts controls over the picture, a gradient darkens its
 * lower part.
 */
import Sparkles from "lucide-react-native/icons/sparkles";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CommonImage } from "@/components/common/images/CommonImage";
import { getAspectRatio } from "@/components/common/images/ExternalImageAspectRatioCache";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useOpenMarkdownImage } from "@/components/common/markdown/images";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import type { SituationImage } from "@/features/chat/records";
import { LOOKS, type SituationImageVariant } from "./variants";

const LABEL = "AI로 생성된 이미지";

/**
 * Both overlays let pointer events through, so the whole picture stays pressable.
 */
const styles = StyleSheet.create({
  // White icons must be readable on any picture.
  shade: { position: "absolute", bottom: 0, left: 0, right: 0, height: "60%", pointerEvents: "none" },
  label: {
    position: "absolute",
    top: 12,
    left: 12,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    pointerEvents: "none",
  },
});

type Props = { image: SituationImage; variant: SituationImageVariant };

/** A finished picture; a press opens it in the viewer. */
export function SituationPicture({ image: { imageUrl = "", metadata }, variant }: Props) {
  const { sides, pictureRadius, isOverPicture } = LOOKS[variant];
  // The height is this width divided by the ratio, rounded: 320 at a ratio of 0.75 gives 427. An
  // unknown ratio counts as 1, which makes a square.
  const width = useWindowFrame().width - sides;
  // Called with or without a URL, as hooks must be; without one, the picture gets no `onPress`.
  const open = useOpenMarkdownImage(imageUrl);
  return (
    <View>
      <CommonImage
        uri={imageUrl}
        width={width}
        height={Math.round(width / (getAspectRatio(metadata) ?? 1))}
        resizeMode="cover"
        borderRadius={pictureRadius}
        onPress={imageUrl ? open : undefined}
        accessibilityLabel={LABEL}
      />
      {isOverPicture && (
        <LinearGradient
          colors={["#00000000", "#000000CC"]}
          style={[styles.shade, { borderRadius: pictureRadius }]}
        />
      )}
      <View aria-hidden style={styles.label}>
        <ThemedIcon color="whiteAllMode" width={16}>
          <Sparkles />
        </ThemedIcon>
        <Typo size="xs" weight="medium" fontColor="whiteAllMode">
          {LABEL}
        </Typo>
      </View>
    </View>
  );
}
