/** Says yes to this share of the questions, spread evenly: with any share below 1 the first answer is no. */
export function spreadEvenly(getShare: () => number) {
  let asked = 0;
  return function isNext() {
    const share = getShare();
    asked += 1;
    return Math.floor(asked * share) > Math.floor((asked - 1) * share);
  };
}
