/**
 * Swaps a pressed button for a question with two choices. Cancelling puts the same element back,
 * with its handlers; after the other choice the question stays until onYes removes it.
 */
const createButton = (textContent, className, onclick) =>
  Object.assign(document.createElement("button"), { type: "button", textContent, className, onclick });

/** Asks in the place of the pressed button, which comes back after "취소". */
export function askInPlace(pressed, question, label, onYes) {
  const asking = document.createElement("div");
  asking.className = "asking";
  const text = document.createElement("p");
  text.textContent = question;
  const choice = document.createElement("div");
  choice.className = "pair";
  const stay = createButton("취소", "quiet", () => {
    asking.replaceWith(pressed);
    pressed.focus();
  });
  choice.append(stay, createButton(label, "danger", onYes));
  asking.append(text, choice);
  pressed.replaceWith(asking);
  // Starts on the cancel button, so a hasty Enter doesn't confirm.
  stay.focus();
}
