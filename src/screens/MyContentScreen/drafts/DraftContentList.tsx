/*
 * Lists the signed-in user's unregistered stories and characters, which come from two separate
 * queries and are joined into one array. That array decides what is drawn: a skeleton while either
 * query loads, then the rows, or a failure notice or the empty state if there are none. The parent
 * is told whether there are rows, so it can show or hide its floating button. Pressing a row or
 * its menu goes through useDraftActions.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { myContentsQueryKeys } from "@/features/myContent/queries";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { MyContentListEmptyComponent } from "../components/MyContentListEmptyComponent";
import { MyContentSkeletonList } from "../components/MyContentSkeletonList";
import { DraftContentListItem } from "./DraftContentListItem";
import type { DraftListEntry } from "./getDraftName";
import { useDraftActions } from "./useDraftActions";

type Props = {
  handleShowFloatingButton: (isShown: boolean) => void;
  onPressCharacterCreateButton: () => void;
};

const WIDEST = 480;

/**
 * The bottom padding lets the last row scroll well clear of the lower edge, and the rows stay
 * centred once the screen is wider than their maximum.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 20, paddingBottom: 120 },
  rows: { width: "100%", maxWidth: WIDEST, alignSelf: "center" },
});

/** What has been begun and not registered. */
export function DraftContentList({ handleShowFloatingButton, onPressCharacterCreateButton }: Props) {
  // Without a signed-in user both queries stay off, so nothing is requested.
  const enabled = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const stories = useQuery({ ...myContentsQueryKeys.getMyTempStories, enabled });
  const characters = useQuery({ ...myContentsQueryKeys.getMyTempCharacters, enabled });
  const { openDraft, showDraftMenu } = useDraftActions();
  // Stories come first. A query without data counts as an empty list, and the literal type on each
  // entry is what later tells a story from a character.
  const entries: DraftListEntry[] = [
    ...(stories.data?.tempStories ?? []).map((content) => ({ type: "story" as const, content })),
    ...(characters.data?.characterDrafts ?? []).map((content) => ({ type: "character" as const, content })),
  ];
  const hasEntries = entries.length > 0;

  // Stands above the early returns because hooks must run on every render; while loading without
  // entries it reports false.
  useEffect(() => handleShowFloatingButton(hasEntries), [handleShowFloatingButton, hasEntries]);

  if (stories.isLoading || characters.isLoading) return <MyContentSkeletonList />;
  // A query that failed but still holds earlier data isn't counted, so its rows stay. If stories
  // fail and two characters load, both rows appear with the failure notice below them, and
  // retrying fetches only the stories.
  const failed = [stories, characters].filter(({ isError, data }) => isError && !data);
  const failure = failed.length > 0 && (
    <ListFailure onRetry={() => void Promise.all(failed.map(({ refetch }) => refetch()))} />
  );
  // A failure wins over the empty state, so an author whose drafts couldn't be loaded isn't told
  // there are none.
  if (!hasEntries)
    return failure || <MyContentListEmptyComponent onPressCreate={onPressCharacterCreateButton} />;
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.content}>
      <VStack bgColor="accent" borderRadius={8} ph={12} pv={12}>
        <Typo size="sm" leading="paragraph" fontColor="lineGray1">
          미등록 스토리와 캐릭터는 각각 5개까지 생성할 수 있어요
        </Typo>
      </VStack>
      <View style={styles.rows}>
        {entries.map((entry, index) => (
          <DraftContentListItem
            key={entry.content._id}
            {...entry}
            onPressCard={() => openDraft(entry)}
            onPressMoreButton={() => showDraftMenu(entry, index)}
          />
        ))}
        {failure}
      </View>
    </ScrollView>
  );
}
