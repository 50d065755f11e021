/*
 * Takes the catalogue's works through describeWork and rewritePage. Both tests use the same
 * objects, which rewritePage changes in place.
 */
import { createCatalogue } from "../content/catalogue";
import { describeWork } from "./describeWork";
import { emptyText } from "./emptyText";
import { rewritePage } from "./rewritePage";

const { stories, characters } = createCatalogue();
const works = [...stories.values(), ...characters.values()];

test("what is read from a page into the builder is written back as it was", () => {
  for (const work of works) {
    // Needs a deep copy, or the work would be compared with itself.
    const before = structuredClone(work);
    rewritePage(work, describeWork(work));
    expect(work).toEqual(before);
  }
});

test("what its author empties is empty for readers, too", () => {
  for (const work of works) {
    const { name, cover } = describeWork(work);
    const text = { ...emptyText, name, cover };
    rewritePage(work, text);
    // Visibility is no page field, so it is left out of the comparison.
    expect({ ...describeWork(work), visibility: text.visibility }).toEqual(text);
  }
});
