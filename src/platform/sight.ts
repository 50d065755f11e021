/** What a thumb brings into sight before a picture could arrive: above and below, to the sides. */
const AHEAD = "700px 250px";

function createWatch(margin: string) {
  // Without scrollMargin a list hides what lies outside of it, however near.
  if (!("IntersectionObserver" in globalThis && "scrollMargin" in IntersectionObserver.prototype)) return;
  const waiting = new WeakMap<Element, () => void>();
  const observer = new IntersectionObserver(
    (entries) => {
      for (const { isIntersecting, target } of entries) {
        if (!isIntersecting) continue;
        observer.unobserve(target);
        waiting.get(target)?.();
      }
    },
    { rootMargin: margin, scrollMargin: margin },
  );
  /** Calls back once; answers how to stop waiting. */
  return (element: Element, onCome: () => void) => {
    waiting.set(element, onCome);
    observer.observe(element);
    return () => observer.unobserve(element);
  };
}

/** Tells when an element is nearly in sight; undefined where the browser can't. */
export const whenNear = createWatch(AHEAD);
/** Tells when it is in sight. */
export const whenSeen = createWatch("0px");
