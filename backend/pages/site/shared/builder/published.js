/*
 * Replaces the content of main with a confirmation once a work is published. The markup is fixed
 * and goes in first, then the cover, status text and button handlers are attached to it. Both
 * buttons leave through app commands.
 */
import { commandApp } from "../bridge.js";

const SCREENS = { story: "StoryInfoScreen", character: "CharacterInfoScreen" };
const STATUS_TEXTS = {
  public: "이제 누구나 찾고 플레이할 수 있어요.",
  linkonly: "링크를 아는 사람이 볼 수 있어요.",
  private: "나만 볼 수 있어요. 내 작품에서 언제든 공개해요.",
  blocked: "운영 정책에 의해 이용이 제한된 작품이에요. 제한이 풀리면 플레이할 수 있어요.",
};

/** Replaces the form after publishing. */
export function showPublished({ type, workId, visibility, status, coverUrl }) {
  const main = document.querySelector("main");
  main.innerHTML = `<section class="done" role="status"><img alt=""><h1>발행했어요</h1><p></p></section>
<div class="bottom"><button type="button">작품 보러 가기</button><button type="button" class="quiet">내 작품으로</button></div>`;
  main.querySelector("img").src = coverUrl;
  // The status wins over the chosen visibility: "blocked" with "public" shows the restriction. A
  // status without a text falls back to the visibility.
  main.querySelector("p").textContent = STATUS_TEXTS[status] ?? STATUS_TEXTS[visibility];
  const [openWork, openList] = main.querySelectorAll("button");
  openWork.onclick = () => commandApp("replace", SCREENS[type], { characterId: workId });
  openList.onclick = () => commandApp("navigate", "BottomTabNavigator", { screen: "MyContentScreen" });
  document.getElementById("preview").hidden = true;
  document.getElementById("state").textContent = "";
  scrollTo(0, 0);
  openWork.focus();
}
