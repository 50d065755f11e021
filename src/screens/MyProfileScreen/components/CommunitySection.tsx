/*
 * Draws a centred row of community icons, each wired to a handler prop that its LINKS entry names.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { DiscordIcon, InstagramIcon, TiktokIcon, XIcon, YoutubeIcon } from "./communityIcons";

/**
 * The order here is the order on screen. Labels serve as React keys and as the accessible names of
 * the icons, so they must be unique.
 */
const LINKS = [
  { label: "Discord", Icon: DiscordIcon, handler: "onPressDiscord" },
  { label: "X", Icon: XIcon, handler: "onPressX" },
  { label: "YouTube", Icon: YoutubeIcon, handler: "onPressYoutube" },
  { label: "Instagram", Icon: InstagramIcon, handler: "onPressInstagram" },
  { label: "TikTok", Icon: TiktokIcon, handler: "onPressTiktok" },
] as const;

/**
 * The keys come from the literal handler names in LINKS, so a misspelt or missing handler fails
 * type checking.
 */
type Props = Record<(typeof LINKS)[number]["handler"], () => void>;

export const CommunitySection = (handlers: Props) => (
  <HStack justifyContent="center" gap={20} height={52} alignItems="center">
    {LINKS.map(({ label, Icon, handler }) => (
      <ThemedIcon.Pressable
        key={label}
        accessibilityRole="link"
        accessibilityLabel={label}
        hitSlop={10}
        color="lineGray1"
        width={16}
        onPress={handlers[handler]}
      >
        <Icon />
      </ThemedIcon.Pressable>
    ))}
  </HStack>
);
