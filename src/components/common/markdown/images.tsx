import { useLayoutEffect, useRef, useState } from "react";
import { type LayoutChangeEvent, View } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { CommonImage, type CommonImageProps } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { Device } from "@/platform/Device";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

export type MarkdownImageProps = Pick<CommonImageProps, "uri"> &
  Partial<Pick<CommonImageProps, "metadata">> & { alt?: string };

/** The width of a view, known before it is first shown. */
export function useMeasuredWidth() {
  const ref = useRef<View>(null);
  const [width, setWidth] = useState<number>();
  useLayoutEffect(() => {
    // Phones and browsers give an element the same field; the types know of the browser's only.
    const element = ref.current as unknown as HTMLElement | null;
    if (element?.offsetWidth) setWidth(element.offsetWidth);
  }, []);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return { ref, width, onLayout };
}

const TABLET_WIDTH = 375;

type FittingImageProps = MarkdownImageProps & {
  /** On a phone; less where there is less room, as in a list or a quotation. */
  width: number;
  borderRadius?: number;
  noAnimation?: boolean;
  onPress?: () => void;
};

/** A picture in a text. */
export function FittingImage({ alt, width, ...props }: FittingImageProps) {
  const { ref, width: room = width, onLayout } = useMeasuredWidth();
  return (
    <View ref={ref} onLayout={onLayout}>
      <CommonImage
        {...props}
        accessibilityLabel={alt}
        width={Math.min(room, Device.select({ mobile: width, tablet: TABLET_WIDTH }))}
      />
    </View>
  );
}

/** The press on a picture in a text: it opens in the viewer. */
export function useOpenMarkdownImage(imageUrl: string, screen?: { screen_name: string }) {
  const navigation = useRootNavigation();
  return () => {
    Analytics.logEvent("click_character_markdown_image", {
      feature_name: "",
      service_detail: "chat",
      ...screen,
    });
    navigation.navigate("ImageViewerScreen", { imageUrl });
  };
}

type MarkdownImageViewProps = MarkdownImageProps & { containerPadding?: number };

/** A rounded picture, set in from the sides. */
export function MarkdownImageView({ containerPadding = 72, ...props }: MarkdownImageViewProps) {
  const { width } = useWindowFrame();
  const open = useOpenMarkdownImage(props.uri, { screen_name: "ChatScreen" });
  return <FittingImage {...props} width={width - containerPadding} borderRadius={12} onPress={open} />;
}

/** A picture from edge to edge. */
export function NovelUIImageView(props: MarkdownImageProps) {
  const { width } = useWindowFrame();
  const open = useOpenMarkdownImage(props.uri);
  return <FittingImage {...props} width={width} onPress={open} />;
}

const SIDES = 40;

export function PrologueImage(props: MarkdownImageProps) {
  const { width } = useWindowFrame();
  return (
    <VStack pb={12} ph={16}>
      <FittingImage {...props} width={width - SIDES} noAnimation />
    </VStack>
  );
}

/** A picture from edge to edge. */
export function StoryChatImageView(props: MarkdownImageProps) {
  const { width } = useWindowFrame();
  const open = useOpenMarkdownImage(props.uri, { screen_name: "ChatScreen" });
  return <FittingImage {...props} width={width} onPress={open} />;
}
