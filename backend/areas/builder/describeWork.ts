import { mapValues } from "es-toolkit";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { emptyText } from "./emptyText";
import { characterFields, type PageFields, storyFields } from "./pageFields";
import type { WorkText } from "./WorkText";

const readPage = <Page, Key extends keyof WorkText>(fields: PageFields<Page, Key>, page: Page) =>
  mapValues(fields, ({ read }) => read(page)) as Pick<WorkText, Key>;

/** The page of a work that was written elsewhere, as its author finds it in the builder. */
export const describeWork = (work: StoredStory | StoredCharacter): WorkText => ({
  ...emptyText,
  visibility: work.visibility,
  ...("startingSets" in work ? readPage(storyFields, work) : readPage(characterFields, work)),
});
