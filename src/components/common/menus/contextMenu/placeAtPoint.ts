import type { Point, Size } from "@/components/common/layers/anchor/records";

const EDGE = 16;

const place = (point: number, size: number, room: number) =>
  Math.max(point + size <= room - EDGE ? point : point - size, EDGE);

/** With its corner at the point; on the other side of it where the window ends. */
export const placeAtPoint = ({ x, y }: Point, menu: Size, frame: Size) => ({
  left: place(x, menu.width, frame.width),
  top: place(y, menu.height, frame.height),
});
