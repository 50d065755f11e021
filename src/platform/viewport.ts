/** Images load before they scroll into view. Vertical and horizontal distance. */
const LOAD_DISTANCE = "700px 250px";

function createObserver(margin: string) {
  // Without `scrollMargin`, elements in scroll containers only intersect when they are visible.
  if (!("IntersectionObserver" in globalThis && "scrollMargin" in IntersectionObserver.prototype)) return;
  const callbacks = new WeakMap<Element, () => void>();
  const observer = new IntersectionObserver(
    (entries) => {
      for (const { isIntersecting, target } of entries) {
        if (!isIntersecting) continue;
        observer.unobserve(target);
        callbacks.get(target)?.();
      }
    },
    { rootMargin: margin, scrollMargin: margin },
  );
  /** Calls `onEnter` once. Returns a function that stops observing. */
  return (element: Element, onEnter: () => void) => {
    callbacks.set(element, onEnter);
    observer.observe(element);
    return () => observer.unobserve(element);
  };
}

/** Undefined in browsers without support. */
export const whenNearViewport = createObserver(LOAD_DISTANCE);
export const whenInViewport = createObserver("0px");
