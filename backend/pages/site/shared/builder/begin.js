import { onAppMessage, openPage, request, tellApp } from "../bridge.js";
import { createId } from "../createId.js";
import { discardUnsaved, listUnsaved, moveUnsaved } from "./unsaved.js";

const leave = () => tellApp("go_back");
document.getElementById("close").onclick = leave;
onAppMessage("back_button_pressed", leave);
// There is nothing to lose here: the app needn't ask.
tellApp("set_state", { canGoBack: false });

const LABELS = { story: "스토리", character: "캐릭터" };

const getAddress = ({ type, workId }) =>
  type === "story"
    ? `/web/builder/story?type=create&storyId=${encodeURIComponent(workId)}`
    : `/web/builder/character?type=create&character=${encodeURIComponent(workId)}`;
const getTitle = ({ type, name }) => name || `이름 없는 ${LABELS[type]}`;

function drawDraft({ profileImage, ...work }) {
  const link = document.createElement("a");
  link.href = getAddress(work);
  const picture = document.createElement("img");
  picture.alt = "";
  if (profileImage) picture.src = profileImage.w200 ?? profileImage.origin;
  const title = document.createElement("span");
  title.textContent = getTitle(work);
  const kind = document.createElement("small");
  kind.textContent = LABELS[work.type];
  title.append(kind);
  link.append(picture, title);
  const row = document.createElement("li");
  row.append(link);
  return row;
}

const createButton = (textContent, className, onclick) =>
  Object.assign(document.createElement("button"), { type: "button", textContent, className, onclick });

/** Words for a work that can't be changed any more: they may go on as a new one. */
function drawLeftWords(work) {
  const row = document.createElement("li");
  row.className = "card";
  const reason = document.createElement("small");
  const choice = document.createElement("div");
  choice.className = "pair";
  function goOn() {
    const workId = createId();
    moveUnsaved(work, workId);
    openPage(getAddress({ ...work, workId }));
  }
  function discard() {
    discardUnsaved(work);
    row.remove();
    showList();
  }
  function offer() {
    reason.textContent = work.refusal;
    choice.replaceChildren(createButton("버리기", "quiet", ask), createButton("새 작품으로 쓰기", "", goOn));
  }
  function ask() {
    reason.textContent = "저장하지 못한 글이 사라져요. 버릴까요?";
    const stay = createButton("취소", "quiet", offer);
    choice.replaceChildren(stay, createButton("버리기", "danger", discard));
    stay.focus();
  }
  offer();
  row.append(getTitle(work), reason, choice);
  return row;
}

/** Deleted, or with the editors: the server says why a work can't be opened. */
async function findRefusal(work) {
  const path = `/api/tavio/builder/works/${encodeURIComponent(work.workId)}?type=${work.type}`;
  const { status, message } = await request("GET", path).catch((error) => error);
  return { ...work, refusal: status === 403 || status === 404 ? message : undefined };
}

const list = document.querySelector(".drafts");
const showList = () => {
  document.getElementById("going-on").hidden = list.childElementCount === 0;
};

// The two ways to begin stand without it.
const { data } = await request("GET", "/api/tavio/builder/works").catch(() => ({}));
if (data) {
  const isKnown = ({ workId }) => data.drafts.some((draft) => draft.workId === workId);
  const unsaved = await Promise.all(
    listUnsaved(data.owner)
      .filter((work) => !isKnown(work))
      .map(findRefusal),
  );
  const draw = (work) => (work.refusal ? drawLeftWords(work) : drawDraft(work));
  list.append(...[...unsaved, ...data.drafts].map(draw));
  showList();
}
