/*
 * Translates between the builder's form and stored works with one table, in which a field has its
 * empty value, a parser for sent data and, where a kind of work holds it, a way to read and write
 * it. The exported functions run over this table: sent data becomes a full text, a text is tidied,
 * read from a work or written into one. A field without a reader for the kind of work reads as its
 * empty value, so a new row needs no change in these functions.
 */
import { randomUUID } from "node:crypto";
import { mapValues, omitBy } from "es-toolkit";
import type { Character, StartingSet } from "@/features/content/records";
import type { ContentCategory } from "@/lib/contentCategory";
import { type GenreName, genres } from "../../seed/stories/genres";
import type { StoredStory } from "../content/catalogue";
import { getGenre } from "../content/workParts";
import { isHostedPicture } from "../uploads/pictureUrls";
import { getCover } from "./covers";
import {
  cleanLines,
  createChoice,
  createLines,
  createText,
  type Field,
  parseChoice,
  parseLines,
  parseList,
  parseText,
  storeForAllWorks,
  type Work,
} from "./fieldTypes";
import type { CastMember, Tone, WorkText } from "./WorkText";

const BOTH: readonly ContentCategory[] = ["story", "character"];
const TARGETS = ["전체", "여성향", "남성향"] as const;
const CHARACTER_TARGETS: Record<WorkText["target"], Character["target"]> = {
  전체: undefined,
  여성향: "female",
  남성향: "male",
};
const TONES: Tone[] = ["polite", "casual", "courtly"];

const genreNames = Object.keys(genres) as GenreName[];
/**
 * Looks the name up backwards from the stored value. Without a match it is undefined, and
 * `readWork` falls back to the empty value.
 */
const readGenre = ({ genre }: Work) => genreNames.find((name) => genres[name] === genre?.name);
/**
 * Carries over whether the work is a fan fiction, so that choosing another genre doesn't lose
 * that.
 */
const changeGenre = (name: GenreName, { genre }: Work) => getGenre(name, genre?.type === "fanfic");

/** The builder edits a story's first starting set. Open rooms keep their copy, so it is replaced, not changed. */
const changeFirstSet = ({ startingSets }: StoredStory, change: Partial<StartingSet>) => ({
  startingSets: startingSets.map((set, index) => (index ? set : { ...set, ...change })),
});

/**
 * With `||` an empty portrait address counts as missing, too.
 */
const readStoryCover = ({ portraitImage, profileImage }: StoredStory) =>
  portraitImage?.origin || profileImage.origin;

/**
 * `Object(sent)` makes an empty object of null or undefined, so taking it apart can't throw and
 * the parsers get undefined instead.
 */
const parseCastMember = (sent: unknown): CastMember => {
  const { name, tone, manner, lines } = Object(sent);
  return {
    name: parseText(name, 40),
    tone: parseChoice(tone, TONES, "polite"),
    manner: parseText(manner, 300),
    lines: parseLines(lines, 2000),
  };
};

/**
 * Every field of the builder. A new one needs a type in `WorkText`, a row here, and an input in `pages/site/builder`,
 * with the same `maxlength`.
 */
const workFields: { [Key in keyof WorkText]: Field<WorkText[Key]> } = {
  name: {
    ...createText(40),
    ...storeForAllWorks({ read: ({ name }) => name, write: (name: string) => ({ name }) }),
  },
  teaser: {
    ...createText(80),
    pageOnly: BOTH,
    ...storeForAllWorks({
      read: ({ simpleDescription }) => simpleDescription,
      write: (simpleDescription: string) => ({ simpleDescription }),
    }),
  },
  intro: {
    ...createText(3000),
    pageOnly: ["story"],
    story: {
      read: ({ detailDescription }) => detailDescription,
      // An empty intro is stored as undefined, which `readWork` turns back into the empty value.
      write: (intro) => ({ detailDescription: intro || undefined }),
    },
    character: {
      read: ({ playGuide }) => playGuide,
      // For characters the intro is the play guide, which rooms use. That is why `pageOnly` names
      // stories alone.
      write: (intro) => ({ playGuide: intro || undefined }),
    },
  },
  genre: {
    ...createChoice(genreNames, "romance"),
    story: {
      read: readGenre,
      // Only the first category follows the genre; the others are kept.
      write: (name, story) => ({
        genre: changeGenre(name, story),
        categories: [{ name: genres[name] }, ...story.categories.slice(1)],
      }),
    },
    character: { read: readGenre, write: (name, character) => ({ genre: changeGenre(name, character) }) },
  },
  target: {
    ...createChoice(TARGETS, "전체"),
    pageOnly: BOTH,
    story: {
      read: ({ target }) => TARGETS.find((name) => name === target.name),
      write: (name) => ({ target: { name } }),
    },
    character: {
      // The reverse of the table above: `female` gives `여성향`, and a missing target gives `전체`.
      read: ({ target }) => TARGETS.find((name) => CHARACTER_TARGETS[name] === target),
      write: (name) => ({ target: CHARACTER_TARGETS[name] }),
    },
  },
  tags: {
    empty: [],
    // Removes number signs at the start and all white space: `##밤 바다` becomes `밤바다`. Tags with
    // nothing left are dropped.
    parse: (sent) =>
      parseLines(sent, 220)
        .map((tag) => tag.replace(/^#+|\s+/g, ""))
        .filter(Boolean),
    // Of equal tags the first stays in its place.
    clean: (tags) => [...new Set(tags)],
    pageOnly: BOTH,
    ...storeForAllWorks({ read: ({ tags }) => tags, write: (tags: string[]) => ({ tags }) }),
  },
  cover: {
    empty: "",
    // Pictures on other hosts would reveal readers' addresses to them.
    parse: (sent) => (isHostedPicture(sent) ? sent : ""),
    pageOnly: BOTH,
    story: {
      read: readStoryCover,
      // Seeded stories have different pictures for each shape: keep them until the author chooses another.
      write: (cover, story) =>
        cover && cover === readStoryCover(story)
          ? {}
          : {
              profileImage: getCover(story._id, cover),
              portraitImage: getCover(story._id, cover, "portrait"),
            },
    },
    character: {
      read: ({ profileImage }) => profileImage?.origin,
      // An unchanged cover writes nothing and so keeps the stored picture; a character without a
      // picture counts as having an empty cover.
      write: (cover, { _id, profileImage }) =>
        cover === (profileImage?.origin ?? "") ? {} : { profileImage: getCover(_id, cover) },
    },
  },
  isAdult: {
    empty: false,
    // Only the boolean counts: the string `true` or the number 1 gives false.
    parse: (sent) => sent === true,
    pageOnly: BOTH,
    story: { read: ({ isAdult }) => isAdult, write: (isAdult) => ({ isAdult }) },
  },
  visibility: {
    ...createChoice(["public", "linkonly", "private"], "public"),
    pageOnly: BOTH,
    // `changeVisibility` writes it, since that can be refused.
    ...storeForAllWorks({ read: ({ visibility }) => visibility }),
  },
  situation: {
    ...createText(1000),
    story: {
      read: ({ startingSets: [first] }) => first?.playGuide,
      write: (situation, story) => changeFirstSet(story, { playGuide: situation || undefined }),
    },
  },
  opening: {
    ...createText(3000),
    story: {
      // Several messages appear as one text with blank lines between them, and writing stores that
      // text as a single message.
      read: ({ startingSets: [first] }) => first?.initialMessages.join("\n\n"),
      write: (opening, story) => changeFirstSet(story, { initialMessages: [opening] }),
    },
    character: {
      read: ({ initialMessages }) => initialMessages?.[0]?.content,
      // Replaces the first message and keeps any later ones.
      write: (content, { initialMessages = [] }) => ({
        initialMessages: [{ role: "assistant", content }, ...initialMessages.slice(1)],
      }),
    },
  },
  replies: {
    ...createLines(600),
    story: {
      read: ({ startingSets: [first] }) => first?.replySuggestions,
      write: (replySuggestions, story) => changeFirstSet(story, { replySuggestions }),
    },
  },
  cast: {
    empty: [],
    parse: (sent) => parseList(sent, 6, parseCastMember),
    // A member needs a name, a manner or a line to stay; a chosen tone alone isn't enough.
    clean: (cast) =>
      cast
        .map((member) => ({ ...member, name: member.name.trim(), lines: cleanLines(member.lines) }))
        .filter(({ name, manner, lines }) => name || manner.trim() || lines.length),
  },
  events: createLines(3600),
  endings: {
    empty: [],
    // 36 characters are just the length of a UUID, the form of the ids given below.
    parse: (sent) =>
      parseList(sent, 4, (ending) => ({
        id: parseText(Object(ending).id, 36),
        name: parseText(Object(ending).name, 40),
        text: parseText(Object(ending).text, 3000),
      })),
    // Blank endings go first. An ending gets an id only if it has none, so a renamed one keeps its
    // identity.
    clean: (endings) =>
      endings
        .filter(({ name, text }) => name.trim() || text.trim())
        .map((ending) => ({ ...ending, id: ending.id || randomUUID() })),
  },
  note: { ...createText(500), pageOnly: BOTH },
};

/**
 * Its lists are the table's own arrays, which `readWork` hands out as well: replace them, never
 * change them in place.
 */
export const emptyText = mapValues(workFields, ({ empty }) => empty) as WorkText;

/**
 * The result has all keys of the table and no others, since the table is walked and not the sent
 * data. A missing field reaches its parser as undefined.
 */
export const parseWorkText = (sent: unknown) =>
  mapValues(workFields, ({ parse }, name) => parse(Object(sent)[name])) as WorkText;

/**
 * Fields without `clean` keep their value.
 */
export const cleanText = (text: WorkText) =>
  mapValues(workFields, ({ clean }, name) => clean?.(text[name] as never) ?? text[name]) as WorkText;

/** The builder's text of a published work. Fields that only rooms use are empty. */
export const readWork = (work: Work) =>
  mapValues(
    workFields,
    ({ story, character, empty }) =>
      ("startingSets" in work ? story?.read(work) : character?.read(work)) ?? empty,
  ) as WorkText;

/**
 * Changes the given work in place, one field after another. `situation`, `opening` and `replies`
 * each rebuild `startingSets` from the work as the previous field left it, so their changes add
 * up. A field without a writer yields undefined, which `Object.assign` skips.
 */
export function writeWork(work: Work, text: WorkText) {
  for (const [name, { story, character }] of Object.entries(workFields)) {
    const value = text[name as keyof WorkText] as never;
    Object.assign(
      work,
      "startingSets" in work ? story?.write?.(value, work) : character?.write?.(value, work),
    );
  }
}

/** The fields whose change creates a new version for open rooms. */
export const getPlayedFields = (type: ContentCategory, text: WorkText) =>
  omitBy(text, (_value, name) => workFields[name].pageOnly?.includes(type) ?? false);
