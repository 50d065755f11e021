export const hasMouse = () => window.matchMedia("(pointer: fine)").matches;

/** Call it during a drag or long press, whose release would fire a click. */
export function preventNextClick() {
  const cancel = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  window.addEventListener("click", cancel, { capture: true, once: true });
  const stop = () => window.removeEventListener("click", cancel, true);
  // Touch drags fire no click, so the next press has to work again.
  window.addEventListener("pointerdown", stop, { capture: true, once: true });
  window.addEventListener("keydown", stop, { capture: true, once: true });
}

/** In pixels. Shorter movements are clicks. */
const MIN_DRAG = 6;
/** After the release, scrolling continues by the distance of so many milliseconds. */
const MOMENTUM_MS = 180;
const SCROLLABLE = ["auto", "scroll"];

function findScroller(from: Element): Element | undefined {
  // Dragging selects text there.
  if (getComputedStyle(from).userSelect === "text") return undefined;
  for (let element: Element | null = from; element; element = element.parentElement) {
    if (element.matches("input, textarea, [contenteditable=true], [role=slider]")) return undefined;
    if (element.scrollWidth <= element.clientWidth) continue;
    const { overflowX, scrollSnapType } = getComputedStyle(element);
    // Pagers handle drags themselves.
    if (SCROLLABLE.includes(overflowX)) return scrollSnapType === "none" ? element : undefined;
  }
  return undefined;
}

// Most mice can't scroll horizontally, so horizontal scrollers can be dragged.
window.addEventListener("pointerdown", ({ pointerType, button, target, clientX, clientY }) => {
  const scroller = pointerType === "mouse" && button === 0 ? findScroller(target as Element) : undefined;
  if (!scroller) return;
  const start = scroller.scrollLeft;
  let last = { x: clientX, time: performance.now(), speed: 0 };
  let isDragging = false;

  const move = (event: PointerEvent) => {
    const distance = event.clientX - clientX;
    if (!isDragging) {
      if (Math.abs(distance) < MIN_DRAG || Math.abs(distance) < Math.abs(event.clientY - clientY)) return;
      isDragging = true;
      preventNextClick();
    }
    const time = performance.now();
    last = { x: event.clientX, time, speed: (event.clientX - last.x) / Math.max(time - last.time, 1) };
    scroller.scrollLeft = start - distance;
  };
  const end = () => {
    window.removeEventListener("pointermove", move);
    window.removeEventListener("pointerup", end);
    window.removeEventListener("pointercancel", end);
    const isStill = performance.now() - last.time > 50;
    if (isDragging && !isStill) scroller.scrollBy({ left: -last.speed * MOMENTUM_MS, behavior: "smooth" });
  };
  window.addEventListener("pointermove", move);
  window.addEventListener("pointerup", end);
  window.addEventListener("pointercancel", end);
});
