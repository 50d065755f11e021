import { cpSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";

const TARGET = "public/fonts";
const PRETENDARD = "node_modules/pretendard/dist/web/variable";
const HANDWRITING = "node_modules/@fontsource/gaegu/files";

const FACES = {
  Thin: 100,
  ExtraLight: 200,
  Light: 300,
  Regular: 400,
  Medium: 500,
  SemiBold: 600,
  Bold: 700,
  ExtraBold: 800,
  Black: 900,
};

const face = (family: string, weight: number, url: string, range = "") =>
  `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url(${url}) format("woff2")${range}}`;

/** Writes the web fonts into public/fonts: one variable font in pieces, so that a text fetches only what it needs. */
export function makeFonts() {
  rmSync(TARGET, { recursive: true, force: true });
  mkdirSync(TARGET, { recursive: true });
  for (const file of readdirSync(`${PRETENDARD}/woff2-dynamic-subset`)) {
    cpSync(`${PRETENDARD}/woff2-dynamic-subset/${file}`, `${TARGET}/${file}`);
  }

  const css = readFileSync(`${PRETENDARD}/pretendardvariable-dynamic-subset.css`, "utf8");
  const rules: string[] = [];
  for (const [, file = "", range = ""] of css.matchAll(
    /woff2-dynamic-subset\/([^)]+)\)[^;]*;\s*unicode-range:\s*([^;]+);/g,
  )) {
    // The faces of one piece stand together, which compresses well.
    for (const [name, weight] of Object.entries(FACES)) {
      rules.push(face(`Pretendard-${name}`, weight, file, `;unicode-range:${range.replace(/\s+/g, "")}`));
    }
  }
  for (const script of ["korean", "latin"]) {
    const file = `gaegu-${script}-400-normal.woff2`;
    cpSync(`${HANDWRITING}/${file}`, `${TARGET}/${file}`);
    const range = script === "latin" ? ";unicode-range:U+0000-00FF" : "";
    rules.push(face("omyu_pretty", 400, file, range));
  }
  writeFileSync(`${TARGET}/fonts.css`, rules.join("\n"));
}
