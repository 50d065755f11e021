/*
 * Fetches an SVG's source through the query cache, keyed by its address, reads the dimensions from
 * the text and draws it no wider than the measured place.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { ActivityIndicator, View } from "react-native";
import { SvgXml } from "react-native-svg";
import { getSvgDimensions } from "./getSvgDimensions";

async function fetchSvg(uri: string) {
  const answer = await fetch(uri);
  // `fetch` resolves for a 404 too, so without this check an error page would be cached and drawn
  // as the SVG.
  if (answer.status !== 200) throw new Error("Status is not 200");
  const svg = await answer.text();
  return { svg, ...getSvgDimensions(svg) };
}

/** A drawing at its own size, or as wide as its place where that is narrower. */
export function MDSvg({ uri, alt = "image" }: { uri: string; alt?: string }) {
  // Holds the first non-zero width. The view shrinks to the drawing afterwards, so a later
  // measurement would give its own width: in a place 360 wide, a drawing of 120 ends up 120 wide.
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
