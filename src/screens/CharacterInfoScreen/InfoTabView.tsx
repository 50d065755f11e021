/*
 * Builds the info tab: a scrolling column of sections about the character, with a bar below it
 * that starts or continues a chat. The character and the recent chat come from the parent, while
 * stories and similar characters are loaded here by id, and sections without data are left out.
 * The chat profile chosen in the column is kept in local state and read by the bar when a new chat
 * starts. Scroll and layout events feed a tracker that tells the story strip whether it is on
 * screen.
 */
import { useState } from "react";
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from "react-native";
import { FlatList } from "react-native-gesture-handler";
import { CharacterIntroMessages } from "@/components/character/IntroMessages";
import { ChatProfileSelection } from "@/components/chat/ChatProfileSelection";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import { CharacterImage } from "@/components/content/CharacterImage";
import { ChatStartBar } from "@/components/content/ChatStartBar";
import { ContentUpdateInfoEntry, useContentUpdate } from "@/components/contentUpdate/ContentUpdateInfoEntry";
import { usePressCharacterInfo } from "@/features/cards/characterCards";
import { useCharacterChatNavigation } from "@/features/characterChat/access";
import type { ChatProfileData } from "@/features/chatProfiles/records";
import {
  useGetAssociatedStories,
  useGetSimilarCharacterRecommendations,
} from "@/features/content/characterQueries";
import type { Character } from "@/features/content/records";
import { useGateAction } from "@/features/session/useGateAction";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import { useSectionImpressionTracking } from "@/services/analytics/impressions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { AssociatedStories } from "./AssociatedStories";
import { CharacterDetail } from "./CharacterHead";
import { CharacterCommentPreview } from "./Comments";

/**
 * The item's width equals the image's size, so longer names are cut to one line under it. Half of
 * the size as radius, 38, makes the square image a circle.
 */
const IMAGE_SIZE = 76;

const likeCharactersStyles = StyleSheet.create({
  column: { gap: 16 },
  title: { paddingHorizontal: 20 },
  strip: { gap: 8, paddingHorizontal: 20 },
  item: { width: IMAGE_SIZE, alignItems: "center", gap: 8 },
});

/** Similar characters. */
const LikeCharacters = ({ data }: { data: Pick<Character, "_id" | "name" | "profileImage">[] }) => (
  <View style={likeCharactersStyles.column}>
    <Typo size="lg" weight="semibold" role="heading" style={likeCharactersStyles.title}>
      이 캐릭터와 비슷해요
    </Typo>
    <FlatList
      horizontal
      data={data}
      keyExtractor={({ _id }) => _id}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={likeCharactersStyles.strip}
      renderItem={({ item }) => (
        <View style={likeCharactersStyles.item}>
          <Image
            uri={item.profileImage?.w200}
            width={IMAGE_SIZE}
            height={IMAGE_SIZE}
            borderRadius={IMAGE_SIZE / 2}
          />
          <Typo size="xs" weight="medium" fontColor="lineGray1" numberOfLines={1}>
            {item.name}
          </Typo>
        </View>
      )}
    />
  </View>
);

/**
 * The page spreads its route parameters and the actions of its hook into these props, so names
 * here have to match the names used there.
 */
type Props = {
  character: Character;
  /**
   * Undefined when no chat is known, which also holds while `isLookingUp` is true. The bar gets
   * both values, so it can tell the two cases apart.
   */
  recentChat?: { _id: string };
  isLookingUp: boolean;
  funnelId?: string;
  filterName?: string;
  screenName: string;
  onPressLike: () => void;
  jumpTo: (key: string) => void;
};

/**
 * Applies when the window is wider than a mobile screen: the cover then keeps this size. On
 * narrower windows the cover is as wide as the window.
 */
const MAX_COVER_WIDTH = 375;
/**
 * The same key has to be used for reporting the section's layout and for asking whether it is
 * visible; otherwise the answer wouldn't belong to this section.
 */
const STORIES_SECTION = "stories";

/**
 * `head` is raised above the later sections, because an opened badge inside it can reach over
 * them. The raised views within the head rank just among their own siblings, so they can't do this
 * alone.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 32, paddingBottom: 32 },
  head: { gap: 24, zIndex: 1 },
  inset: { paddingHorizontal: 20 },
});

/** Info tab of a character's page. */
export function InfoTabView({
  character,
  recentChat,
  isLookingUp,
  funnelId,
  filterName,
  screenName,
  onPressLike,
  jumpTo,
}: Props) {
  const { _id: characterId, name, profileImage, initialMessages, representativeComment } = character;
  const { width } = useWindowFrame();
  const navigation = useRootNavigation();
  const { isGuest } = useGateAction();
  const openChat = useCharacterChatNavigation();
  // Undefined until a profile is set through the selection. Starting a chat before that passes no
  // profile id, and guests, who don't get the selection, start the same way.
  const [chatProfile, setChatProfile] = useState<ChatProfileData>();
  const showUpdate = useContentUpdate(character, {
    feature_name: "single_character",
    is_owner: character.isMyContent,
  });
  // Both results are used through `length` without a check, so these hooks have to return a list,
  // even an empty one, while loading.
  const stories = useGetAssociatedStories(characterId);
  const similar = useGetSimilarCharacterRecommendations(characterId);
  const { onPressCreator } = usePressCharacterInfo({ filterName });
  // The parts work together: the viewport's layout and the scroll offset tell what is on screen,
  // and the section's layout tells where the strip lies. If one of them isn't connected,
  // `isVisible` lacks what it needs to judge.
  const { isVisible, handleSectionLayout, onScroll, onViewportLayout } = useSectionImpressionTracking();

  // Returns a handler for the given tag, so it can be called while rendering without logging or
  // navigating.
  const onPressTag = (tag: string) => () => {
    Analytics.logEvent("click_single_character_tag", {
      character_id: characterId,
      character_name: name,
      feature_name: "character",
      screen_name: screenName,
      service_detail: "home",
      tag_name: tag,
    });
    // The search gets the tag with a leading hash sign: "school" becomes "#school". The screen is
    // pushed, so going back returns to this page.
    navigation.push("SearchScreen", { entryPoint: "hashtag", query: `#${tag}` });
  };

  // The bar is a sibling of the scroll view, so it stays in place while the sections move. The
  // wrapper around the stories must remain a direct child of the scroll content: `layout.y` is
  // measured from the parent, and with another view between them it would no longer be an offset
  // within the scrolled column. Starting a chat sends the chosen profile and no chat id;
  // continuing sends the chat id and no profile.
  return (
    <View style={styles.fill}>
      <ScrollView
        style={styles.fill}
        contentContainerStyle={styles.content}
        scrollEventThrottle={100}
        onScroll={onScroll}
        onLayout={onViewportLayout}
      >
        <View style={styles.head}>
          <CharacterImage
            uri={profileImage?.w600}
            imageLength={width > MAX_MOBILE_SCREEN_WIDTH ? MAX_COVER_WIDTH : width}
            isLiked={character.isLiked}
            likeCount={character.likeCount}
            characterId={characterId}
            onPressLike={onPressLike}
          />
          <CharacterDetail character={character} onPressCreator={onPressCreator} onPressTag={onPressTag} />
        </View>
        {character.updateInfo && (
          <View style={styles.inset}>
            <ContentUpdateInfoEntry {...character.updateInfo} onPress={showUpdate} />
          </View>
        )}
        {initialMessages?.length ? (
          <CharacterIntroMessages
            messages={initialMessages}
            characterImage={profileImage?.gif ?? profileImage?.w200}
            characterName={name}
          />
        ) : null}
        {/* Guests have no chat profiles. */}
        {!isGuest && (
          <View style={styles.inset}>
            <ChatProfileSelection
              contentCategory={CONTENT_CATEGORY.CHARACTER}
              currentChatProfile={chatProfile}
              setCurrentChatProfile={setChatProfile}
            />
          </View>
        )}
        {stories.length > 0 && (
          <View
            onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) =>
              handleSectionLayout(STORIES_SECTION, layout.y, layout.height)
            }
          >
            <AssociatedStories data={stories} isVisible={isVisible(STORIES_SECTION)} />
          </View>
        )}
        {representativeComment && (
          <View style={styles.inset}>
            <CharacterCommentPreview
              comment={representativeComment}
              commentCount={character.commentCount}
              onPress={() => jumpTo("comment")}
            />
          </View>
        )}
        {similar.length > 0 && <LikeCharacters data={similar} />}
      </ScrollView>
      <ChatStartBar
        hasRecentChat={recentChat !== undefined}
        isLookingUp={isLookingUp}
        onStart={() => openChat({ characterId, chatProfileId: chatProfile?._id, funnelId })}
        onContinue={() => openChat({ characterId, chatId: recentChat?._id, funnelId })}
      />
    </View>
  );
}
