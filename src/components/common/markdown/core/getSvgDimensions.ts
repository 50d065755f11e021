import { parse } from "react-native-svg";

/** The size that an SVG text gives for itself. */
export function getSvgDimensions(svg: string) {
  const { width, height, viewBox } = parse(svg)?.props ?? {};
  const toNumber = (value: unknown) => Number.parseInt(String(value ?? "0"), 10);
  return { width: toNumber(width), height: toNumber(height), viewBox: String(viewBox ?? "") };
}
