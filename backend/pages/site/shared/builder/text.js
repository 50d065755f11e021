import { createId } from "../createId.js";

/** What stands in the form, as the text of a work, and back. */
const READERS = {
  lines: (value) => value.split("\n"),
  words: (value) => value.split(/[\s,#]+/).filter(Boolean),
};
const SEPARATORS = { lines: "\n", words: " " };

const readField = (field) => {
  if (field.type === "checkbox") return field.checked;
  return READERS[field.dataset.read]?.(field.value) ?? field.value;
};
function writeField(field, value) {
  if (field.type === "checkbox") field.checked = value;
  else field.value = Array.isArray(value) ? value.join(SEPARATORS[field.dataset.read]) : value;
}

const getKeyed = (part) => [...part.querySelectorAll("[data-key]")];
const readPart = (part) =>
  Object.fromEntries(getKeyed(part).map((field) => [field.dataset.key, readField(field)]));
function writePart(part, values) {
  for (const field of getKeyed(part))
    if (field.dataset.key in values) writeField(field, values[field.dataset.key]);
}

/** A further person or ending. */
export function addRow(list, values = {}) {
  const row = document.getElementById(`row-${list.dataset.list}`).content.cloneNode(true).firstElementChild;
  writePart(row, values);
  const id = row.querySelector("[data-key=id]");
  // Made once: readers keep what they have reached by it, wherever it moves.
  if (id) id.value ||= createId();
  list.append(row);
  return row;
}

export function readText(form) {
  const text = {};
  for (const field of form.querySelectorAll("[name]"))
    if (field.type !== "radio" || field.checked) text[field.name] = readField(field);
  for (const list of form.querySelectorAll("[data-list]"))
    text[list.dataset.list] = [...list.children].map(readPart);
  const self = form.querySelector("[data-self]");
  if (self) text.cast = [{ name: text.name, ...readPart(self) }];
  text.cover = form.dataset.cover ?? "";
  return text;
}

export function writeText(form, text) {
  for (const field of form.querySelectorAll("[name]")) {
    if (field.type === "radio") field.checked = field.value === text[field.name];
    else writeField(field, text[field.name] ?? "");
  }
  for (const list of form.querySelectorAll("[data-list]")) {
    list.replaceChildren();
    for (const values of text[list.dataset.list]) addRow(list, values);
  }
  const self = form.querySelector("[data-self]");
  if (self && text.cast[0]) writePart(self, text.cast[0]);
  form.dataset.cover = text.cover;
}
