import { genres } from "../../seed/stories/genres";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { emptyText } from "./emptyText";
import type { WorkText } from "./WorkText";

const findGenre = (name?: string) =>
  (Object.keys(genres) as WorkText["genre"][]).find((key) => genres[key] === name) ?? emptyText.genre;
const findTarget = (name: string) =>
  (["여성향", "남성향"] as const).find((each) => each === name) ?? emptyText.target;

/** The page of a work that was written elsewhere, as its author finds it in the builder. */
export function describeWork(work: StoredStory | StoredCharacter): WorkText {
  const { name, simpleDescription, tags = [], visibility, profileImage, genre } = work;
  const page = {
    ...emptyText,
    name,
    teaser: simpleDescription,
    genre: findGenre(genre?.name),
    tags,
    visibility,
    cover: profileImage?.origin ?? "",
  };
  if (!("startingSets" in work))
    return {
      ...page,
      opening: work.initialMessages?.find(({ role }) => role === "assistant")?.content ?? "",
    };
  const [first] = work.startingSets;
  return {
    ...page,
    cover: work.portraitImage?.origin ?? page.cover,
    intro: work.detailDescription ?? "",
    target: findTarget(work.target.name),
    isAdult: work.isAdult,
    opening: first?.initialMessages.join("\n\n") ?? "",
    replies: first?.replySuggestions ?? [],
  };
}
