import { onAppMessage, request, tellApp } from "../bridge.js";
import { listUnsaved } from "./unsaved.js";

const leave = () => tellApp("go_back");
document.getElementById("close").onclick = leave;
onAppMessage("back_button_pressed", leave);
// There is nothing to lose here: the app needn't ask.
tellApp("set_state", { canGoBack: false });

const LABELS = { story: "스토리", character: "캐릭터" };

function drawDraft({ type, workId, name, profileImage, isRegistered }) {
  const link = document.createElement("a");
  link.href =
    type === "story"
      ? `/web/builder/story?type=create&storyId=${encodeURIComponent(workId)}`
      : `/web/builder/character?type=create&character=${encodeURIComponent(workId)}`;
  const picture = document.createElement("img");
  picture.alt = "";
  if (profileImage) picture.src = profileImage.w200 ?? profileImage.origin;
  const title = document.createElement("span");
  title.textContent = name || `이름 없는 ${LABELS[type]}`;
  const kind = document.createElement("small");
  kind.textContent = isRegistered ? `${LABELS[type]} · 발행하지 않은 수정` : LABELS[type];
  title.append(kind);
  link.append(picture, title);
  const row = document.createElement("li");
  row.append(link);
  return row;
}

// The two ways to begin stand without it.
const { data } = await request("GET", "/api/tavio/builder/works").catch(() => ({}));
if (data) {
  const isKnown = ({ workId }) => data.drafts.some((draft) => draft.workId === workId);
  const drafts = [...listUnsaved(data.owner).filter((work) => !isKnown(work)), ...data.drafts];
  document.querySelector(".drafts").append(...drafts.map(drawDraft));
  document.getElementById("going-on").hidden = drafts.length === 0;
}
