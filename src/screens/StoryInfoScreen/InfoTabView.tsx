/*
 * Lays out the info tab of a story: head, description, prologue, chat profile, series, characters,
 * parties, comments and similar stories in one scroll view, with the chat start bar fixed below
 * it. The starting set and the chat profile chosen while scrolling are held here, because the bar
 * needs their ids to start a chat. Optional sections are left out when their data is missing or
 * empty. Scroll and layout events feed one impression tracker, which tells the series and similar
 * sections whether they are visible.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ChatProfileSelection } from "@/components/chat/ChatProfileSelection";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import { ContentDetailDescription } from "@/components/content/ContentDetailDescription";
import { NovelThumbnail } from "@/components/content/NovelThumbnail";
import { ContentUpdateInfoEntry, useContentUpdate } from "@/components/contentUpdate/ContentUpdateInfoEntry";
import { HorizontalListSection } from "@/components/home/sections/HorizontalListSection";
import { Divider } from "@/components/home/spacers";
import { getIsOwner } from "@/features/cards/cardEvents";
import { usePressCharacterInfo } from "@/features/cards/storyCards";
import type { ChatProfileData } from "@/features/chatProfiles/records";
import type { Story } from "@/features/content/records";
import { storyQueryKeys } from "@/features/content/storyQueries";
import { useGuestQueryTarget } from "@/features/home/targetPreference";
import { useGetPartyChatsByStoryId } from "@/features/partyChat/queries";
import { useGateAction } from "@/features/session/useGateAction";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import { useSectionImpressionTracking } from "@/services/analytics/impressions";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { AssociatedCharacters } from "./AssociatedCharacters";
import { CharacterPartyChat } from "./CharacterPartyChat";
import { CharacterCommentInfo } from "./Comments";
import { ProloguePreview, useStartingSetChoice } from "./ProloguePreview";
import { SeriesSection } from "./SeriesSection";
import { StoryChatStart } from "./StoryChatStart";
import { CharacterDetail, TabletStoryHeader } from "./StoryHead";

/**
 * Asks for at most 10 stories for the current target. While loading or after a failed first load
 * the result is an empty list, which keeps the section hidden.
 */
function useGetSimilarStoryRecommendations(storyId: string) {
  const target = useGuestQueryTarget();
  const { data } = useQuery(storyQueryKeys.getSimilarStoryRecommendations({ limit: 10, storyId, target }));
  return data?.stories ?? [];
}

/**
 * Route params and the parent's data arrive as one flat set of props; whatever is not named in the
 * parameter list is collected again as params.
 */
type Props = AppParamList["StoryInfoScreen"] & {
  character: Story;
  recentChat?: { _id: string };
  isLookingUp: boolean;
  onPressLike: () => void;
  onPressCancelLike: () => void;
  jumpTo: (key: string) => void;
};

/**
 * The raised zIndex keeps the phone head above the sections that follow it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 24, paddingBottom: 32 },
  inset: { paddingHorizontal: 20 },
  headProps: { gap: 16, zIndex: 1 },
});

/**
 * These ids link a section's measured layout with its visibility query, so both places must use
 * the same one.
 */
const SIMILAR_SECTION = "similar";
const SERIES_SECTION = "series";

/** Info tab of a story's page. */
export function InfoTabView({
  character,
  recentChat,
  isLookingUp,
  onPressLike,
  onPressCancelLike,
  jumpTo,
  ...params
}: Props) {
  const { _id: storyId, name } = character;
  const { width } = useWindowFrame();
  const navigation = useRootNavigation();
  const { isGuest } = useGateAction();
  // Undefined until a profile is chosen. Guests get no selector here, so for them no profile id is
  // passed on from this choice.
  const [chatProfile, setChatProfile] = useState<ChatProfileData>();
  // startingSet feeds both the prologue preview and the chat start bar, so the chat begins from
  // the set being shown. The remaining fields go to the preview unchanged.
  const { startingSet, hasChoice, isExpanded, ...prologue } = useStartingSetChoice(character, params);
  // Called even if the story has no updateInfo, since hooks must run on every render; only the
  // entry that uses the handler is conditional.
  const update = useContentUpdate(character, { feature_name: "character", is_owner: getIsOwner(character) });
  // refetch is handed to the party section for its refresh button. That section is mounted only
  // while there are parties, so an empty result removes the button as well.
  const { partyChats, refetch } = useGetPartyChatsByStoryId({ storyId });
  const similar = useGetSimilarStoryRecommendations(storyId);
  const { onPressCard, onPressCreator } = usePressCharacterInfo();
  // One tracker serves the whole scroll view: it needs the viewport layout, the scroll events and
  // each section's layout.
  const { isVisible, handleSectionLayout, onScroll, onViewportLayout } = useSectionImpressionTracking();

  // Takes the tag first and returns the press handler, so each tag can bind its own. The tag
  // "fantasy" is logged as it is, but searched as "#fantasy".
  const onPressTag = (tag: string) => () => {
    Analytics.logEvent("click_character_tag", {
      character_id: storyId,
      character_name: name,
      feature_name: "character",
      service_detail: "home",
      tag_name: tag,
    });
    // push opens a new search screen even if one is already in the stack.
    navigation.push("SearchScreen", { entryPoint: "hashtag", query: `#${tag}` });
  };
  // Shared by the tablet and phone heads, so both offer the same actions. The width picks one of
  // them: above MAX_MOBILE_SCREEN_WIDTH the tablet head, at or below it the thumbnail with the
  // details.
  const headProps = { character, onPressLike, onPressCancelLike, onPressCreator, onPressTag };
  // Returns props to spread on a section's wrapper. layout.y is relative to the parent, so the
  // wrapper has to be a direct child of the scroll content for it to match the scroll offset;
  // nested deeper, it would report too small a position.
  const trackLayout = (id: string) => ({
    onLayout: ({ nativeEvent: { layout } }: { nativeEvent: { layout: { y: number; height: number } } }) =>
      handleSectionLayout(id, layout.y, layout.height),
  });

  return (
    <View style={styles.fill}>
      <ScrollView
        style={styles.fill}
        contentContainerStyle={styles.content}
        scrollEventThrottle={100}
        onScroll={onScroll}
        onLayout={onViewportLayout}
      >
        {width > MAX_MOBILE_SCREEN_WIDTH ? (
          <TabletStoryHeader {...headProps} />
        ) : (
          <View style={styles.headProps}>
            <NovelThumbnail
              width={width}
              profileImage={character.profileImage}
              portraitImage={character.portraitImage}
              isTavioOriginal={character.original?.isOriginal}
              isImageOverlayEnabled
              originalBadgeClickEventParams={{
                character_id: storyId,
                is_for_funnel: false,
                service_detail: "story_detail",
              }}
              fanficSeriesSection={character.fanficSeriesSection}
            />
            <CharacterDetail {...headProps} />
          </View>
        )}
        {character.detailDescription ? (
          <View style={styles.inset}>
            <ContentDetailDescription text={character.detailDescription} genreType={character.genre?.type} />
          </View>
        ) : null}
        {character.updateInfo && (
          <View style={styles.inset}>
            <ContentUpdateInfoEntry {...character.updateInfo} onPress={update} />
          </View>
        )}
        {startingSet && (
          <ProloguePreview
            {...prologue}
            startingSet={startingSet}
            hasStartingSet={hasChoice}
            collapsed={isExpanded}
          />
        )}
        {/* Guests have no chat profiles. */}
        {!isGuest && (
          <View style={styles.inset}>
            <ChatProfileSelection
              contentCategory={CONTENT_CATEGORY.STORY}
              currentChatProfile={chatProfile}
              setCurrentChatProfile={setChatProfile}
            />
          </View>
        )}
        <View {...trackLayout(SERIES_SECTION)}>
          <SeriesSection
            series={character.series}
            storyId={storyId}
            storyName={name}
            isVisible={isVisible(SERIES_SECTION)}
          />
        </View>
        <AssociatedCharacters storyId={storyId} />
        {partyChats.length > 0 && <CharacterPartyChat partyChats={partyChats} refetchPartyChats={refetch} />}
        <CharacterCommentInfo character={character} onPressComment={() => jumpTo("comment")} />
        {similar.length > 0 && (
          <View {...trackLayout(SIMILAR_SECTION)}>
            <Divider />
            <HorizontalListSection
              inset={20}
              title="이 스토리와 비슷해요"
              setType="item_based"
              data={similar}
              isVisible={isVisible(SIMILAR_SECTION)}
              onPressCard={onPressCard}
              onPressCreator={onPressCreator}
            />
          </View>
        )}
      </ScrollView>
      <StoryChatStart
        storyId={storyId}
        isWithoutParties={character.isAdult || character.visibility === "private"}
        baseSetId={startingSet?.baseSetId}
        chatProfileId={chatProfile?._id}
        funnelId={params.funnelId}
        recentChatId={recentChat?._id}
        isLookingUp={isLookingUp}
      />
    </View>
  );
}
