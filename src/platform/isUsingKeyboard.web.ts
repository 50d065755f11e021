const page = document.documentElement;

/** Typing into an input doesn't count as keyboard navigation. */
const isTyping = ({ key, target }: KeyboardEvent) =>
  key !== "Tab" && (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement);

addEventListener("pointerdown", () => page.setAttribute("data-by-hand", ""), true);
addEventListener("keydown", (event) => isTyping(event) || page.removeAttribute("data-by-hand"), true);
addEventListener("keyup", ({ key }) => {
  if (key === "Tab") document.activeElement?.scrollIntoView({ block: "nearest", inline: "nearest" });
});

/** The page's stylesheet hides focus rings while `data-by-hand` is set. */
export const isUsingKeyboard = () => !page.hasAttribute("data-by-hand");
