/*
 * Connects one character to the comment list: the id comes from the prop, the total from the
 * character query, and the route handed over for guests from the current screen's own parameters
 * with the comment tab preselected.
 */
import { CommentTab } from "@/components/comments/CommentTab";
import { useGetCharacter } from "@/features/content/characterQueries";
import type { Character } from "@/features/content/records";
import { useRootRoute } from "@/services/navigation/useRootRoute";

type Props = { character: Pick<Character, "_id"> };

/** "댓글" on a character's page. */
export function CommentTabView({ character: { _id } }: Props) {
  const { params } = useRootRoute<"CharacterInfoScreen">();
  // `totalCount` stays undefined until a character is there; after that a missing count becomes 0,
  // which keeps "not known yet" apart from "no comments".
  const { character } = useGetCharacter({ characterId: _id });
  return (
    <CommentTab
      targetType="characters"
      targetId={_id}
      totalCount={character && (character.commentCount ?? 0)}
      guestRedirect={{ screen: "CharacterInfoScreen", params: { ...params, initialTabKey: "comment" } }}
    />
  );
}
