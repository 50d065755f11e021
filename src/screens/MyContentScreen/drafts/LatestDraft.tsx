/*
 * Shows the most recently changed draft, if there is one, above the invitation to create a work.
 * The drafts come from useDrafts and the presses go to useDraftActions.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { ContentCategory } from "@/lib/contentCategory";
import { MyContentListEmptyComponent } from "../components/MyContentListEmptyComponent";
import { DraftContentListItem } from "./DraftContentListItem";
import { useDraftActions } from "./useDraftActions";
import { useDrafts } from "./useDrafts";

type Props = { type?: ContentCategory; onPressCreate: () => void };

/** Stands where no work is registered yet: whoever has begun one finds it again at once. */
export function LatestDraft({ type, onPressCreate }: Props) {
  const { entries, isLoading } = useDrafts();
  const { openDraft, showDraftMenu } = useDraftActions();
  // Without a type every draft is considered. The filter returns a new array, so sorting leaves
  // the hook's list untouched; comparing b with a puts the latest updatedAt first, and an empty
  // result leaves latest undefined.
  const [latest] = entries
    .filter((entry) => !type || entry.type === type)
    .sort((a, b) => b.content.updatedAt.localeCompare(a.content.updatedAt));
  // Waits for the drafts, so the empty state doesn't appear first and then get pushed down by a
  // draft.
  if (isLoading) return null;
  return (
    <>
      {latest && (
        <VStack pt={8}>
          <Typo size="md" weight="semibold">
            쓰던 작품이 있어요
          </Typo>
          <DraftContentListItem
            {...latest}
            onPressCard={() => openDraft(latest)}
            onPressMoreButton={() => showDraftMenu(latest, 0)}
          />
        </VStack>
      )}
      <MyContentListEmptyComponent onPressCreate={onPressCreate} />
    </>
  );
}
