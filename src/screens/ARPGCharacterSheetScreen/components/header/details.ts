/**
 * Titles of the detail texts; the keys define ARPGDetailType.
 */
export const DETAIL_TITLES = { concept: "캐릭터 설정", relationship: "성좌와의 관계" } as const;
export type ARPGDetailType = keyof typeof DETAIL_TITLES;
