/** Nothing for a picture without an area, which some formats report. */
export function getAspectRatio(size?: { width?: number; height?: number } | null) {
  const { width = 0, height = 0 } = size ?? {};
  return width > 0 && height > 0 ? width / height : undefined;
}
