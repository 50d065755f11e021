/** Base, light, shadow and line colour of each skin tone in the portraits. */
const SKINS = [
  ["#F8DCCB", "#FFEEDD", "#C98F93", "#A4605F"],
  ["#F2C9A6", "#FFE0BF", "#BC7A66", "#93503F"],
  ["#F3DCD6", "#FFF0E2", "#A48DB8", "#8B5C74"],
  ["#DDA57C", "#F5C799", "#9A5B4A", "#743B2E"],
  ["#A9683F", "#DE9A62", "#4E2746", "#4A1E22"],
  ["#B9434A", "#FF9A5E", "#3A1646", "#4A1024"],
  ["#6FD3CC", "#B4F3DF", "#3F6FB4", "#21557E"],
  ["#F3D9E2", "#FFF2E6", "#8A7AC6", "#7A4C86"],
  ["#E4DFF4", "#FBFAFF", "#8A7CBE", "#5A4C96"],
  ["#3F9F90", "#8FE6C0", "#17605E", "#0F4648"],
];

/** From dark to light. */
export const hairColors = {
  black: ["#160C16", "#2E1A26", "#6E3A50"],
  brown: ["#3E2014", "#6B3F2A", "#A8683E"],
  blond: ["#9A6420", "#DDA542", "#FFDC82"],
  red: ["#6E1A2E", "#C0423E", "#F98A60"],
  blue: ["#151D4A", "#2A3880", "#4C66BE"],
  silver: ["#9FA8D8", "#E4EAFA", "#FFFFFF"],
  pink: ["#8A3A5E", "#E88AB0", "#FFC6DA"],
};
export type HairColor = keyof typeof hairColors;

function repaint(drawing: string, from: readonly string[] = [], to: readonly string[] = []): string {
  const colors = new Map(from.map((color, index) => [color, to[index] ?? color]));
  return drawing.replace(/#[\dA-F]{6}/g, (color) => colors.get(color) ?? color);
}

const findSkin = (portrait: string) => SKINS.find(([own = ""]) => portrait.includes(own));

const findHair = (portrait: string) => {
  const [, gradient = ""] = /-h2"(.*?)<\/linearGradient>/.exec(portrait) ?? [];
  return [...gradient.matchAll(/#[\dA-F]{6}/g)].slice(0, 3).map(([color]) => color);
};

/** Positions of a group, with and without its tags. */
function findGroup(drawing: string, opening: string) {
  const start = drawing.indexOf(opening);
  const tags = /<g[ >]|<\/g>/g;
  tags.lastIndex = start;
  let depth = 0;
  let end = start;
  do {
    const tag = tags.exec(drawing);
    depth += tag?.[0] === "</g>" ? -1 : 1;
    end = tags.lastIndex;
  } while (depth > 0);
  return { start, opened: drawing.indexOf(">", start) + 1, closed: end - "</g>".length, end };
}

function replaceGroup(drawing: string, id: string, source: string): string {
  const [to, from] = [findGroup(drawing, `<g id="${id}"`), findGroup(source, `<g id="${id}"`)];
  return drawing.slice(0, to.opened) + source.slice(from.opened, from.closed) + drawing.slice(to.closed);
}

function removeGroups(drawing: string, kind: string): string {
  const opening = `<g class="${kind}"`;
  if (!drawing.includes(opening)) return drawing;
  const { start, end } = findGroup(drawing, opening);
  return removeGroups(drawing.slice(0, start) + drawing.slice(end), kind);
}

type Choice = {
  hair?: HairColor;
  /** Includes tools that belong to the clothes. */
  isAtWork?: boolean;
};

/**
 * Creates a new portrait with the face of one and the clothes of another. Portraits contain the groups `hair`, for hair
 * behind the body, and `head`. Elements that only suit the original person have the class `own`, tools the class
 * `held`.
 */
export function blendPortraits(face: string, clothes: string, { hair, isAtWork }: Choice = {}): string {
  const plain = removeGroups(face, "own");
  const from = hair ? repaint(plain, findHair(face), hairColors[hair]) : plain;
  const ownClothes = isAtWork ? removeGroups(clothes, "own") : ["own", "held"].reduce(removeGroups, clothes);
  const dressed = repaint(ownClothes, findSkin(clothes), findSkin(face));
  const [, colors = ""] = /<defs>(.*?)<\/defs>/s.exec(from) ?? [];
  return ["hair", "head"]
    .reduce((drawing, id) => replaceGroup(drawing, id, from), dressed)
    .replace("<defs>", () => `<defs>${colors}`);
}
