/*
 * Renders a party's story as one scrolling card, from the thumbnail down to the starting set.
 * InvitationCard takes the story apart and gives each section only the fields it uses, and the
 * sections leave out elements whose optional data is missing. Image and thumbnail widths are
 * computed from the window frame, so the spacing constants and the paddings in the markup must
 * agree with each other.
 */
import Heart from "lucide-react-native/icons/heart";
import ImageIcon from "lucide-react-native/icons/image";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import Markdown from "@/components/common/markdown/Markdown";
import { DescriptionMarkdownRenderer } from "@/components/content/ContentDetailDescription";
import { CreatorInfo } from "@/components/content/CreatorInfo";
import { NovelThumbnail } from "@/components/content/NovelThumbnail";
import type { StartingSet, Story } from "@/features/content/records";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { formatNumberWithMillion } from "@/lib/formatNumber";

/**
 * Partial, since a story may lack these: missing labels are skipped and an undefined count is
 * taken as 0.
 */
type InvitationBadgeInfoProps = Partial<Pick<Story, "imageCount" | "genre" | "target" | "chatType">>;

/** Genre and other labels of the story. */
function InvitationBadgeInfo({ imageCount = 0, genre, target, chatType }: InvitationBadgeInfoProps) {
  // An empty array adds nothing to a flatMap result, so labels without a name drop out: a named
  // genre, no target and a named chat type give two names, in that order.
  const names = [genre, target, chatType].flatMap((label) => label?.name || []);
  // With no names and no images there is nothing to show, so the row is left out altogether.
  if (!names.length && imageCount <= 0) return null;
  return (
    <HStack flexWrap="wrap" gap={4} ph={12}>
      {imageCount > 0 && <Badge type="outline" leftIcon={ImageIcon} label={`이미지 ${imageCount}장`} />}
      {names.map((name) => (
        <Badge key={name} type="outline" label={name} />
      ))}
    </HStack>
  );
}

type InvitationStoryInfoProps = Pick<Story, "name" | "likeCount"> & Partial<Pick<Story, "creator">>;

/**
 * The name column takes the free width with flex 1, so the like count keeps its own size at the
 * right edge.
 */
const InvitationStoryInfo = ({ name, likeCount, creator }: InvitationStoryInfoProps) => (
  <HStack alignItems="flex-end" justifyContent="space-between" gap={12} ph={12}>
    <VStack flex={1} gap={8}>
      <Typo size="xl" weight="semibold" role="heading">
        {name}
      </Typo>
      {creator && (
        <CreatorInfo
          type="text"
          name={creator.nickname}
          isCertified={creator.isCertifiedCreator}
          showAddressIcon={false}
        />
      )}
    </VStack>
    <HStack alignItems="center" gap={4} ph={8} pv={4} borderRadius={100} bgColor="accent">
      <ThemedIcon width={12}>
        <Heart aria-label="좋아요" />
      </ThemedIcon>
      <Typo size="xs" weight="medium">
        {formatNumberWithMillion(likeCount)}
      </Typo>
    </HStack>
  </HStack>
);

/** The card's margins and paddings. */
const HORIZONTAL_SPACE = 48;

/**
 * A component of its own because useWindowFrame is a hook, which a renderer class method can't
 * call. In a window 375 wide, the image is 375 - 48 = 327 wide.
 */
const CardImage = ({ uri, alt }: { uri: string; alt?: string }) => (
  <CommonImage
    uri={uri}
    width={useWindowFrame().width - HORIZONTAL_SPACE}
    noAnimation
    accessibilityLabel={alt}
  />
);

/**
 * Changes only how description images are drawn, sizing them to this card; the rest is inherited.
 * With hideImage set they are dropped, and getKey supplies the key React wants for nodes in a
 * list.
 */
class PartyChatDescriptionMarkdownRenderer extends DescriptionMarkdownRenderer {
  override image(uri: string, alt?: string): ReactNode {
    return this.props.hideImage ? null : <CardImage key={this.getKey()} uri={uri} alt={alt} />;
  }
}

type InvitationStoryDescriptionProps = Partial<Pick<Story, "detailDescription" | "tags">> & {
  /**
   * Used only to build the keys of the tags.
   */
  storyId: string;
};

/**
 * The ternary on tags.length matters: with && an empty list would yield a bare 0, which React
 * Native refuses outside a text element.
 */
const InvitationStoryDescription = ({
  storyId,
  detailDescription,
  tags,
}: InvitationStoryDescriptionProps) => (
  <VStack gap={12} ph={12}>
    {detailDescription ? (
      <Markdown contents={detailDescription} MarkdownRendererClass={PartyChatDescriptionMarkdownRenderer} />
    ) : null}
    {tags?.length ? (
      <HStack flexWrap="wrap" gap={8}>
        {tags.map((tag) => (
          <Typo key={`${storyId}-${tag}`} size="sm" weight="medium" fontColor="lineGray1">
            {`#${tag}`}
          </Typo>
        ))}
      </HStack>
    ) : null}
  </VStack>
);

/** The party's starting set. */
const InvitationStartingSet = ({ startingSet }: { startingSet: Pick<StartingSet, "name"> }) => (
  <VStack gap={8} ph={12} pv={16} borderTopWidth={1} borderTopColor="border">
    <Typo size="md" weight="medium" fontColor="lineGray1">
      시작설정
    </Typo>
    <VStack alignItems="center" ph={12} pv={12} borderRadius={8} bgColor="accent">
      <Typo weight="medium" textAlign="center">
        {startingSet.name}
      </Typo>
    </VStack>
  </VStack>
);

/**
 * Part of HORIZONTAL_SPACE: 2 * 12 here plus 2 * 12 from the description's own padding gives 48,
 * so a change to either must be carried over to that constant.
 */
const MARGIN = 12;

/**
 * The card's hidden overflow clips the thumbnail to the rounded corners.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: MARGIN, paddingTop: MARGIN, paddingBottom: 36 },
  card: { borderRadius: 12, overflow: "hidden" },
});

/** The party's story. */
export function InvitationCard({ story }: Pick<PartyChatInfo, "story">) {
  // The thumbnail spans the whole card, so only the outer margins come off: 375 - 2 * 12 = 351.
  const { width } = useWindowFrame();
  const { colors } = useColors();
  return (
    <ScrollView
      style={styles.list}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      <View style={[styles.card, { backgroundColor: colors.card }]}>
        <NovelThumbnail
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          width={width - 2 * MARGIN}
          isTavioOriginal={story.original.isOriginal}
        />
        <VStack gap={16} pt={16}>
          <InvitationStoryInfo name={story.name} likeCount={story.likeCount} creator={story.creator} />
          <InvitationBadgeInfo
            imageCount={story.imageCount}
            target={story.target}
            genre={story.genre}
            chatType={story.chatType}
          />
          <InvitationStoryDescription
            storyId={story._id}
            tags={story.tags}
            detailDescription={story.detailDescription}
          />
          {story.startingSet && <InvitationStartingSet startingSet={story.startingSet} />}
        </VStack>
      </View>
    </ScrollView>
  );
}
