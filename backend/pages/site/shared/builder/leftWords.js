import { openPage, request } from "../bridge.js";
import { askInPlace, createButton } from "./askInPlace.js";
import { discardUnsaved, moveUnsaved } from "./unsaved.js";

export const LABELS = { story: "스토리", character: "캐릭터" };

export const getAddress = ({ type, workId }) =>
  type === "story"
    ? `/web/builder/story?type=create&storyId=${encodeURIComponent(workId)}`
    : `/web/builder/character?type=create&character=${encodeURIComponent(workId)}`;
export const getTitle = ({ type, name }) => name || `이름 없는 ${LABELS[type]}`;
export const getPath = ({ workId }) => `/api/tavio/builder/works/${encodeURIComponent(workId)}`;

const getDraftPath = ({ type, workId }) =>
  type === "story"
    ? `/api/tavio/temp-stories/${encodeURIComponent(workId)}`
    : `/api/tavio/characters/${encodeURIComponent(workId)}/drafts`;

/** Fills a card with the words for a work that can't be changed any more: they may go on as a new one. */
export function drawLeftWords(card, work, onDiscarded) {
  card.className = "card";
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
      onDiscarded();
    });
  const choice = document.createElement("div");
  choice.className = "pair";
  choice.append(
    createButton("버리기", "quiet", () =>
      askInPlace(choice, "쓴 글이 사라져요. 버릴까요?", "버리기", discard),
    ),
    createButton("새 작품으로 쓰기", "", goOn),
  );
  card.append(getTitle(work), reason, choice);
}
