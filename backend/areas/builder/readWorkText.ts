import { genres } from "../../seed/stories/genres";
import { isHostedPicture } from "../uploads/pictureUrls";
import { emptyText } from "./emptyText";
import type { CastMember, Tone, WorkText } from "./WorkText";

/** The pages hold writers to the same lengths. */
const LONGEST = {
  id: 36,
  name: 40,
  teaser: 80,
  intro: 3000,
  opening: 3000,
  situation: 1000,
  manner: 300,
  note: 500,
};
/** Of fields with a text in each line, all lines together. */
const LONGEST_LINES = { tags: 220, replies: 600, said: 2000, events: 3600 };
const MOST = { cast: 6, endings: 4 };
const TONES: Tone[] = ["polite", "casual", "courtly"];

const toText = (value: unknown, longest: number) =>
  typeof value === "string" ? value.slice(0, longest) : "";

const toList = <Item>(value: unknown, most: number, read: (item: unknown) => Item): Item[] =>
  Array.isArray(value) ? value.slice(0, most).map(read) : [];

/** All that stands in the field, empty lines too: how much of it is published is told when it is. */
const toLines = (value: unknown, longest: number): string[] => {
  const lines = toList(value, longest, (line) => toText(line, longest));
  const text = lines.join("\n").slice(0, longest);
  return text ? text.split("\n") : [];
};

const pickOne = <Value>(values: readonly Value[], value: unknown, otherwise: Value): Value =>
  values.find((each) => each === value) ?? otherwise;

const readCastMember = (sent: unknown): CastMember => {
  const { name, tone, manner, lines } = Object(sent);
  return {
    name: toText(name, LONGEST.name),
    tone: pickOne(TONES, tone, "polite"),
    manner: toText(manner, LONGEST.manner),
    lines: toLines(lines, LONGEST_LINES.said),
  };
};

/** What an author has written so far. Nothing is refused here: half a word is kept, too. */
export function readWorkText(sent: unknown): WorkText {
  const text: Partial<Record<keyof WorkText, unknown>> = Object(sent);
  return {
    name: toText(text.name, LONGEST.name),
    teaser: toText(text.teaser, LONGEST.teaser),
    intro: toText(text.intro, LONGEST.intro),
    genre: pickOne(Object.keys(genres) as WorkText["genre"][], text.genre, emptyText.genre),
    target: pickOne(["전체", "여성향", "남성향"] as const, text.target, emptyText.target),
    tags: toLines(text.tags, LONGEST_LINES.tags)
      .map((tag) => tag.replace(/^#+|\s+/g, ""))
      .filter(Boolean),
    // Whoever looks at another host's picture would load from a stranger's server.
    cover: isHostedPicture(text.cover) ? text.cover : "",
    isAdult: text.isAdult === true,
    visibility: pickOne(["public", "linkonly", "private"] as const, text.visibility, emptyText.visibility),
    situation: toText(text.situation, LONGEST.situation),
    opening: toText(text.opening, LONGEST.opening),
    replies: toLines(text.replies, LONGEST_LINES.replies),
    cast: toList(text.cast, MOST.cast, readCastMember),
    events: toLines(text.events, LONGEST_LINES.events),
    note: toText(text.note, LONGEST.note),
    endings: toList(text.endings, MOST.endings, (ending) => ({
      id: toText(Object(ending).id, LONGEST.id),
      name: toText(Object(ending).name, LONGEST.name),
      text: toText(Object(ending).text, LONGEST.opening),
    })),
  };
}
