/*
 * Catalogue entries for the novel thumbnail, each shown in the light and the dark theme at once.
 * The decorator wraps every story of this catalogue page, so an entry only has to give its props.
 */
import type { ComponentType } from "react";
import { View } from "react-native";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ForcedTheme } from "@/components/common/theme/withForcedTheme";
import { ENV } from "@/platform/env";
import { NovelThumbnail } from "./NovelThumbnail";

/**
 * The size is a suffix of the file name: "_w200" ends in "portrait_w200.webp", and an empty one
 * names the original.
 */
const at = (size: string) => `${ENV.IMAGE_URL}/stories/winter-duke/portrait${size}.webp`;
const IMAGE = { origin: at(""), w200: at("_w200"), w600: at("_w600") };

/**
 * A separate component so that its colours hook runs beneath ForcedTheme and not outside it.
 */
function ThemeBackground({ Story }: { Story: ComponentType }) {
  const { colors } = useColors();
  return (
    <View style={{ padding: 16, backgroundColor: colors.card }}>
      <Story />
    </View>
  );
}

/**
 * The height of 232 is the 200 of the square thumbnails plus the padding of 16 above and below.
 * Stories with another width need another height here.
 */
const DualThemeDecorator = (Story: ComponentType) => (
  <View style={{ gap: 16 }}>
    {(["light", "dark"] as const).map((theme) => (
      <View key={theme} style={{ height: 232 }}>
        <ForcedTheme theme={theme}>
          <ThemeBackground Story={Story} />
        </ForcedTheme>
      </View>
    ))}
  </View>
);

export default {
  title: "Common/NovelThumbnail",
  component: NovelThumbnail,
  decorators: [DualThemeDecorator],
} satisfies Meta<typeof NovelThumbnail>;

type Story = StoryObj<typeof NovelThumbnail>;

export const WithoutPortraitImage: Story = {
  name: "portraitImage 없음 (blur + 1:1 중앙)",
  args: { isTavioOriginal: false, profileImage: IMAGE, width: 200 },
};
/**
 * Both props hold the same image, so what differs from the story above comes from portraitImage
 * being set, not from the picture.
 */
export const WithPortraitImage: Story = {
  name: "portraitImage 있음 (2:3)",
  args: { isTavioOriginal: false, portraitImage: IMAGE, profileImage: IMAGE, width: 200 },
};
export const WithTavioOriginalBadge: Story = {
  name: "TavioOriginal 배지",
  args: { isTavioOriginal: true, profileImage: IMAGE, width: 200 },
};
