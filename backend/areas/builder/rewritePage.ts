/*
 * Copies the builder's text of a work into its stored page, field by field, with the table for its
 * kind; the presence of `startingSets` tells a story from a character.
 */
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { characterFields, type PageFields, storyFields } from "./pageFields";
import type { WorkText } from "./WorkText";

function writePage<Page, Key extends keyof WorkText>(
  fields: PageFields<Page, Key>,
  page: Page,
  text: WorkText,
) {
  // The table, not the text, decides which keys are written.
  for (const key of Object.keys(fields) as Key[]) fields[key].write(page, text[key]);
}

/** Brings a work's page up to what its author has written. */
export function rewritePage(work: StoredStory | StoredCharacter, text: WorkText) {
  if ("startingSets" in work) writePage(storyFields, work, text);
  else writePage(characterFields, work, text);
}
