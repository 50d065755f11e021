import { VStack } from "@/components/common/design/stacks/VStack";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { Device } from "@/platform/Device";
import type { MarkdownImageProps } from "./MarkdownImageProps";

const SIDES = 40;
const TABLET_WIDTH = 375;

export function PrologueImage({ uri, alt }: MarkdownImageProps) {
  const { width } = useWindowFrame();
  return (
    <VStack pb={12} ph={16}>
      <CommonImage
        uri={uri}
        accessibilityLabel={alt}
        noAnimation
        width={Device.select({ mobile: width - SIDES, tablet: TABLET_WIDTH })}
      />
    </VStack>
  );
}
