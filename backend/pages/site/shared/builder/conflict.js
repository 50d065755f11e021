import { tellApp } from "../bridge.js";
import { createButton, ignoreHaste } from "./askInPlace.js";

const find = () => document.getElementById("conflict");

/** Asks which words are to stay. Whoever writes on is asked once. */
export function askWhichStays(form, saver) {
  if (find()) return;
  const card = document.createElement("div");
  card.id = "conflict";
  card.className = "card";
  card.tabIndex = -1;
  const question = document.createElement("p");
  question.textContent = "다른 창에서 고친 내용이 있어요.";
  const load = () => saver.giveUp().catch(({ message }) => tellApp("show_toast", { title: message }));
  const keep = () => {
    card.remove();
    void saver.overwrite();
  };
  card.append(
    question,
    createButton("그 내용 불러오기", "quiet", load),
    createButton("여기 쓴 것으로 저장", "", keep),
  );
  ignoreHaste(card);
  form.prepend(card);
  card.scrollIntoView({ block: "center" });
}

/** For whoever can't go on before they have answered. */
export function returnToQuestion() {
  find()?.scrollIntoView({ block: "center", behavior: "smooth" });
  find()?.focus({ preventScroll: true });
}
