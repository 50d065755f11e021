import { onAppMessage, openPage, request, tellApp } from "../bridge.js";
import { askInPlace, createButton, takeOut } from "./askInPlace.js";
import { discardUnsaved, findUnsaved, listUnsaved, moveUnsaved } from "./unsaved.js";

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

const getPath = ({ workId }) => `/api/tavio/builder/works/${encodeURIComponent(workId)}`;
const getDraftPath = ({ type, workId }) =>
  type === "story"
    ? `/api/tavio/temp-stories/${encodeURIComponent(workId)}`
    : `/api/tavio/characters/${encodeURIComponent(workId)}/drafts`;

/** Words for a work that can't be changed any more: they may go on as a new one. */
function drawLeftWords(work) {
  const row = document.createElement("li");
  row.className = "card";
  const reason = document.createElement("small");
  reason.setAttribute("role", "status");
  reason.textContent = work.refusal;
  /** On the server first: what stays on the device is still there when that fails. */
  const settle = (method, path, finish) =>
    request(method, path, { type: work.type }).then(finish, ({ message }) => {
      reason.textContent = message;
    });
  const goOn = () =>
    settle("POST", `${getPath(work)}/move`, ({ data: { workId } }) => {
      moveUnsaved(work, workId);
      openPage(getAddress({ ...work, workId }));
    });
  const discard = () =>
    settle("DELETE", getDraftPath(work), () => {
      discardUnsaved(work);
      takeOut(row, document.querySelector(".choice"));
      showList();
    });
  const choice = document.createElement("div");
  choice.className = "pair";
  choice.append(
    createButton("버리기", "quiet", () =>
      askInPlace(choice, "쓴 글이 사라져요. 버릴까요?", "버리기", discard),
    ),
    createButton("새 작품으로 쓰기", "", goOn),
  );
  row.append(getTitle(work), reason, choice);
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
    list.append(work.refusal ? drawLeftWords(work) : drawDraft(work));
  showList();
}
