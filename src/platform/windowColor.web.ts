/** Colours the page behind the app, which shows where a finger pulls it beyond its end. */
export function setWindowColor(color: string) {
  document.body.style.backgroundColor = color;
}
