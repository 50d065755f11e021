/*
 * Converts between a form and a work's text, guided by attributes in the markup. Named fields
 * become top-level keys, and each data-list becomes an array with one object per row, keyed by
 * data-key. readText and writeText mirror each other, so a new kind of field needs both
 * directions.
 */
import { createId } from "../createId.js";

// Reads the form into a work's text, and writes it back.
const PARSERS = {
  lines: (value) => value.split("\n"),
  // Splits at spaces, commas and hashes: "#봄, 눈" is read as ["봄", "눈"] and written back as "봄 눈".
  words: (value) => value.split(/[\s,#]+/).filter(Boolean),
};
const SEPARATORS = { lines: "\n", words: " " };

const readField = (field) => {
  if (field.type === "checkbox") return field.checked;
  return PARSERS[field.dataset.read]?.(field.value) ?? field.value;
};
function writeField(field, value) {
  if (field.type === "checkbox") field.checked = value;
  else field.value = Array.isArray(value) ? value.join(SEPARATORS[field.dataset.read]) : value;
}

const getFields = (container) => [...container.querySelectorAll("[data-key]")];
const readFields = (container) =>
  Object.fromEntries(getFields(container).map((field) => [field.dataset.key, readField(field)]));
function writeFields(container, values) {
  // Keys missing from the values keep what the template holds, so a new row can start from a
  // partial object.
  for (const field of getFields(container))
    if (field.dataset.key in values) writeField(field, values[field.dataset.key]);
}

/** Adds a character or an ending. */
export function addRow(list, values = {}) {
  const row = document.getElementById(`row-${list.dataset.list}`).content.cloneNode(true).firstElementChild;
  writeFields(row, values);
  const id = row.querySelector("[data-key=id]");
  // Collected endings refer to this id, so it never changes.
  if (id) id.value ||= createId();
  list.append(row);
  return row;
}

export function readText(form) {
  const text = {};
  // Skipping unchecked radios lets the checked one give the group's value; otherwise the last one
  // would overwrite it.
  for (const field of form.querySelectorAll("[name]"))
    if (field.type !== "radio" || field.checked) text[field.name] = readField(field);
  for (const list of form.querySelectorAll("[data-list]"))
    text[list.dataset.list] = [...list.children].map(readFields);
  const self = form.querySelector("[data-self]");
  // Here the work itself is the single cast member, so its name comes from the top-level field.
  if (self) text.cast = [{ name: text.name, ...readFields(self) }];
  text.cover = form.dataset.cover ?? "";
  return text;
}

export function writeText(form, text) {
  for (const field of form.querySelectorAll("[name]")) {
    if (field.type === "radio") field.checked = field.value === text[field.name];
    else writeField(field, text[field.name] ?? "");
  }
  for (const list of form.querySelectorAll("[data-list]")) {
    // Old rows go first, or writing twice would double them.
    list.replaceChildren();
    for (const values of text[list.dataset.list]) addRow(list, values);
  }
  const self = form.querySelector("[data-self]");
  if (self && text.cast[0]) writeFields(self, text.cast[0]);
  form.dataset.cover = text.cover;
}
