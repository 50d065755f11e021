/** What a thumb brings into sight before a picture could arrive: above and below, to the sides. */
const AHEAD = "700px 250px";

const waiting = new WeakMap<Element, () => void>();

function createObserver(): IntersectionObserver | undefined {
  // Without it a list hides what lies outside of it, however near.
  if (!("IntersectionObserver" in globalThis && "scrollMargin" in IntersectionObserver.prototype)) return;
  const options = { rootMargin: AHEAD, scrollMargin: AHEAD };
  return new IntersectionObserver((entries, observer) => {
    for (const { isIntersecting, target } of entries) {
      if (!isIntersecting) continue;
      observer.unobserve(target);
      waiting.get(target)?.();
    }
  }, options);
}
const observer = createObserver();

/** Whether this browser can tell. */
export const canTellNearness = Boolean(observer);

/** Calls back once, when the element is nearly in sight; answers how to stop waiting for it. */
export function whenNear(element: Element, onNear: () => void): () => void {
  waiting.set(element, onNear);
  observer?.observe(element);
  return () => observer?.unobserve(element);
}
