const open = [];

// A browser's back button would leave the whole page: each sheet is a step of its own. Phones hand the press over.
const hasSteps = !window.ReactNativeWebView;
const countSteps = () => history.state?.sheets ?? 0;
addEventListener("popstate", () => {
  if (open.length > countSteps()) closeSheet();
});

/** A sheet over the page; `onClose` hears when it goes, however that happens. */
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
    open.splice(open.indexOf(dialog), 1);
    dialog.remove();
    if (countSteps() > open.length) history.back();
    onClose?.();
  };
  document.body.append(dialog);
  dialog.showModal();
  open.push(dialog);
  if (hasSteps) history.pushState({ sheets: open.length }, "");
  return { sheet, close: () => dialog.close() };
}

/** Closes what lies on top; false when the page itself is in front. */
export function closeSheet() {
  const top = open.at(-1);
  top?.close();
  return top !== undefined;
}
