/*
 * Draws the images of markdown texts and opens them in the viewer. The exported views each derive
 * a maximum width from the window and hand it to `FittingImage`, which narrows it to the room it
 * measures around itself. Those that can be pressed get their handler from `useOpenMarkdownImage`,
 * which logs the press and then navigates.
 */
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

/** Measures a view before it is first painted. */
export function useMeasuredWidth() {
  const ref = useRef<View>(null);
  // Undefined until something has been measured, so that callers can supply their own default.
  const [width, setWidth] = useState<number>();
  useLayoutEffect(() => {
    // `getBoundingClientRect` exists on native views, too, but isn't typed there.
    const element = ref.current as unknown as HTMLElement | null;
    // A missing or zero width is skipped; `onLayout` then delivers the first value.
    if (element?.offsetWidth) setWidth(element.offsetWidth);
  }, []);
  // Also follows later changes of the layout, which the effect, run once, doesn't see.
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return { ref, width, onLayout };
}

const TABLET_WIDTH = 375;

type FittingImageProps = MarkdownImageProps & {
  /** Maximum width. */
  width: number;
  borderRadius?: number;
  noAnimation?: boolean;
  onPress?: () => void;
};

/** An image within text. */
export function FittingImage({ alt, width, ...props }: FittingImageProps) {
  // The maximum stands in until the measurement arrives. On a phone, a maximum of 390 in a list
  // with room for 340 gives 340; on a tablet with room for 700, the limit of 375 applies.
  const { ref, width: measuredWidth = width, onLayout } = useMeasuredWidth();
  return (
    <View ref={ref} onLayout={onLayout}>
      <CommonImage
        {...props}
        accessibilityLabel={alt}
        width={Math.min(measuredWidth, Device.select({ mobile: width, tablet: TABLET_WIDTH }))}
      />
    </View>
  );
}

/** Opens an image in the viewer. */
export function useOpenMarkdownImage(imageUrl: string, screen?: { screen_name: string }) {
  // Needs the hook during rendering, so the press handler is returned as a closure.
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

/** A rounded image with horizontal margins. */
export function MarkdownImageView({ containerPadding = 72, ...props }: MarkdownImageViewProps) {
  // The default padding leaves 318 of a window 390 wide.
  const { width } = useWindowFrame();
  const open = useOpenMarkdownImage(props.uri, { screen_name: "ChatScreen" });
  return <FittingImage {...props} width={width - containerPadding} borderRadius={12} onPress={open} />;
}

export function NovelUIImageView(props: MarkdownImageProps) {
  const { width } = useWindowFrame();
  // Passes no screen, so the logged event has no `screen_name`.
  const open = useOpenMarkdownImage(props.uri);
  return <FittingImage {...props} width={width} onPress={open} />;
}

/**
 * Taken off the window's width: 390 leaves 350.
 */
const SIDES = 40;

export function PrologueImage(props: MarkdownImageProps) {
  const { width } = useWindowFrame();
  // Has no `onPress`, so this image doesn't open the viewer.
  return (
    <VStack pb={12} ph={16}>
      <FittingImage {...props} width={width - SIDES} noAnimation />
    </VStack>
  );
}

export function StoryChatImageView(props: MarkdownImageProps) {
  const { width } = useWindowFrame();
  const open = useOpenMarkdownImage(props.uri, { screen_name: "ChatScreen" });
  return <FittingImage {...props} width={width} onPress={open} />;
}
