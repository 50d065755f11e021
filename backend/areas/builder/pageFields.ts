/*
 * Translates between the builder's text and the stored pages of stories and characters, with a
 * read and a write for each field. describeWork collects the reads into a text, while the writes
 * change the given work in place. Both tables share name, teaser and tags and differ where the
 * records do: a story keeps its situation, opening and replies in its first starting set, a
 * character its opening in its first message.
 */
import type { Character, Genre, StartingSet } from "@/features/content/records";
import type { ImageSet } from "@/lib/ImageSet";
import { genres } from "../../seed/stories/genres";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { getGenre } from "../content/workParts";
import { emptyText } from "./emptyText";
import { getCover } from "./getCover";
import type { WorkText } from "./WorkText";

/** A field of the builder on the page that readers see: as it is found there, and as it is written back. */
type Field<Page, Value> = { read: (page: Page) => Value; write: (page: Page, value: Value) => void };
/**
 * Ties each key to the type of its value, so a table that lacks a field or mixes up types doesn't
 * compile.
 */
export type PageFields<Page, Key extends keyof WorkText> = { [Name in Key]: Field<Page, WorkText[Name]> };

/** Readers meet these in rooms only. Who may see a work has rules of its own: `changeVisibility`. */
type NotOnPages = "cast" | "events" | "endings" | "note" | "visibility";
/**
 * A field added to WorkText must get an entry in the tables or be listed in NotOnPages before this
 * compiles.
 */
type StoryKey = Exclude<keyof WorkText, NotOnPages>;
type CharacterKey = Exclude<StoryKey, "isAdult" | "situation" | "replies">;

type Page = StoredStory | StoredCharacter;

/**
 * Looks the key up by the genre's displayed name. A missing or unknown genre reads as the default,
 * "romance".
 */
const findGenre = (genre?: Genre) =>
  (Object.keys(genres) as WorkText["genre"][]).find((key) => genres[key] === genre?.name) ?? emptyText.genre;

const shared: PageFields<Page, "name" | "teaser" | "tags"> = {
  name: {
    read: (page) => page.name,
    write: (page, name) => {
      page.name = name;
    },
  },
  teaser: {
    read: (page) => page.simpleDescription,
    write: (page, teaser) => {
      page.simpleDescription = teaser;
    },
  },
  tags: {
    read: (page) => page.tags ?? [],
    write: (page, tags) => {
      page.tags = tags;
    },
  },
};

const getOrigin = (pictures?: ImageSet) => pictures?.origin ?? "";

const writeGenre = (page: Page, genre: WorkText["genre"]) => {
  // The author's choice says nothing of fan fiction, so that mark is taken from the old genre
  // before it is replaced.
  page.genre = getGenre(genre, page.genre?.type === "fanfic");
};

const readFirst = (story: StoredStory) => story.startingSets[0];
/** Rooms keep the beginning that they have begun with: a changed one takes its place. */
const writeFirst = (story: StoredStory, change: Partial<StartingSet>) => {
  // Only index 0 is falsy, so later sets pass through untouched. A story without sets stays
  // without them, and the change is dropped.
  story.startingSets = story.startingSets.map((set, index) => (index ? set : { ...set, ...change }));
};

export const storyFields: PageFields<StoredStory, StoryKey> = {
  ...shared,
  cover: {
    // The portrait wins. An empty origin counts as missing, too, and falls through to the profile
    // picture.
    read: ({ portraitImage, profileImage }) => getOrigin(portraitImage) || getOrigin(profileImage),
    write(story, cover) {
      // A work from elsewhere has pictures of several shapes: they stay until another is chosen.
      if (cover && cover === storyFields.cover.read(story)) return;
      story.profileImage = getCover(story._id, cover);
      // Without a cover, the landscape is fetched once in each shape. A chosen picture ignores the
      // shape.
      story.portraitImage = getCover(story._id, cover, "portrait");
    },
  },
  genre: {
    read: ({ genre }) => findGenre(genre),
    write(story, genre) {
      writeGenre(story, genre);
      // Replaces the first category and keeps the rest: [A, B] becomes [new, B], and an empty list
      // becomes [new].
      story.categories = [{ name: genres[genre] }, ...story.categories.slice(1)];
    },
  },
  target: {
    read: ({ target }) =>
      (["여성향", "남성향"] as const).find((each) => each === target.name) ?? emptyText.target,
    write: (story, name) => {
      story.target = { name };
    },
  },
  intro: {
    read: ({ detailDescription = "" }) => detailDescription,
    write: (story, intro) => {
      // An emptied intro is stored as undefined, which the default in read turns back into "".
      story.detailDescription = intro || undefined;
    },
  },
  isAdult: {
    read: ({ isAdult }) => isAdult,
    write: (story, isAdult) => {
      story.isAdult = isAdult;
    },
  },
  situation: {
    read: (story) => readFirst(story)?.playGuide ?? "",
    write: (story, situation) => writeFirst(story, { playGuide: situation || undefined }),
  },
  opening: {
    // Messages "A" and "B" are read as one text with a blank line between them. A write stores a
    // single message.
    read: (story) => readFirst(story)?.initialMessages.join("\n\n") ?? "",
    write: (story, opening) => writeFirst(story, { initialMessages: [opening] }),
  },
  replies: {
    read: (story) => readFirst(story)?.replySuggestions ?? [],
    write: (story, replySuggestions) => writeFirst(story, { replySuggestions }),
  },
};

const READERS: Record<WorkText["target"], Character["target"]> = {
  전체: undefined,
  여성향: "female",
  남성향: "male",
};

export const characterFields: PageFields<StoredCharacter, CharacterKey> = {
  ...shared,
  cover: {
    read: ({ profileImage }) => getOrigin(profileImage),
    write(character, cover) {
      // Pictures without an origin read as "", so an empty cover leaves them alone. A story's
      // empty cover is written each time.
      if (cover !== getOrigin(character.profileImage))
        character.profileImage = getCover(character._id, cover);
    },
  },
  genre: { read: ({ genre }) => findGenre(genre), write: writeGenre },
  target: {
    // Only the two narrower readerships are looked up. An undefined target matches neither and
    // falls back to "전체", which is stored as undefined.
    read: ({ target }) =>
      (["여성향", "남성향"] as const).find((each) => READERS[each] === target) ?? emptyText.target,
    write: (character, target) => {
      character.target = READERS[target];
    },
  },
  intro: {
    // A character's playGuide holds the intro, whereas a story's starting set uses the property of
    // that name for the situation.
    read: ({ playGuide = "" }) => playGuide,
    write: (character, intro) => {
      character.playGuide = intro || undefined;
    },
  },
  opening: {
    read: ({ initialMessages = [] }) => initialMessages[0]?.content ?? "",
    write: (character, content) => {
      // Messages after the first one survive a changed opening.
      const others = character.initialMessages?.slice(1) ?? [];
      character.initialMessages = [{ role: "assistant", content }, ...others];
    },
  },
};
