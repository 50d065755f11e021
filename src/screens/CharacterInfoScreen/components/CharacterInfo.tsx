/*
 * Joins the data and actions of one character with the page that shows them. The hook supplies the
 * character, which is undefined at first; the page view is then logged, and either a notice or the
 * tabbed page is drawn.
 */
import { CommentTabView } from "@/components/characterDetail/CommentTabView";
import { useCharacterUserActions } from "@/components/characterDetail/useCharacterUserActions";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { UnavailableCharacter } from "@/components/content/UnavailableCharacter";
import { WorkPage } from "@/components/content/WorkPage";
import type { AppParamList } from "@/services/navigation/routes";
import { InfoTabView } from "./InfoTabView";
import { useCharacterViewed } from "./useCharacterViewed";
import { useOnePagePerCharacter } from "./useOnePagePerCharacter";

const TITLE = "캐릭터 정보";

export function CharacterInfo(params: AppParamList["CharacterInfoScreen"] & { screenName: string }) {
  const { characterId, funnelId, initialTabKey, screenName } = params;
  // Three values are used here by name; the rest of the hook's result goes to the info tab
  // unchanged. A value added to the hook therefore reaches the tab as a prop.
  const { character, isOwner, onPressActions, ...actions } = useCharacterUserActions({
    characterId,
    screenName,
  });
  useCharacterViewed(character, funnelId);
  useOnePagePerCharacter(characterId);

  // Ownership opens a private character but not a blocked or deleted one. A private character with
  // `isOwner` false is closed; with true it is shown.
  const isClosed =
    character &&
    (["blocked", "deleted"].includes(character.status) || (character.visibility === "private" && !isOwner));
  if (isClosed) {
    return (
      <ScreenLayout bgColor="card">
        <TopNavigation title={TITLE} back />
        <UnavailableCharacter
          character={{
            ...character,
            description: character.simpleDescription,
            isAdult: false,
            isOriginal: false,
          }}
        />
      </ScreenLayout>
    );
  }
  // The renderers are passed once the character exists, so neither tab has to handle a missing
  // one. In the info tab the character and `jumpTo` come after the spreads and win over equal
  // names.
  return (
    <WorkPage
      title={TITLE}
      initialTabKey={initialTabKey}
      onPressActions={onPressActions}
      renderInfo={
        character &&
        ((jumpTo) => <InfoTabView {...params} {...actions} character={character} jumpTo={jumpTo} />)
      }
      renderComments={character && (() => <CommentTabView character={character} />)}
      isCommentBlocked={character?.isCommentBlocked}
    />
  );
}
