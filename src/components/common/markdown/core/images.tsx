/*
 * Draws the pictures of a markdown text. An SVG is fetched as text through the query cache, and
 * the size parsed from it limits its box. For other pictures CachedImage does the loading, and its
 * load event gives the proportions. Both components show a spinner while they wait.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { ActivityIndicator, type ImageStyle, type StyleProp, View } from "react-native";
import { parse, SvgXml } from "react-native-svg";
import { getAspectRatio } from "@/components/common/images/ExternalImageAspectRatioCache";
import { CachedImage } from "@/platform/CachedImage";
import type { MarkdownStyle } from "./getStyles";

function getSvgDimensions(svg: string) {
  const { width, height, viewBox } = parse(svg)?.props ?? {};
  // "24px" becomes 24 and a missing value 0. "auto" becomes NaN, which MDSvg treats like 0, as
  // both are falsy.
  const toNumber = (value: unknown) => Number.parseInt(String(value ?? "0"), 10);
  return { width: toNumber(width), height: toNumber(height), viewBox: String(viewBox ?? "") };
}

async function fetchSvg(uri: string) {
  const response = await fetch(uri);
  // fetch also resolves for a 404, so without this error the body of a failed answer would be
  // cached as a picture.
  if (response.status !== 200) throw new Error("Status is not 200");
  const svg = await response.text();
  return { svg, ...getSvgDimensions(svg) };
}

/** Has its own size, limited by the container's width. */
export function MDSvg({ uri, alt = "image" }: { uri: string; alt?: string }) {
  // Keeps the first width above 0. The box may then shrink to the picture, say from 300 to 120,
  // and a later layout would report 120 as the container's width.
  const [placeWidth, setPlaceWidth] = useState(0);
  const { data, isPending } = useQuery({ queryKey: ["@markdown/svg", uri], queryFn: () => fetchSvg(uri) });
  const { width = 0, height = 0 } = data ?? {};
  return (
    <View
      onLayout={({ nativeEvent }) => setPlaceWidth((known) => known || nativeEvent.layout.width)}
      style={{
        width: placeWidth && width ? Math.min(placeWidth, width) : "100%",
        aspectRatio: width && height ? width / height : undefined,
      }}
    >
      {isPending && <ActivityIndicator size="small" />}
      {data && (
        <SvgXml
          xml={data.svg}
          width="100%"
          height="100%"
          viewBox={data.viewBox || undefined}
          role="img"
          aria-label={alt}
        />
      )}
    </View>
  );
}

type Props = { uri: string; alt?: string; label?: string; style?: MarkdownStyle };

/** As wide as its container. */
export function MDImage({ uri, alt = "Image", label, style }: Props) {
  // Stored with its address, so a new uri counts as loading at once and drops the old ratio. A
  // failure is stored without a ratio, which ends the spinner too.
  const [loaded, setLoaded] = useState<{ uri: string; aspectRatio?: number }>();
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
