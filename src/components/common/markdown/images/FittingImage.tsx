import { View } from "react-native";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useMeasuredWidth } from "@/components/common/markdown/useMeasuredWidth";
import { Device } from "@/platform/Device";
import type { MarkdownImageProps } from "./MarkdownImageProps";

const TABLET_WIDTH = 375;

type Props = MarkdownImageProps & {
  /** On a phone; less where there is less room, as in a list or a quotation. */
  width: number;
  borderRadius?: number;
  noAnimation?: boolean;
  onPress?: () => void;
};

/** A picture in a text. */
export function FittingImage({ alt, width, ...props }: Props) {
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
