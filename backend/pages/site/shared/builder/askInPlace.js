export const createButton = (textContent, className, onclick) =>
  Object.assign(document.createElement("button"), { type: "button", textContent, className, onclick });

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
  pressed.replaceWith(asking);
  stay.focus();
}
