import { onAppMessage, request, tellApp } from "../bridge.js";
import { takeOut } from "./askInPlace.js";
import { drawLeftWords, getAddress, getPath, getTitle, LABELS } from "./leftWords.js";
import { findUnsaved, listUnsaved } from "./unsaved.js";

const leave = () => tellApp("go_back");
document.getElementById("close").onclick = leave;
onAppMessage("back_button_pressed", leave);
// There is nothing to lose here: the app needn't ask.
tellApp("set_state", { canGoBack: false });

function drawDraft({ profileImage, ...work }) {
  const link = document.createElement("a");
  link.href = getAddress(work);
  const picture = document.createElement("img");
  picture.alt = "";
  picture.src = profileImage.w200 ?? profileImage.origin;
  const title = document.createElement("span");
  title.textContent = getTitle(work);
  const kind = document.createElement("small");
  kind.textContent = work.isRegistered ? `${LABELS[work.type]} · 발행하지 않은 수정` : LABELS[work.type];
  title.append(kind);
  link.append(picture, title);
  const row = document.createElement("li");
  row.append(link);
  return row;
}

function drawLeft(work) {
  const row = document.createElement("li");
  drawLeftWords(row, work, () => {
    takeOut(row, document.querySelector(".choice"));
    showList();
  });
  return row;
}

const list = document.querySelector(".drafts");
const showList = () => {
  document.getElementById("going-on").hidden = list.childElementCount === 0;
};

// The two ways to begin stand without it.
const { data } = await request("GET", "/api/tavio/builder/works").catch(() => ({}));
if (data) {
  const { owner, drafts } = data;
  const isKnown = ({ workId }) => drafts.some((draft) => draft.workId === workId);
  /** Works that the server has no words for, by what it knows of them: some have arrived, and were deleted since. */
  const lookUp = async (work) => {
    const answer = await request("GET", `${getPath(work)}?type=${work.type}`).catch(() => undefined);
    if (!answer) return work;
    const { saves, isRegistered, refusal } = answer.data;
    return findUnsaved({ ...work, saves }) && { ...work, isRegistered, refusal };
  };
  const unsaved = await Promise.all(
    listUnsaved(owner)
      .filter((work) => !isKnown(work))
      .map(lookUp),
  );
  for (const work of [...unsaved.filter(Boolean), ...drafts.map((draft) => ({ ...draft, owner }))])
    list.append(work.refusal ? drawLeft(work) : drawDraft(work));
  showList();
}
