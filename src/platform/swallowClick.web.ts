/** For a drag that has begun: at its end the browser reports a click on what lies under the mouse. */
export function swallowClick() {
  const swallow = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  const end = () => {
    // The click comes right after the release.
    setTimeout(() => window.removeEventListener("click", swallow, true));
    window.removeEventListener("pointerup", end);
    window.removeEventListener("pointercancel", end);
  };
  window.addEventListener("click", swallow, true);
  window.addEventListener("pointerup", end);
  window.addEventListener("pointercancel", end);
}
