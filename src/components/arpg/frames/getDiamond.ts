/** SVG path of a diamond around a point; `width` and `height` are half its size. */
export const getDiamond = (x: number, y: number, width: number, height = width) =>
  `M${x} ${y - height}L${x + width} ${y}L${x} ${y + height}L${x - width} ${y}Z`;
