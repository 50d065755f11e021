/*
 * Runs the builder page for a story or a character; data-type on the form decides which. start()
 * loads the work, fills the form and creates the saver, and only then are the form's input and
 * submit events connected. From there edits reach saver.handleChange, which reads the whole form
 * again through readText. Publishing and leaving both flush the saver first. One error element is
 * shared by covers and publishing, and moves to wherever the problem is.
 */
import { commandApp, onAppMessage, request, stepBack, tellApp } from "../bridge.js";
import { createId } from "../createId.js";
import { coverSources } from "./cover.js";
import { openPreview } from "./preview.js";
import { showPublished } from "./published.js";
import { createSaver, findUnsaved } from "./saving.js";
import { closeSheet, confirmInPlace } from "./sheets.js";
import { addRow, readText, writeText } from "./text.js";

const form = document.getElementById("work");
const error = form.querySelector(".error");
const state = document.getElementById("state");
const { type } = form.dataset;
const query = new URLSearchParams(location.search);
const idName = type === "story" ? "storyId" : "character";
const workId = query.get(idName) ?? createId();
const isFromStartPage = query.get("from") === "new";
/**
 * Undefined until start() has loaded the work, so code that can run earlier, such as leave(), uses
 * "?.".
 */
let saver;

if (!query.has(idName)) {
  // After a reload the page opens the same work.
  query.set(idName, workId);
  // Replaces the history entry instead of adding one, so going back doesn't land on the address
  // without an id.
  history.replaceState(null, "", `?${query}`);
}

let lastReason;
const STATES = { changed: "", saving: "저장하는 중", saved: "저장됨", failed: "저장하지 못했어요" };
function showState(name, reason) {
  state.textContent = STATES[name];
  state.className = name;
  // Errors that a retry can't solve need a toast, since the status may be out of view.
  const isNew = reason?.status < 500 && reason.message !== lastReason;
  if (isNew) tellApp("show_toast", { title: reason.message });
  if (reason || name === "saved") lastReason = reason?.message;
}

const MAX_WAIT_MS = 4000;
const failAfter = (ms) => new Promise((_resolve, reject) => setTimeout(reject, ms));

/** Saves and closes the page. If that fails, the app asks for confirmation. */
async function leave() {
  // A back press that closes a sheet ends here and leaves the page open.
  if (closeSheet()) return;
  try {
    // Before the work has loaded there is no saver, and the race is won at once by undefined, so
    // leaving isn't held up.
    await Promise.race([saver?.flush(), failAfter(MAX_WAIT_MS)]);
  } catch {
    return commandApp("goBack");
  }
  if (isFromStartPage && saver?.isUntouched()) stepBack();
  else tellApp("go_back");
}

const picture = form.querySelector(".cover .picture");
/**
 * A chosen cover comes first. Stories otherwise fall back to the portrait under their id,
 * characters to no picture.
 */
const getCoverUrl = () =>
  form.dataset.cover || (type === "story" ? `/cdn/stories/${encodeURIComponent(workId)}/portrait.webp` : "");
function showCover() {
  const url = getCoverUrl();
  // Decoding first keeps encoded addresses from being encoded twice: a%20b stays a%20b instead of
  // becoming a%2520b. Encoding also turns double quotes into %22, so they can't end the CSS
  // string.
  picture.style.backgroundImage = url && `url("${encodeURI(decodeURI(url))}")`;
}
async function changeCover(source, button) {
  error.textContent = "";
  try {
    const url = await coverSources[source]({
      type,
      text: readText(form),
      // Not earlier, since a cancelled file dialog has no event.
      onStart: () => {
        button.disabled = true;
      },
    });
    if (!url) return;
    form.dataset.cover = url;
    showCover();
    // Setting a data attribute fires no input event, so the saver has to be told.
    saver.handleChange();
  } catch ({ message }) {
    error.textContent = message;
    picture.closest(".cover").append(error);
    error.scrollIntoView({ block: "nearest" });
  } finally {
    button.disabled = false;
  }
}

/** Explains why a long text was cut when pasted. */
function showLengthLimit({ target }) {
  // maxLength is -1 for fields without a limit. The mark in data-full limits the toast to once,
  // until the text is shorter than the limit again.
  const isFull = target.maxLength > 0 && target.value.length >= target.maxLength;
  if (isFull && !target.dataset.full)
    tellApp("show_toast", { title: `여기에는 ${target.maxLength.toLocaleString()}자까지 쓸 수 있어요` });
  target.dataset.full = isFull ? "yes" : "";
}

/** Removes the error when the user edits its field. */
function clearError({ target }) {
  // An error placed directly in the form belongs to no field, and the form contains them all, so
  // any edit would clear it.
  if (error.parentElement.contains(target) && error.parentElement !== form) error.textContent = "";
}

/**
 * Has to run after every change to the number of rows: with data-most at 5, the add button
 * disappears at the fifth row and returns when one is removed.
 */
function updateRows() {
  for (const button of form.querySelectorAll("[data-add]"))
    button.hidden =
      form.querySelector(`[data-list=${button.dataset.add}]`).childElementCount >=
      Number(button.dataset.most);
}
function removeRow(row) {
  row.remove();
  updateRows();
  saver.handleChange();
}
form.addEventListener("click", ({ target }) => {
  const button = target.closest("button");
  if (button?.dataset.add) {
    const row = addRow(form.querySelector(`[data-list=${button.dataset.add}]`));
    row.querySelector("input").focus();
    updateRows();
    saver.handleChange();
  } else if (button?.classList.contains("remove")) {
    const row = button.closest("fieldset");
    // Hidden inputs don't count, since their values aren't something the user typed.
    const isEmpty = [...row.querySelectorAll("input:not([type=hidden]), textarea")].every(
      ({ value }) => !value.trim(),
    );
    if (isEmpty) removeRow(row);
    else confirmInPlace(button, "여기 쓴 글이 사라져요. 뺄까요?", "빼기", () => removeRow(row));
  }
});

/** Shows an error below its field. */
function showError({ message, data }) {
  error.textContent = message;
  // The server's error names the field, matched by name or by data-field for groups. Errors
  // without a match go above the publish button.
  const field = data?.field && form.querySelector(`[name="${data.field}"], [data-field="${data.field}"]`);
  const place = field?.closest("label, [data-field]");
  if (place) place.append(error);
  else document.getElementById("publish").before(error);
  (place ?? error).scrollIntoView({ block: "center", behavior: "smooth" });
  // A group can't take the focus itself, so its first input or button does. Without preventScroll,
  // focusing would interrupt the smooth scrolling.
  (field?.matches("input, textarea") ? field : field?.querySelector("input, button"))?.focus({
    preventScroll: true,
  });
}

async function publish(event) {
  event.preventDefault();
  const button = document.getElementById("publish");
  button.disabled = true;
  error.textContent = "";
  try {
    // The publish request carries only the type, not the text, so the latest edits must be saved
    // before it. If saving fails, nothing is published and the reason is shown.
    await saver.flush();
    const path = `/api/tavio/builder/works/${encodeURIComponent(workId)}/publish`;
    const { data } = await request("POST", path, { type });
    tellApp("track_event", { event: "publish_work", properties: { type, work_id: workId } });
    showPublished({ ...data, type, coverUrl: getCoverUrl() });
  } catch (error) {
    showError(error);
  } finally {
    button.disabled = false;
  }
}

/** Fan fiction becomes public with the author's consent only, which the app asks for. */
function disablePublic() {
  const { visibility } = form.elements;
  // Moves the choice first, because disabling a radio button doesn't uncheck it.
  if (visibility.value === "public") visibility.value = "linkonly";
  form.querySelector("[name=visibility][value=public]").disabled = true;
  document.getElementById("consent").hidden = false;
}

async function start() {
  const path = `/api/tavio/builder/works/${encodeURIComponent(workId)}`;
  const { data } = await request("GET", `${path}?type=${type}`);
  const unsaved = findUnsaved(data);
  const work = { ...data, seriesId: query.get("seriesId") ?? unsaved?.seriesId };
  const fillForm = (text) => {
    writeText(form, text);
    // Part of filling the form, so the restriction is applied again after the unsaved text is
    // written.
    if (data.needsConsent || (work.seriesId && !data.isRegistered)) disablePublic();
  };
  fillForm(data.text);
  if (form.querySelector("[data-list=cast]:empty")) addRow(form.querySelector("[data-list=cast]"));
  for (const part of form.querySelectorAll(".told")) part.hidden = data.isPageOnly;
  if (data.isRegistered) {
    document.getElementById("publish").textContent = "수정한 내용 발행하기";
    document.getElementById("note").hidden = false;
  }
  // Created while the form still holds the server's text. The unsaved text goes in afterwards, and
  // the call to handleChange below lets the saver notice the difference.
  saver = createSaver({ work, read: () => readText(form), onState: showState });
  if (unsaved) fillForm(unsaved.text);
  showCover();
  updateRows();
  saver.handleChange();
  form.addEventListener("input", saver.handleChange);
  form.addEventListener("input", showLengthLimit);
  form.addEventListener("input", clearError);
  form.addEventListener("change", saver.handleChange);
  form.onsubmit = publish;
  document.body.classList.add("ready");
}

document.getElementById("close").onclick = leave;
onAppMessage("back_button_pressed", leave);
document.getElementById("preview").onclick = () =>
  openPreview({
    type,
    text: readText(form),
    coverUrl: getCoverUrl(),
    genreName: form.elements.genre.selectedOptions[0].textContent,
  });
// The keys of coverSources double as button ids, so a new source needs a button with the same id
// in the page.
for (const source of Object.keys(coverSources)) {
  const button = document.getElementById(source);
  button.onclick = () => changeCover(source, button);
}
// Goes through the upload button, so pressing the picture does nothing while that button is
// disabled.
picture.onclick = () => document.getElementById("upload").click();

start().then(
  () => tellApp("set_state", { canGoBack: false }),
  ({ message }) => {
    tellApp("set_state", { canGoBack: false });
    const main = document.querySelector("main");
    main.innerHTML = `<h1>작품을 열지 못했어요</h1><p></p><button type="button">다시 시도</button>`;
    // Set as text, so markup in a message isn't parsed as HTML.
    main.querySelector("p").textContent = message;
    main.querySelector("button").onclick = () => location.reload();
    document.getElementById("preview").hidden = true;
  },
);
