const page = document.documentElement;

/** Whoever types into a field that they pressed still uses the mouse or a finger. */
const isTyping = ({ key, target }: KeyboardEvent) =>
  key !== "Tab" && (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement);

addEventListener("pointerdown", () => page.setAttribute("data-by-hand", ""), true);
addEventListener("keydown", (event) => isTyping(event) || page.removeAttribute("data-by-hand"), true);
addEventListener("keyup", ({ key }) => {
  if (key === "Tab") document.activeElement?.scrollIntoView({ block: "nearest", inline: "nearest" });
});

/** Whether somebody moves about with the keyboard. For others the page's styles show no focus that a script has set. */
export const isUsingKeyboard = () => !page.hasAttribute("data-by-hand");
