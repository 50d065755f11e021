import { useQuery } from "@tanstack/react-query";
import { ActivityIndicator, Image, ImageBackground, type ImageStyle, type StyleProp } from "react-native";
import type { MarkdownStyle } from "./getStyles";

type Props = { uri: string; alt?: string; label?: string; style?: MarkdownStyle };

async function getAspectRatio(uri: string): Promise<number | null> {
  const { width, height } = await Image.getSize(uri);
  return width > 0 && height > 0 ? width / height : null;
}

/** A bitmap as wide as its place. */
export function MDImage({ uri, alt = "Image", label, style }: Props) {
  const { data, isPending } = useQuery({
    queryKey: ["@markdown/image-ratio", uri],
    queryFn: () => getAspectRatio(uri),
  });
  return (
    <ImageBackground
      source={{ uri }}
      role="img"
      aria-label={label ?? alt}
      style={{ width: "100%", aspectRatio: data ?? undefined }}
      imageStyle={style as StyleProp<ImageStyle>}
    >
      {isPending && <ActivityIndicator size="small" />}
    </ImageBackground>
  );
}
