/*
 * Draws one story as a cover with badges beside a column of texts. The whole card is a link named
 * after the story, and the creator's name inside it has a press handler of its own. Missing
 * creator data and counts fall back to an empty name and zero, so a sparse story still renders.
 */
import Heart from "lucide-react-native/icons/heart";
import MessageCircle from "lucide-react-native/icons/message-circle";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { ContentBadge } from "@/components/content/CoverBadges";
import { CreatorInfo } from "@/components/content/CreatorInfo";
import { Metric } from "@/components/content/Metric";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import type { Story } from "@/features/content/records";

/**
 * The index doesn't show on the card; it only makes the image's recycling key distinct, together
 * with the story's id.
 */
type Props = { story: Story; index: number; onPress: () => void; onPressCreator: () => void };

/**
 * Shared by the cover's frame, the image and the original badge, which must agree on the width.
 * With the gap of 10 and the text column of 160, a card is 110 + 10 + 160 = 280 wide.
 */
const WIDTH = 110;
/**
 * Also the height of the text column, so that its lower part ends level with the cover. With the
 * width of 110 it gives a ratio of 2 to 3.
 */
const HEIGHT = 165;

/**
 * The cover clips its content to the rounded corners. Its border of 1 leaves an inner radius of 12
 * - 1 = 11, which is the radius given to the original badge. In the text column, space-between
 * pushes the name and description up and the creator and counts down, however short the
 * description is; it is cut after four lines.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", gap: 10 },
  cover: { width: WIDTH, height: HEIGHT, borderRadius: 12, borderWidth: 1, overflow: "hidden" },
  texts: { width: 160, height: HEIGHT, justifyContent: "space-between" },
  upper: { gap: 8 },
  lower: { gap: 12 },
  metrics: { flexDirection: "row", gap: 8 },
});

/** A story in which the page's character appears. */
export function AssociatedStoryCard({ story, index, onPress, onPressCreator }: Props) {
  const { colors } = useColors();
  // Only creator is read with optional chaining; without it the name is empty and isCertified
  // stays undefined.
  const { _id, name, simpleDescription, creator } = story;
  return (
    <Pressable accessibilityRole="link" accessibilityLabel={name} onPress={onPress} style={styles.card}>
      <View style={[styles.cover, { borderColor: colors.border }]}>
        <PortraitThumbnail
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          width={WIDTH}
          height={HEIGHT}
          recyclingKey={`associated-story-${_id}-${index}`}
        />
        {story.original?.isOriginal && (
          <TavioOriginalBadge imageWidth={WIDTH} positionOffset={1} borderRadius={11} />
        )}
        <ContentBadge isAdult={story.isAdult} hasImage={story.hasImage} />
      </View>
      <View style={styles.texts}>
        <View style={styles.upper}>
          <Typo leading="none" weight="semibold">
            {name}
          </Typo>
          <Typo size="sm" leading="none" weight="medium" fontColor="lineGray2" numberOfLines={4}>
            {simpleDescription}
          </Typo>
        </View>
        <View style={styles.lower}>
          <CreatorInfo
            type="text"
            name={creator?.nickname ?? ""}
            isCertified={creator?.isCertifiedCreator}
            showAddressIcon={false}
            onPress={onPressCreator}
          />
          <View style={styles.metrics}>
            <Metric label="대화" count={story.totalMessageCount ?? 0} iconSize={16}>
              <MessageCircle />
            </Metric>
            <Metric label="좋아요" count={story.likeCount ?? 0} iconSize={16}>
              <Heart />
            </Metric>
          </View>
        </View>
      </View>
    </Pressable>
  );
}
