import type { ImageStyle } from "@/features/imageGeneration/records";

const NAMES = {
  anime: "애니메이션",
  watercolor: "수채화",
  oil: "유화",
  ink: "수묵화",
  pencil: "연필 스케치",
  manga: "흑백 만화",
  pixel: "픽셀 아트",
  papercut: "종이 오리기",
  retro: "레트로 포스터",
  neon: "네온",
};

export type StyleId = keyof typeof NAMES;

export const STYLE_IDS = Object.keys(NAMES) as StyleId[];

export const isStyle = (id: unknown): id is StyleId => typeof id === "string" && Object.hasOwn(NAMES, id);

export const imageStyles: ImageStyle[] = STYLE_IDS.map((styleId) => ({
  styleId,
  name: NAMES[styleId],
  thumbnailImageUrl: `/cdn/image-styles/${styleId}.webp`,
}));
