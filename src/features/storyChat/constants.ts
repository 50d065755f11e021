/*
 * Holds the fixed limits, texts and output choices of story chats. `MaxOutputValues` lists the
 * choices in order, and `MaxOutputValueProps` describes them under the same keys.
 */
import type { MaxOutputMultiplier } from "@/features/chat/records";
import { OUTPUT_SCALE } from "@/lib/prices";

/** Maximum number of versions of one answer. */
export const MESSAGE_GROUP_MAX_LENGTH = 5;

/** Shown until an answer's first chunk. */
export const GENERATING_MESSAGES = [
  "AI가 세계관을 불러오는 중…",
  "세계관에 사용자의 행동 반영 중…",
  "개연성에 맞는 사건 준비 중…",
  "스토리 진행 결과 판단 중…",
  "세계관 내 변수 분석 중…",
  "최종 결과 정리 중…",
];

/**
 * `satisfies` rejects a value outside `MaxOutputMultiplier` while `as const` keeps the literal
 * types. It doesn't notice a multiplier missing from the list.
 */
export const MaxOutputValues = ["default", "1.5x", "3x", "5x"] as const satisfies MaxOutputMultiplier[];

/**
 * `step` equals the position in `MaxOutputValues`: "3x" is at index 2 and has step 2.
 */
export const MaxOutputValueProps = {
  default: { label: "기본", multiply: OUTPUT_SCALE.default, step: 0 },
  "1.5x": { label: "1.5x", multiply: OUTPUT_SCALE["1.5x"], step: 1 },
  "3x": { label: "3x", multiply: OUTPUT_SCALE["3x"], step: 2 },
  "5x": { label: "5x", multiply: OUTPUT_SCALE["5x"], step: 3 },
} as const;

export const helpText = `
* 메가톡 2.5 기준 차감 예시
  801~900 토큰: 페빗 6개 추가 차감
  901~1000 토큰: 페빗 12개 추가 차감
  1001~1100 토큰: 페빗 18개 추가 차감
  (토큰은 AI가 이해하고, 처리하는 글자 단위입니다.)
`;
