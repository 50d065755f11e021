/*
 * Draws one recently played story as a small portrait with its name on a single line below, and
 * makes the whole item a link that calls onPress.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import type { RecentStoryChat } from "@/features/home/records";

type Props = { chat: RecentStoryChat; onPress: () => void };

/**
 * These sizes go to both the frame and the thumbnail. Change them here, or picture and border
 * drift apart.
 */
const WIDTH = 60;
const HEIGHT = 90;
const RADIUS = 8;

/**
 * The border takes 1 from each side, leaving 58 by 88 inside the frame. Hidden overflow clips what
 * a 60 by 90 picture has beyond that.
 */
const styles = StyleSheet.create({
  item: { width: WIDTH, gap: 8 },
  frame: { width: WIDTH, height: HEIGHT, borderRadius: RADIUS, borderWidth: 1, overflow: "hidden" },
});

/** A story that was lately played. */
export function RecentChatCardItem({ chat: { _id, story }, onPress }: Props) {
  // The border colour depends on the theme, so it is added at render time and not in the static
  // styles.
  const { colors } = useColors();
  return (
    <Pressable role="link" pressedEffect style={styles.item} onPress={onPress}>
      <View style={[styles.frame, { borderColor: colors.border }]}>
        <PortraitThumbnail
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          width={WIDTH}
          height={HEIGHT}
          borderRadius={RADIUS}
          recyclingKey={`recent-chat-card-${_id}`}
        />
      </View>
      <Typo size="xs" weight="medium" textAlign="center" numberOfLines={1}>
        {story.name}
      </Typo>
    </Pressable>
  );
}
