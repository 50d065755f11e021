export const createButton = (textContent, className, onclick) =>
  Object.assign(document.createElement("button"), { type: "button", textContent, className, onclick });

const STEADY_MS = 500;

/** What has just appeared under a finger isn't meant by it. */
export function ignoreHaste(element) {
  element.ariaDisabled = "true";
  element.addEventListener("click", (event) => element.ariaDisabled && event.stopPropagation(), true);
  setTimeout(() => {
    element.ariaDisabled = null;
  }, STEADY_MS);
}

/** Takes a row out of its list; who goes on by keyboard does so beside it. */
export function takeOut(row, otherwise) {
  const next = row.nextElementSibling ?? row.previousElementSibling;
  if (next) next.tabIndex = -1;
  row.remove();
  (next ?? otherwise).focus();
}

/** Asks before words go, in the place of what was pressed; it comes back for whoever says no. */
export function askInPlace(pressed, question, label, onYes) {
  const asking = document.createElement("div");
  asking.className = "asking";
  const text = document.createElement("p");
  text.textContent = question;
  const choice = document.createElement("div");
  choice.className = "pair";
  const stay = createButton("취소", "quiet", () => {
    asking.replaceWith(pressed);
    (pressed.querySelector("button") ?? pressed).focus();
  });
  choice.append(stay, createButton(label, "danger", onYes));
  asking.append(text, choice);
  ignoreHaste(asking);
  pressed.replaceWith(asking);
  stay.focus();
}
