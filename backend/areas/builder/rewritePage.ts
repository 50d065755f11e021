import type { Character } from "@/features/content/records";
import { genres } from "../../seed/stories/genres";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import type { Source } from "./createWork";
import { describeWork } from "./describeWork";
import { getCover } from "./getCover";

const READERS: Record<string, Character["target"]> = { 여성향: "female", 남성향: "male" };

function rewriteStory(story: StoredStory, { workId, text }: Source) {
  const [first, ...others] = story.startingSets;
  Object.assign(story, {
    detailDescription: text.intro || undefined,
    target: { name: text.target },
    categories: [{ name: genres[text.genre] }, ...story.categories.slice(1)],
    isAdult: text.isAdult,
  });
  story.startingSets = [
    {
      _id: `${workId}-set-1`,
      baseSetId: `${workId}-base-1`,
      name: "처음부터",
      ...first,
      initialMessages: [text.opening],
      replySuggestions: text.replies,
      playGuide: text.situation || first?.playGuide,
    },
    ...others,
  ];
}

function rewriteCharacter(character: StoredCharacter, { text }: Source) {
  character.target = READERS[text.target];
  character.playGuide = text.intro || character.playGuide;
  character.initialMessages = [
    { role: "assistant", content: text.opening },
    ...(character.initialMessages ?? []).slice(1),
  ];
}

/** Brings a work's page up to what its author has written. Rooms that play it follow. */
export function rewritePage(work: StoredStory | StoredCharacter, source: Source) {
  const { text } = source;
  // A work from elsewhere has pictures of several shapes: they stay until another is chosen.
  if (!text.cover || text.cover !== describeWork(work).cover) {
    work.profileImage = getCover(source);
    if ("startingSets" in work) work.portraitImage = getCover(source, "portrait");
  }
  work.name = text.name;
  work.simpleDescription = text.teaser;
  work.tags = text.tags;
  work.genre = { ...work.genre, _id: `genre-${text.genre}`, name: genres[text.genre] };
  if ("startingSets" in work) rewriteStory(work, source);
  else rewriteCharacter(work, source);
}
