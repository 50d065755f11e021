/*
 * Lists the unpublished stories and characters of the signed-in user, and lets them reopen or
 * delete a draft. Two queries feed one list whose entries carry a type tag, and that tag decides
 * which ids go to the builder and to the delete call. A deletion invalidates both queries, which
 * brings the rows up to date. The list also tells its parent whether there are rows, so that the
 * parent can show or hide its floating create button.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import dayjs from "dayjs";
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { ContentDeletionSheet } from "@/components/myContent/ContentDeletionSheet";
import { WorkRow } from "@/components/myContent/WorkRow";
import { deleteMyTempCharacter, deleteMyTempStory } from "@/features/myContent/api";
import { myContentsQueryKeys } from "@/features/myContent/queries";
import type { BuilderConfig, CharacterDraft, TempStory } from "@/features/myContent/records";
import { CONTENT_CATEGORY, type ContentCategory } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import { NetworkError } from "@/services/http/errors";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { MyContentListEmptyComponent, MyContentSkeletonList } from "./MyContentPlaceholders";

/**
 * Checking type narrows content to the matching record. Keep the two together when passing a draft
 * on, since the records hold different ids.
 */
type Draft =
  | { type: typeof CONTENT_CATEGORY.STORY; content: TempStory }
  | { type: typeof CONTENT_CATEGORY.CHARACTER; content: CharacterDraft };

/** Unnamed drafts have a default name, which the user types to delete them. */
const getDraftName = ({ name }: { name?: string }, type: ContentCategory): string =>
  name || (type === CONTENT_CATEGORY.CHARACTER ? "빈 캐릭터" : "빈 스토리");

/**
 * A story draft is identified by its _id alone. A character draft needs both the character's id
 * and the draft's own _id.
 */
const toBuilderConfig = ({ type, content }: Draft): BuilderConfig =>
  type === "story"
    ? { storyId: content._id, target: type, type: "create" }
    : { characterId: content.characterId, draftId: content._id, target: type, type: "create" };

/**
 * The ids differ by kind: a story is deleted by its draft _id, a character by characterId and not
 * by the _id used as row key.
 */
const deleteDraft = ({ type, content }: Draft) =>
  type === "story"
    ? deleteMyTempStory({ tempStoryId: content._id })
    : deleteMyTempCharacter({ characterId: content.characterId });

function useDraftActions() {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const screenName = useRootRoute().name;
  const showActionSheet = useActionSheet();
  const { show } = useCustomScreenTrueSheet();

  // Opens the confirmation sheet; the draft is deleted later, when the sheet calls deleteContent.
  function askToDelete(draft: Draft, index: number) {
    const { content, type } = draft;
    // Shared by the click, success and error events. Both kinds of draft report their _id as
    // character_id, and an unnamed draft reports its stored name, not the default one.
    const properties = {
      character_id: content._id,
      character_name: content.name,
      feature_name: "my_character",
      screen_name: screenName,
      service_detail: "my_character",
    };
    const change = { ...properties, btn_type: "delete", index, visibility: "temp" };
    // Logged when the sheet is requested, so it also counts people who then cancel.
    Analytics.logEvent("click_my_character_page_edit_btn", change);
    // The sheet gets the same fallback name as the row. An unnamed story therefore has to be
    // confirmed as 빈 스토리, the text the user sees in the list.
    void show({
      Component: (
        <ContentDeletionSheet
          name={getDraftName(content, type)}
          deleteContent={() => deleteDraft(draft)}
          onSuccess={() => {
            // Both lists are invalidated whichever kind was deleted, so this callback needs no
            // branch on type.
            const { getMyTempStories, getMyTempCharacters } = myContentsQueryKeys;
            for (const { queryKey } of [getMyTempStories, getMyTempCharacters])
              void queryClient.invalidateQueries({ queryKey });
            Analytics.logEvent("delete_my_character_done", properties);
          }}
          onError={(error) => {
            // Other errors have no userMessage to report, so they are not logged here.
            if (!(error instanceof NetworkError)) return;
            const error_msg = error.userMessage;
            Analytics.logEvent("expose_my_character_edit_error_modal", { ...change, error_msg });
          }}
        />
      ),
    });
  }

  return {
    // The draft's config makes the builder open this draft, where the create button on the parent
    // screen passes a config of type new.
    openDraft: (draft: Draft) =>
      navigation.navigate("CharacterBuilderScreen", { config: toBuilderConfig(draft) }),
    showDraftMenu: (draft: Draft, index: number) =>
      showActionSheet({
        actions: [<ActionSheetItem key="delete" title="삭제" onPress={() => askToDelete(draft, index)} />],
      }),
  };
}

type DraftContentListItemProps = Draft & { onPressCard: () => void; onPressMoreButton: () => void };

/**
 * Shared by the frame and the thumbnail so that their sizes stay equal; the frame clips the
 * picture to its rounded corners.
 */
const COVER = { width: 74, height: 108, borderRadius: 8 };

const itemStyles = StyleSheet.create({
  cover: { ...COVER, borderWidth: 1, overflow: "hidden" },
});

/**
 * The fallback name serves as both the visible title and the row's label. A portrait image is
 * passed on for stories only, as it is read from the story record.
 */
function DraftContentListItem({ content, type, onPressCard, onPressMoreButton }: DraftContentListItemProps) {
  const { colors } = useColors();
  const name = getDraftName(content, type);
  return (
    <WorkRow
      label={name}
      onPress={onPressCard}
      onPressMore={onPressMoreButton}
      cover={
        <View style={[itemStyles.cover, { borderColor: colors.border }]}>
          <PortraitThumbnail
            {...COVER}
            profileImage={content.profileImage}
            portraitImage={type === "story" ? content.portraitImage : undefined}
            recyclingKey={`draft-content-list-item-${content._id}`}
          />
        </View>
      }
    >
      <Typo size="xs" fontColor="lineGray2">
        {dayjs(content.updatedAt).format("YYYY년 M월 D일 HH:mm")}
      </Typo>
      <Typo size="sm" weight="medium" leading="paragraph" numberOfLines={2}>
        {name}
      </Typo>
    </WorkRow>
  );
}

type DraftContentListProps = {
  handleShowFloatingButton: (isShown: boolean) => void;
  onPressCharacterCreateButton: () => void;
};

/**
 * Keeps rows readable on wide screens: beyond this width the column stops growing and stays
 * centred.
 */
const MAX_WIDTH = 480;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 20, paddingBottom: 120 },
  rows: { width: "100%", maxWidth: MAX_WIDTH, alignSelf: "center" },
});

/** Drafts of works that aren't published yet. */
export function DraftContentList({
  handleShowFloatingButton,
  onPressCharacterCreateButton,
}: DraftContentListProps) {
  // Without a current user neither query fetches by itself.
  const enabled = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const stories = useQuery({ ...myContentsQueryKeys.getMyTempStories, enabled });
  const characters = useQuery({ ...myContentsQueryKeys.getMyTempCharacters, enabled });
  const { openDraft, showDraftMenu } = useDraftActions();
  // Stories come before characters, and the index counts across both. With two stories, the first
  // character has index 2, which is also the index its delete event reports.
  const drafts: Draft[] = [
    ...(stories.data?.tempStories ?? []).map((content) => ({ type: "story" as const, content })),
    ...(characters.data?.characterDrafts ?? []).map((content) => ({ type: "character" as const, content })),
  ];
  const hasDrafts = drafts.length > 0;

  // Runs before the early returns below because hooks must run in the same order on each render.
  // The handler is a dependency, so the parent should pass a stable function; a new one per render
  // would repeat the call each time.
  useEffect(() => handleShowFloatingButton(hasDrafts), [handleShowFloatingButton, hasDrafts]);

  if (stories.isLoading || characters.isLoading) return <MyContentSkeletonList />;
  // A query that failed to refresh but still holds older data is not counted, so its rows stay
  // without an error.
  const failed = [stories, characters].filter(({ isError, data }) => isError && !data);
  // Is false when nothing failed. Otherwise it retries the failed queries together and leaves the
  // other one alone.
  const errorView = failed.length > 0 && (
    <ListFailure onRetry={() => void Promise.all(failed.map(({ refetch }) => refetch()))} />
  );
  // With no rows, a failure takes precedence over the invitation to create, since drafts may exist
  // that couldn't be loaded. If one query did bring rows, the same error view goes below them
  // instead.
  if (!hasDrafts)
    return errorView || <MyContentListEmptyComponent onPressCreate={onPressCharacterCreateButton} />;
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.content}>
      <VStack bgColor="accent" borderRadius={8} ph={12} pv={12}>
        <Typo size="sm" leading="paragraph" fontColor="lineGray1">
          미등록 스토리와 캐릭터는 각각 5개까지 생성할 수 있어요
        </Typo>
      </VStack>
      <View style={styles.rows}>
        {drafts.map((draft, index) => (
          <DraftContentListItem
            key={draft.content._id}
            {...draft}
            onPressCard={() => openDraft(draft)}
            onPressMoreButton={() => showDraftMenu(draft, index)}
          />
        ))}
        {errorView}
      </View>
    </ScrollView>
  );
}
