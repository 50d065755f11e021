const openDialogs = [];

// In browsers each sheet has a history entry, so that the back button closes it. Phones send a message instead.
const hasHistory = !window.ReactNativeWebView;
const countHistorySheets = () => history.state?.sheets ?? 0;
addEventListener("popstate", () => {
  if (openDialogs.length > countHistorySheets()) closeSheet();
});

/** Opens a sheet. `onClose` runs however it is closed. */
export function openSheet(title, onClose) {
  const dialog = document.createElement("dialog");
  dialog.className = "sheet";
  const bar = document.createElement("header");
  bar.className = "bar";
  const back = document.createElement("button");
  back.type = "button";
  back.className = "icon";
  back.setAttribute("aria-label", "닫기");
  back.onclick = () => dialog.close();
  const heading = document.createElement("strong");
  heading.textContent = title;
  bar.append(back, heading);
  const sheet = document.createElement("div");
  sheet.className = "content";
  dialog.append(bar, sheet);
  dialog.onclose = () => {
    openDialogs.splice(openDialogs.indexOf(dialog), 1);
    dialog.remove();
    if (countHistorySheets() > openDialogs.length) history.back();
    onClose?.();
  };
  document.body.append(dialog);
  dialog.showModal();
  openDialogs.push(dialog);
  if (hasHistory) history.pushState({ sheets: openDialogs.length }, "");
  return { sheet, close: () => dialog.close() };
}

/** Closes the top sheet. Returns false if there is none. */
export function closeSheet() {
  const top = openDialogs.at(-1);
  top?.close();
  return top !== undefined;
}

const createButton = (textContent, className, onclick) =>
  Object.assign(document.createElement("button"), { type: "button", textContent, className, onclick });

/** Replaces the pressed button by a question until the user has answered. */
export function confirmInPlace(pressed, questionText, label, onConfirm) {
  const question = document.createElement("div");
  question.className = "asking";
  const text = document.createElement("p");
  text.textContent = questionText;
  const choice = document.createElement("div");
  choice.className = "pair";
  const cancel = createButton("취소", "quiet", () => {
    question.replaceWith(pressed);
    pressed.focus();
  });
  choice.append(cancel, createButton(label, "danger", onConfirm));
  question.append(text, choice);
  pressed.replaceWith(question);
  cancel.focus();
}
