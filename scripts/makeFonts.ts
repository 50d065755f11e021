import { cpSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";

const TARGET = "public/fonts";
const PRETENDARD = "node_modules/pretendard/dist/web/variable";
const HANDWRITING = "node_modules/@fontsource/gaegu/files";
const NOVEL = "node_modules/@fontsource/nanum-myeongjo";

/** The faces of story text. No package has those of KoPub Batang and Maru Buri: Nanum Myeongjo stands in. */
const NOVEL_FACES = {
  400: ["NanumMyeongjo", "KoPubBatang-Light", "KoPubBatang-Medium", "MaruBuri-Regular"],
  700: ["NanumMyeongjo-Bold", "KoPubBatang-Bold", "MaruBuri-SemiBold", "MaruBuri-Bold"],
};

const face = (family: string, weight: number | string, url: string, range = "") =>
  `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url(${url}) format("woff2")${range}}`;

/** In a stylesheet of its own, which the app asks for when a text needs it. */
function makeNovelFonts() {
  const rules: string[] = [];
  for (const [weight, families] of Object.entries(NOVEL_FACES)) {
    const css = readFileSync(`${NOVEL}/${weight}.css`, "utf8");
    for (const [, file = "", range = ""] of css.matchAll(
      /files\/([^)]+\.woff2)\)[^;]*;\s*unicode-range:\s*([^;]+);/g,
    )) {
      cpSync(`${NOVEL}/files/${file}`, `${TARGET}/${file}`);
      for (const family of families) rules.push(face(family, 400, file, `;unicode-range:${range}`));
    }
  }
  writeFileSync(`${TARGET}/novel.css`, rules.join("\n"));
}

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
    rules.push(face("Pretendard", "45 920", file, `;unicode-range:${range.replace(/\s+/g, "")}`));
  }
  for (const script of ["korean", "latin"]) {
    const file = `gaegu-${script}-400-normal.woff2`;
    cpSync(`${HANDWRITING}/${file}`, `${TARGET}/${file}`);
    const range = script === "latin" ? ";unicode-range:U+0000-00FF" : "";
    rules.push(face("omyu_pretty", 400, file, range));
  }
  writeFileSync(`${TARGET}/fonts.css`, rules.join("\n"));
  makeNovelFonts();
}
