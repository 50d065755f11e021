/**
 * Formats a roll: 9 with "fail" gives "9 → 실패!", while 0 gives "사망 치트" whatever the result.
 */
export const getOutcomeText = (result: string | undefined, dice: number): string =>
  dice === 0 ? "사망 치트" : `${dice} → ${result === "success" ? "성공" : "실패"}!`;
