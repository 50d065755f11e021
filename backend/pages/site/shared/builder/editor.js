import { commandApp, onAppMessage, request, stepBack, tellApp } from "../bridge.js";
import { createId } from "../createId.js";
import { askInPlace } from "./askInPlace.js";
import { coverSources } from "./cover.js";
import { createSaver } from "./createSaver.js";
import { closeSheet } from "./openSheet.js";
import { openPreview } from "./preview.js";
import { showPublished } from "./published.js";
import { addRow, readText, writeText } from "./text.js";
import { findUnsaved } from "./unsaved.js";

const form = document.getElementById("work");
const error = form.querySelector(".error");
const state = document.getElementById("state");
const { type } = form.dataset;
const query = new URLSearchParams(location.search);
const idName = type === "story" ? "storyId" : "character";
const workId = query.get(idName) ?? createId();
const isNew = query.get("from") === "new";
let saver;

if (!query.has(idName)) {
  // Loaded again, the page goes on with the same work.
  query.set(idName, workId);
  history.replaceState(null, "", `?${query}`);
}

let lastReason;
const STATES = { changed: "", saving: "저장하는 중", saved: "저장됨", failed: "저장하지 못했어요" };
function showState(name, reason) {
  state.textContent = STATES[name];
  state.className = name;
  // What trying again won't mend is said at once, wherever the author is in the form.
  const isNews = reason?.status < 500 && reason.message !== lastReason;
  if (isNews) tellApp("show_toast", { title: reason.message });
  if (reason || name === "saved") lastReason = reason?.message;
}

const LONGEST_WAIT_MS = 4000;
const failAfter = (ms) => new Promise((_resolve, reject) => setTimeout(reject, ms));

/** Once everything is saved, the app needn't ask. */
async function leave() {
  if (closeSheet()) return;
  try {
    await Promise.race([saver?.flush(), failAfter(LONGEST_WAIT_MS)]);
  } catch {
    return commandApp("goBack");
  }
  if (isNew && saver?.isUntouched()) stepBack();
  else tellApp("go_back");
}

const picture = form.querySelector(".cover .picture");
const getCoverUrl = () =>
  form.dataset.cover || (type === "story" ? `/cdn/stories/${encodeURIComponent(workId)}/portrait.webp` : "");
function showCover() {
  const url = getCoverUrl();
  picture.style.backgroundImage = url && `url("${encodeURI(decodeURI(url))}")`;
}
async function changeCover(source, button) {
  error.textContent = "";
  try {
    const url = await coverSources[source]({
      type,
      text: readText(form),
      // Not before: nobody tells the page that a choice of files was given up.
      onStart: () => {
        button.disabled = true;
      },
    });
    if (!url) return;
    form.dataset.cover = url;
    showCover();
    saver.note();
  } catch ({ message }) {
    error.textContent = message;
    picture.closest(".cover").append(error);
    error.scrollIntoView({ block: "nearest" });
  } finally {
    button.disabled = false;
  }
}

/** A pasted chapter would end in mid-sentence without a word. */
function noteFull({ target }) {
  const isFull = target.maxLength > 0 && target.value.length >= target.maxLength;
  if (isFull && !target.dataset.full)
    tellApp("show_toast", { title: `여기에는 ${target.maxLength.toLocaleString()}자까지 쓸 수 있어요` });
  target.dataset.full = isFull ? "yes" : "";
}

/** What was missing is being written. */
function clearFault({ target }) {
  if (error.parentElement.contains(target) && error.parentElement !== form) error.textContent = "";
}

function updateRows() {
  for (const button of form.querySelectorAll("[data-add]"))
    button.hidden =
      form.querySelector(`[data-list=${button.dataset.add}]`).childElementCount >=
      Number(button.dataset.most);
}
function removeRow(row) {
  row.remove();
  updateRows();
  saver.note();
}
form.addEventListener("click", ({ target }) => {
  const button = target.closest("button");
  if (button?.dataset.add) {
    const row = addRow(form.querySelector(`[data-list=${button.dataset.add}]`));
    row.querySelector("input").focus();
    updateRows();
    saver.note();
  } else if (button?.classList.contains("remove")) {
    const row = button.closest("fieldset");
    const isEmpty = [...row.querySelectorAll("input:not([type=hidden]), textarea")].every(
      ({ value }) => !value.trim(),
    );
    if (isEmpty) removeRow(row);
    else askInPlace(button, "여기 쓴 글이 사라져요. 뺄까요?", "빼기", () => removeRow(row));
  }
});

/** Shows what is missing, where it is missing. */
function showFault({ message, data }) {
  error.textContent = message;
  const field = data?.field && form.querySelector(`[name="${data.field}"], [data-field="${data.field}"]`);
  const place = field?.closest("label, [data-field]");
  if (place) place.append(error);
  else document.getElementById("publish").before(error);
  (place ?? error).scrollIntoView({ block: "center", behavior: "smooth" });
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
    await saver.flush();
    const path = `/api/tavio/builder/works/${encodeURIComponent(workId)}/publish`;
    const { data } = await request("POST", path, { type });
    tellApp("track_event", { event: "publish_work", properties: { type, work_id: workId } });
    showPublished({ ...data, type, coverUrl: getCoverUrl() });
  } catch (fault) {
    showFault(fault);
  } finally {
    button.disabled = false;
  }
}

/** What belongs to somebody's series needs an agreement, which the app asks for. */
function closeToPublic() {
  const { visibility } = form.elements;
  if (visibility.value === "public") visibility.value = "linkonly";
  form.querySelector("[name=visibility][value=public]").disabled = true;
  document.getElementById("consent").hidden = false;
}

async function start() {
  const path = `/api/tavio/builder/works/${encodeURIComponent(workId)}`;
  const { data } = await request("GET", `${path}?type=${type}`);
  const unsaved = findUnsaved(data);
  const work = { ...data, seriesId: query.get("seriesId") ?? unsaved?.seriesId };
  const fill = (text) => {
    writeText(form, text);
    if (data.needsConsent || (work.seriesId && !data.isRegistered)) closeToPublic();
  };
  fill(data.text);
  if (form.querySelector("[data-list=cast]:empty")) addRow(form.querySelector("[data-list=cast]"));
  for (const part of form.querySelectorAll(".told")) part.hidden = data.isPageOnly;
  if (data.isRegistered) {
    document.getElementById("publish").textContent = "수정한 내용 발행하기";
    document.getElementById("note").hidden = false;
  }
  saver = createSaver({ work, read: () => readText(form), onState: showState });
  if (unsaved) fill(unsaved.text);
  showCover();
  updateRows();
  saver.note();
  form.addEventListener("input", saver.note);
  form.addEventListener("input", noteFull);
  form.addEventListener("input", clearFault);
  form.addEventListener("change", saver.note);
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
for (const source of Object.keys(coverSources)) {
  const button = document.getElementById(source);
  button.onclick = () => changeCover(source, button);
}
picture.onclick = () => document.getElementById("upload").click();

start().then(
  () => tellApp("set_state", { canGoBack: false }),
  ({ message }) => {
    tellApp("set_state", { canGoBack: false });
    const main = document.querySelector("main");
    main.innerHTML = `<h1>작품을 열지 못했어요</h1><p></p><button type="button">다시 시도</button>`;
    main.querySelector("p").textContent = message;
    main.querySelector("button").onclick = () => location.reload();
    document.getElementById("preview").hidden = true;
  },
);
