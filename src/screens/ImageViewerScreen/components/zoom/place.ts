export type Point = { x: number; y: number };
/** How large the picture rests, and how far it is shifted within its magnified frame. */
export type Place = Point & { scale: number };
type Size = { width: number; height: number };

export const REST: Place = { scale: 1, x: 0, y: 0 };
const LARGEST = 5;

const clamp = (value: number, limit: number) => {
  "worklet";
  return Math.min(limit, Math.max(-limit, value));
};

/** The picture's frame keeps covering the screen. */
export function keepCovering({ scale, x, y }: Place, { width, height }: Size): Place {
  "worklet";
  const share = (1 - 1 / scale) / 2;
  return { scale, x: clamp(x, width * share), y: clamp(y, height * share) };
}

/** Magnifies about a point of the screen, told from its middle: what lies under the finger stays there. */
export function zoomAt(place: Place, point: Point, wanted: number, size: Size): Place {
  "worklet";
  const scale = Math.min(LARGEST, Math.max(1, wanted));
  const shift = 1 / scale - 1 / place.scale;
  return keepCovering({ scale, x: place.x + point.x * shift, y: place.y + point.y * shift }, size);
}
