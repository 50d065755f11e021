/*
 * Shows image components with a portrait picture, with a square one and with none. The first
 * example starts empty and gains one picture per button press; pressing a picture opens the viewer
 * screen with the same address. The second lays out fixed-size thumbnails, round images and a
 * loading skeleton, which depend on no state here.
 */
import { useState } from "react";
import { View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { CommonImage } from "@/components/common/images/CommonImage";
import { Image } from "@/components/common/images/Image";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { SkeletonWrapper } from "@/components/common/images/SkeletonWrapper";
import { ENV } from "@/platform/env";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { Example } from "../Example";

/**
 * Joins the configured image base, a story id and a shape into one address, so "winter-duke" with
 * "portrait" ends in /stories/winter-duke/portrait.webp.
 */
const cover = (id: string, shape: "square" | "portrait") => `${ENV.IMAGE_URL}/stories/${id}/${shape}.webp`;
const CASTLE = cover("winter-duke", "portrait");
/**
 * One entry for each case of image data: portrait, profile and neither. The React keys are made
 * from the property names, giving "portraitImage", "profileImage" and, for the empty object,
 * "none"; a second entry with the same properties would repeat a key.
 */
const COVERS = [
  { portraitImage: { w600: CASTLE } },
  { profileImage: { w600: cover("moon-embroidery", "square") } },
  {},
];

export function Pictures() {
  const { colors } = useColors();
  const { navigate } = useRootNavigation();
  // Starts at 0, so no picture is mounted until the first press. The pictures are keyed by
  // position, so raising the count keeps the existing ones and mounts one more.
  const [count, setCount] = useState(0);
  return (
    <>
      <Example title="CommonImage" column>
        <Button label="그림 하나 더" size="default" variant="outline" onPress={() => setCount(count + 1)} />
        {Array.from({ length: count }, (_, index) => (
          <CommonImage
            key={`picture-${index + 1}`}
            uri={CASTLE}
            width={160}
            borderRadius={12}
            borderWidth={1}
            accessibilityLabel={`성 ${index + 1}`}
            onPress={() => navigate("ImageViewerScreen", { imageUrl: CASTLE })}
          />
        ))}
      </Example>
      <Example title="PortraitThumbnail, Image, SkeletonWrapper">
        {COVERS.map((images) => (
          <View
            key={Object.keys(images).join() || "none"}
            style={{
              width: 96,
              height: 128,
              borderRadius: 12,
              borderWidth: 1,
              borderColor: colors.border,
              overflow: "hidden",
            }}
          >
            <PortraitThumbnail {...images} width={96} height={128} />
          </View>
        ))}
        <Image uri={CASTLE} width={48} height={48} borderRadius={24} borderWidth={1} />
        <Image width={48} height={48} borderRadius={24} borderWidth={1} />
        <SkeletonWrapper isLoading layout={[{ width: 96, height: 48, borderRadius: 12 }]} />
      </Example>
    </>
  );
}
