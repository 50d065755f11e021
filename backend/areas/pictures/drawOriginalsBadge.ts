/**
 * Draws the word in white, centred and fitted to 96 of 119 units.
 */
export const drawOriginalsBadge = () => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 119 44">
<text x="59.5" y="28" fill="#fff" font-family="Pretendard, sans-serif" font-size="17" font-weight="800"
text-anchor="middle" textLength="96">ORIGINALS</text></svg>`;
