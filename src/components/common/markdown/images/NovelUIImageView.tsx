import { FullWidthImage } from "./FullWidthImage";
import type { MarkdownImageProps } from "./MarkdownImageProps";
import { useOpenMarkdownImage } from "./useOpenMarkdownImage";

export function NovelUIImageView(props: MarkdownImageProps) {
  const open = useOpenMarkdownImage(props.uri);
  return <FullWidthImage {...props} onPress={open} />;
}
