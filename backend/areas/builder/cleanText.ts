/*
 * Prepares a draft for publishing: trims texts, drops empty rows and repeated tags, and gives
 * endings without an id a new one. A cast member with lines but no name is kept, so the mistake
 * can still be reported.
 */
import { randomUUID } from "node:crypto";
import type { WorkText } from "./WorkText";

/**
 * Trims first, so that a row of blanks goes too: `[" a ", " "]` gives `["a"]`.
 */
const trimAll = (texts: string[]) => texts.map((each) => each.trim()).filter(Boolean);

/** A text as it is published: without the rows that were left empty. */
export const cleanText = (text: WorkText): WorkText => ({
  ...text,
  name: text.name.trim(),
  teaser: text.teaser.trim(),
  intro: text.intro.trim(),
  situation: text.situation.trim(),
  opening: text.opening.trim(),
  note: text.note.trim(),
  tags: [...new Set(text.tags)],
  replies: trimAll(text.replies),
  cast: text.cast
    .map((member) => ({ ...member, name: member.name.trim(), lines: trimAll(member.lines) }))
    .filter(({ name, manner, lines }) => name || manner.trim() || lines.length),
  events: trimAll(text.events),
  endings: text.endings
    .filter((ending) => ending.name.trim() || ending.text.trim())
    .map((ending) => ({ ...ending, id: ending.id || randomUUID() })),
});
