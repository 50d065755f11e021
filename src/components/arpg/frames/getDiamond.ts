/** A path. Half as wide and as high as its last two values. */
export const getDiamond = (x: number, y: number, width: number, height = width) =>
  `M${x} ${y - height}L${x + width} ${y}L${x} ${y + height}L${x - width} ${y}Z`;
