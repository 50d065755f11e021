import { swallowClick } from "./swallowClick";

/** Shorter ones are clicks with an unsteady hand. */
const SHORTEST_DRAG = 6;
/** How far a strip glides on after its release, in milliseconds of its speed. */
const GLIDE_MS = 180;
const SCROLLING = ["auto", "scroll"];

function findStrip(from: Element): Element | undefined {
  // It is selected with the mouse.
  if (getComputedStyle(from).userSelect === "text") return undefined;
  for (let element: Element | null = from; element; element = element.parentElement) {
    if (element.matches("input, textarea, [contenteditable=true], [role=slider]")) return undefined;
    if (element.scrollWidth <= element.clientWidth) continue;
    const { overflowX, scrollSnapType } = getComputedStyle(element);
    // Pages that snap are turned in another way.
    if (SCROLLING.includes(overflowX)) return scrollSnapType === "none" ? element : undefined;
  }
  return undefined;
}

/** A plain mouse can't scroll sideways. So every row of the app can be dragged with it, as with a finger. */
window.addEventListener("pointerdown", ({ pointerType, button, target, clientX, clientY }) => {
  const strip = pointerType === "mouse" && button === 0 ? findStrip(target as Element) : undefined;
  if (!strip) return;
  const start = strip.scrollLeft;
  let last = { x: clientX, time: performance.now(), speed: 0 };
  let isDragging = false;

  const move = (event: PointerEvent) => {
    const way = event.clientX - clientX;
    if (!isDragging) {
      if (Math.abs(way) < SHORTEST_DRAG || Math.abs(way) < Math.abs(event.clientY - clientY)) return;
      isDragging = true;
      swallowClick();
    }
    const time = performance.now();
    last = { x: event.clientX, time, speed: (event.clientX - last.x) / Math.max(time - last.time, 1) };
    strip.scrollLeft = start - way;
  };
  const end = () => {
    window.removeEventListener("pointermove", move);
    window.removeEventListener("pointerup", end);
    window.removeEventListener("pointercancel", end);
    const isStill = performance.now() - last.time > 50;
    if (isDragging && !isStill) strip.scrollBy({ left: -last.speed * GLIDE_MS, behavior: "smooth" });
  };
  window.addEventListener("pointermove", move);
  window.addEventListener("pointerup", end);
  window.addEventListener("pointercancel", end);
});
