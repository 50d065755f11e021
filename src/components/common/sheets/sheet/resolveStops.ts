/** Where a sheet rests: at its content's height, at a share of the window, or at a height in points. */
export type SheetStop = "auto" | `${number}%` | number;

type Measures = {
  window: number;
  /** What the window leaves free for a sheet. */
  room: number;
  /** The content's own height. */
  content: number;
};

const getHeight = (stop: SheetStop, { window, content }: Measures) => {
  if (stop === "auto") return content;
  return typeof stop === "number" ? stop : (window * Number.parseFloat(stop)) / 100;
};

/** The stops in points. A sheet that fits its content is never lower than the content. */
export function resolveStops(stops: readonly SheetStop[], measures: Measures): number[] {
  const least = stops.includes("auto") ? measures.content : 0;
  return stops.map((stop) => Math.min(Math.max(getHeight(stop, measures), least), measures.room));
}
