/*
 * Gathers the fixed values of the game's screens: colours, picture addresses, texts and the set of
 * events that hold up the running game. Later entries build on earlier ones, so order matters:
 * gradients read the bubble colours, which read the base colours. Picture addresses are computed
 * once, when the module loads. The lookup tables are keyed by names that must agree with the
 * values passed in by their users.
 */
import type { ARPGContentType } from "@/features/arpg/records/history";
import { getARPGPictureUrl } from "./getARPGPictureUrl";

/**
 * The base palette. `as const` keeps the literal values in the types and makes the fields
 * read-only.
 */
export const ARPG_COLOR = {
  CREATOR_RED: "#ff524d",
  GRAY: "#85837d",
  GRAY_SECOND: "#c7c5bd",
  RED: "#ff4432",
  YELLOW: "#f2b407",
} as const;

/**
 * Refers to the palette instead of repeating it, so a new `RED` also changes the middle of the red
 * gradient's line. The transparent ends of that line are written as rgba and need the same change
 * by hand: #ff4432 is 255, 68, 50.
 */
export const ARPG_BUBBLE_COLOR = {
  GRAY: ARPG_COLOR.GRAY,
  RED: ARPG_COLOR.RED,
  YELLOW: ARPG_COLOR.YELLOW,
} as const;

/**
 * One background per theme; callers choose the `dark` or `light` entry.
 */
export const ARPG_THEMED_COLOR = { STATUS_BG: { dark: "#242321", light: "#e5e5e1" } } as const;

/** Drawn across a card: `OUTER` behind it, `INNER` behind its title, `LINE` along its edges. */
export const ARPG_GRADIENT_COLORS = {
  BLUE: {
    INNER: ["rgba(100, 176, 247, 0.00)", "rgba(100, 176, 247, 0.15)", "rgba(100, 176, 247, 0.00)"],
    LINE: ["rgba(100, 176, 247, 0.00)", "#64B0F7", "rgba(100, 176, 247, 0.00)"],
    OUTER: ["rgba(26, 136, 255, 0.00)", "rgba(26, 136, 255, 0.15)", "rgba(26, 136, 255, 0.00)"],
  },
  GRAY: {
    INNER: ["rgba(133, 131, 125, 0.00)", "rgba(133, 131, 125, 0.15)", "rgba(133, 131, 125, 0.00)"],
    LINE: ["rgba(133, 131, 125, 0.00)", ARPG_BUBBLE_COLOR.GRAY, "rgba(133, 131, 125, 0.00)"],
    OUTER: ["rgba(133, 131, 125, 0.00)", "rgba(133, 131, 125, 0.20)", "rgba(133, 131, 125, 0.00)"],
  },
  RED: {
    INNER: ["rgba(255, 68, 50, 0.00)", "rgba(255, 68, 50, 0.15)", "rgba(255, 68, 50, 0.00)"],
    LINE: ["rgba(255, 68, 50, 0.00)", ARPG_BUBBLE_COLOR.RED, "rgba(255, 68, 50, 0.00)"],
    OUTER: ["rgba(255, 68, 50, 0.00)", "rgba(255, 68, 50, 0.20)", "rgba(255, 68, 50, 0.00)"],
  },
  YELLOW: {
    INNER: ["rgba(255, 238, 163, 0.00)", "rgba(255, 238, 163, 0.15)", "rgba(255, 238, 163, 0.00)"],
    LINE: ["rgba(242, 180, 7, 0.00)", ARPG_BUBBLE_COLOR.YELLOW, "rgba(242, 180, 7, 0.00)"],
    OUTER: ["rgba(241, 179, 7, 0.00)", "rgba(241, 179, 7, 0.20)", "rgba(241, 179, 7, 0.00)"],
  },
} as const;

/** Behind the checks of the log: a death, a throw, a changed result. */
export const ARPG_MAGIC_CIRCLE_IMAGE_URL = {
  GRAY: getARPGPictureUrl("/tavio/arpg/bubble/death_bg.svg"),
  RED: getARPGPictureUrl("/tavio/arpg/bubble/judge_bg.svg"),
  YELLOW: getARPGPictureUrl("/tavio/arpg/bubble/changed_bg.svg"),
} as const;

/** By place in the ranking; from the fourth on there is none. */
export const RANK_FRAME_IMAGE_URL: { [place: number]: string | undefined } = {
  1: getARPGPictureUrl("/tavio/arpg/app/RankFrame1.webp"),
  2: getARPGPictureUrl("/tavio/arpg/app/RankFrame2.webp"),
  3: getARPGPictureUrl("/tavio/arpg/app/RankFrame3.webp"),
};

/**
 * Labels shown for the difficulty of an ordinary check, from easiest to hardest. The keys overlap
 * with those of interventions, but `veryHard` reads differently there and `nearlyImpossible`
 * exists only here, so the two tables aren't interchangeable.
 */
export const ARPG_DIFFICULTY_CONFIG = {
  easy: "쉬움",
  normal: "보통",
  hard: "어려움",
  veryHard: "매우 어려움",
  nearlyImpossible: "불가능에 가까움",
  impossible: "불가능",
} as const;

/** An intervention's check has levels of its own. */
export const INTERVENE_DIFFICULTY_CONFIG = {
  veryEasy: "경미함",
  easy: "쉬움",
  normal: "보통",
  hard: "어려움",
  veryHard: "아주 어려움",
  impossible: "불가능",
  worldChange: "세계관적 변화",
} as const;

/**
 * Headings for the four builder steps; `\n` sets the line break within each text.
 */
export const INDICATOR_TITLE = {
  STEP1: "성좌가 된 당신,\n이제 한 필멸자와 인연의 끈이 이어집니다.",
  STEP2: "대붕괴 이후, 다양한 종족과 능력을 갖춘\n이세계의 존재들이 소환되고 있습니다.",
  STEP3: "필멸자는 저마다의\n배경과 성격을 갖고 있습니다.",
  STEP4: "선택은 자유입니다.\n하지만, 운명이 달라질 수도 있습니다.",
} as const;

/**
 * A read-only tuple of loading texts. Its length is part of its type, so code that picks an entry
 * should use `length` instead of a fixed number.
 */
export const ARPG_LOADING_MESSAGES = [
  "운명 스크립트를 불러오는 중...",
  "성좌가 필멸자의 존재를 받아들이는 중...",
  "성좌가 꿈과 현실의 경계를 분리하는 중...",
  "새로운 존재의 서사를 검토하는 중...",
  "성좌가 데이터를 테이프로 붙이는 중...",
  "성좌들이 주사위를 두고 내기 중...",
  "성좌가 몰래 로그를 수정하는 중...",
  "성좌가 대사 타이밍을 조정하는 중...",
  "연출용 불꽃이 실제 불이 됐습니다.",
  "실수로 종족을 연체 동물로 설정했어요.",
  "누군가 판정표를 라면받침으로 썼습니다.",
  "이 대사... 예전에 말하지 않았나요?",
] as const;

/** While the server is still at an entry of the log. */
export const THINKING_STATE_MESSAGES = {
  characterAction: "AI가 고민하는 중...",
  judge: "판정 난이도 연산 중...",
  judgeIntervene: "인과율 계산 중...",
  situation: "연결된 사건 확인 중...",
} as const;

/** After these the running game waits until their animation has been seen. */
export const STREAM_PAUSE_REQUIRED_EVENTS: ReadonlySet<ARPGContentType> = new Set([
  "judgeResult",
  "judgeInterveneResult",
  "judgeDeathResult",
  "returnByDeathUpdate",
  "respawn",
]);
