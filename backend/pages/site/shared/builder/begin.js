/*
 * Runs the page where an author starts a new work or goes on with an old one. The ways to leave
 * are wired first, so they work while the list is still loading. Then the server's drafts and the
 * works from listUnsaved become one list of links into the story or character builder.
 */
import { onAppMessage, request, tellApp } from "../bridge.js";
import { listUnsaved } from "./saving.js";

const leave = () => tellApp("go_back");
document.getElementById("close").onclick = leave;
onAppMessage("back_button_pressed", leave);
// Nothing to save here, so the app doesn't need to ask.
tellApp("set_state", { canGoBack: false });

const LABELS = { story: "스토리", character: "캐릭터" };

/**
 * Takes works from both sources. A story without a name shows as "이름 없는 스토리", so its link can
 * still be read.
 */
function createDraftLink({ type, workId, name, profileImage, isRegistered }) {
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
  const label = document.createElement("small");
  label.textContent = isRegistered ? `${LABELS[type]} · 발행하지 않은 수정` : LABELS[type];
  title.append(label);
  link.append(picture, title);
  const row = document.createElement("li");
  row.append(link);
  return row;
}

// Without the list, new works can still be started.
const { data } = await request("GET", "/api/tavio/builder/works").catch(() => ({}));
if (data) {
  const isSaved = ({ workId }) => data.drafts.some((draft) => draft.workId === workId);
  // A work in both lists appears once, as the server has it: unsaved A and B with drafts B and C
  // give A, B, C.
  const drafts = [...listUnsaved(data.owner).filter((work) => !isSaved(work)), ...data.drafts];
  document.querySelector(".drafts").append(...drafts.map(createDraftLink));
  document.getElementById("going-on").hidden = drafts.length === 0;
}
