/*
 * Draws a centred row of community icons and supplies the press handlers behind them. One LINKS
 * table drives both the rendering and the prop type: its entries name the handler that
 * CommunitySection looks up among its props. The handlers are built once at module load by open,
 * which logs the click and then opens the matching address from COMMUNITY_LINKS. A parent gets
 * them from useCommunitySection and spreads them into CommunitySection.
 */
import Svg, { Circle, G, Path, Rect, type SvgProps } from "react-native-svg";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { openExternal } from "@/services/links/openExternal";
import { COMMUNITY_LINKS } from "@/services/links/pages";
import { MyProfileAnalytics } from "./MyProfileAnalytics";

/**
 * Children is a function so that shapes needing a solid fill can receive the same colour as the
 * group's stroke. The viewBox comes after the spread props, so a caller can resize the icon but
 * can't change its 24 by 24 coordinate space.
 */
const createIcon = (children: (color: string) => React.ReactNode) =>
  function CommunityIcon({ color = "currentColor", ...props }: SvgProps) {
    return (
      <Svg {...props} viewBox="0 0 24 24">
        <G fill="none" stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
          {children(color as string)}
        </G>
      </Svg>
    );
  };

/**
 * The group sets fill to none, so the two circles must set their own fill to appear solid.
 */
const DiscordIcon = createIcon((color) => (
  <>
    <Path d="M8.5 5.5C6.5 6 5 6.7 5 6.7 3 10 2.3 13.5 2.6 17c1.6 1.2 3.2 1.9 4.8 2.2l1.2-2.2M15.5 5.5c2 .5 3.5 1.2 3.5 1.2 2 3.3 2.7 6.8 2.4 10.3-1.6 1.2-3.2 1.9-4.8 2.2L15.4 17M8.5 5.5l.6 1.3q2.9-.5 5.8 0l.6-1.3M6.8 16.2q5.2 2.3 10.4 0" />
    <Circle cx={9} cy={12.3} r={1} fill={color} />
    <Circle cx={15} cy={12.3} r={1} fill={color} />
  </>
));

const XIcon = createIcon(() => <Path d="M4 4h3.6L20 20h-3.6ZM19 4l-6 6.8M10.6 13.4 4.8 20" />);

const YoutubeIcon = createIcon((color) => (
  <>
    <Rect x={2} y={5} width={20} height={14} rx={4.5} />
    <Path d="M10 9v6l5.2-3Z" fill={color} strokeWidth={1} />
  </>
));

const InstagramIcon = createIcon((color) => (
  <>
    <Rect x={3} y={3} width={18} height={18} rx={5.5} />
    <Circle cx={12} cy={12} r={4.2} />
    <Circle cx={17.2} cy={6.8} r={0.6} fill={color} strokeWidth={1} />
  </>
));

const TiktokIcon = createIcon(() => <Path d="M13 3v12.5a4 4 0 1 1-4-4M13 3c.4 3 2.4 4.8 5.5 5" />);

/**
 * The const assertion keeps each handler as a literal type; without it Props would widen to any
 * string key.
 */
const LINKS = [
  { label: "Discord", Icon: DiscordIcon, handler: "onPressDiscord" },
  { label: "X", Icon: XIcon, handler: "onPressX" },
  { label: "YouTube", Icon: YoutubeIcon, handler: "onPressYoutube" },
  { label: "Instagram", Icon: InstagramIcon, handler: "onPressInstagram" },
  { label: "TikTok", Icon: TiktokIcon, handler: "onPressTiktok" },
] as const;

/**
 * Derived from LINKS, so adding an entry with a new handler makes that prop required.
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

/**
 * Calling open only prepares a press handler; nothing is logged or opened until the returned
 * function runs. The promise is discarded, so the handler doesn't wait for the link to open.
 */
const open = (key: keyof typeof COMMUNITY_LINKS, sourceType: string) => () => {
  MyProfileAnalytics.logSocialCommunityClick(sourceType);
  void openExternal(COMMUNITY_LINKS[key]);
};

/**
 * The first argument picks the link and the second is the analytics value, and they can differ: X
 * is looked up as "X" but logged as "twitter".
 */
const handlers = {
  onPressDiscord: open("DISCORD", "discord"),
  onPressX: open("X", "twitter"),
  onPressYoutube: open("YOUTUBE", "youtube"),
  onPressInstagram: open("INSTAGRAM", "instagram"),
  onPressTiktok: open("TIKTOK", "tiktok"),
};

/**
 * Returns the same module-level object on each call, so the handler references stay stable between
 * renders.
 */
export const useCommunitySection = () => handlers;
