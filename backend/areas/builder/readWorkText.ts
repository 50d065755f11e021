import { genres } from "../../seed/stories/genres";
import { isOwnPicture } from "../uploads/isOwnPicture";
import { emptyText } from "./emptyText";
import type { CastMember, Tone, WorkText } from "./WorkText";

/** The pages hold writers to the same lengths. */
const LONGEST = { name: 40, teaser: 80, intro: 3000, opening: 3000, situation: 1000, event: 300, line: 200 };
const MOST = { tags: 10, replies: 3, cast: 6, lines: 10, events: 12, endings: 4 };
const TONES: Tone[] = ["polite", "casual", "courtly"];

const toText = (value: unknown, longest: number) =>
  typeof value === "string" ? value.slice(0, longest) : "";

const toList = <Item>(value: unknown, most: number, read: (item: unknown) => Item): Item[] =>
  Array.isArray(value) ? value.slice(0, most).map(read) : [];

const pickOne = <Value>(values: readonly Value[], value: unknown, otherwise: Value): Value =>
  values.find((each) => each === value) ?? otherwise;

const readCastMember = (sent: unknown): CastMember => {
  const { name, tone, manner, lines } = Object(sent);
  return {
    name: toText(name, LONGEST.name),
    tone: pickOne(TONES, tone, "polite"),
    manner: toText(manner, LONGEST.event),
    lines: toList(lines, MOST.lines, (line) => toText(line, LONGEST.line)),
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
    tags: toList(text.tags, MOST.tags, (tag) => toText(tag, 20).replace(/^#+|\s+/g, "")).filter(Boolean),
    // Whoever looks at another host's picture would load from a stranger's server.
    cover: isOwnPicture(text.cover) ? text.cover : "",
    isAdult: text.isAdult === true,
    visibility: pickOne(["public", "linkonly", "private"] as const, text.visibility, emptyText.visibility),
    situation: toText(text.situation, LONGEST.situation),
    opening: toText(text.opening, LONGEST.opening),
    replies: toList(text.replies, MOST.replies, (reply) => toText(reply, LONGEST.line)),
    cast: toList(text.cast, MOST.cast, readCastMember),
    events: toList(text.events, MOST.events, (event) => toText(event, LONGEST.event)),
    endings: toList(text.endings, MOST.endings, (ending) => ({
      name: toText(Object(ending).name, LONGEST.name),
      text: toText(Object(ending).text, LONGEST.opening),
    })),
  };
}
