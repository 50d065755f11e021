/** Returns a function that is true for a share of its calls, evenly distributed. The first call is false unless the share is 1. */
export function spreadEvenly(getShare: () => number) {
  let callCount = 0;
  return function isNext() {
    const share = getShare();
    callCount += 1;
    return Math.floor(callCount * share) > Math.floor((callCount - 1) * share);
  };
}
