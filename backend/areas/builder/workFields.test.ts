/*
 * Checks the field table with the works of the catalogue: what is read and written back must leave
 * a work unchanged, and emptied fields must read as empty.
 */
import { createCatalogue } from "../content/catalogue";
import { emptyText, readWork, writeWork } from "./workFields";

const { stories, characters } = createCatalogue();
const works = [...stories.values(), ...characters.values()];

test("reading a work and writing it back changes nothing", () => {
  for (const work of works) {
    const before = structuredClone(work);
    writeWork(work, readWork(work));
    expect(work).toEqual(before);
  }
});

test("emptied fields are empty in the work", () => {
  for (const work of works) {
    const { name, cover } = readWork(work);
    const text = { ...emptyText, name, cover };
    writeWork(work, text);
    // `writeWork` doesn't write visibility, so the work's own value is left out of the comparison.
    expect({ ...readWork(work), visibility: text.visibility }).toEqual(text);
  }
});
