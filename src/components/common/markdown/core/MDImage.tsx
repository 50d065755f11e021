/*
 * Shows a picture with a spinner until its address has loaded or failed, and takes the aspect
 * ratio from the loaded size.
 */
import { useState } from "react";
import { ActivityIndicator, type ImageStyle, type StyleProp, View } from "react-native";
import { getAspectRatio } from "@/components/common/images/ExternalImageAspectRatioCache";
import { CachedImage } from "@/platform/CachedImage";
import type { MarkdownStyle } from "./getStyles";

type Props = { uri: string; alt?: string; label?: string; style?: MarkdownStyle };

/** A picture as wide as its place. */
export function MDImage({ uri, alt = "Image", label, style }: Props) {
  const [loaded, setLoaded] = useState<{ uri: string; aspectRatio?: number }>();
  // Comparing addresses instead of keeping a flag makes a changed `uri` count as loading at once,
  // without the previous picture's ratio. A failure also stores the `uri`, which ends the spinner.
  const isLoading = loaded?.uri !== uri;
  const aspectRatio = isLoading ? undefined : loaded.aspectRatio;
  return (
    <View style={{ width: "100%" }}>
      <CachedImage
        uri={uri}
        accessibilityLabel={label ?? alt}
        style={[{ width: "100%", aspectRatio }, style as StyleProp<ImageStyle>]}
        onLoad={(size) => setLoaded({ uri, aspectRatio: getAspectRatio(size) })}
        onError={() => setLoaded({ uri })}
      />
      {isLoading && <ActivityIndicator size="small" />}
    </View>
  );
}
