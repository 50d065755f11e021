/*
 * Shows the story of a party as one rounded card in a scrolling list: the thumbnail on top, then
 * name and creator, badges, description and, if there is one, the starting set. The card takes its
 * width from the window frame, and its sections bring their own side padding, so the thumbnail can
 * reach the card's edges.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { NovelThumbnail } from "@/components/content/NovelThumbnail";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { InvitationBadgeInfo } from "./InvitationBadgeInfo";
import { InvitationStartingSet } from "./InvitationStartingSet";
import { InvitationStoryDescription } from "./InvitationStoryDescription";
import { InvitationStoryInfo } from "./InvitationStoryInfo";

/**
 * The pictures in the description count on this value too: PartyChatDescriptionMarkdownRenderer
 * subtracts 48, which is this margin and the description's padding of 12, on both sides. Change
 * them together.
 */
const MARGIN = 12;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: MARGIN, paddingTop: MARGIN, paddingBottom: 36 },
  card: { borderRadius: 12, overflow: "hidden" },
});

/** The story that a party plays. */
export function InvitationCard({ story }: Pick<PartyChatInfo, "story">) {
  // The thumbnail needs a width in numbers, so the list's side padding is taken off by hand: a
  // frame of 390 gives 390 - 2 * 12 = 366.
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
