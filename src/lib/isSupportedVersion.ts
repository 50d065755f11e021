type Versions = { currentVersion: string; targetVersion?: string };

const getNumbers = (version: string) => version.split(".").map((part) => Number.parseInt(part, 10) || 0);

/** Whether the current version is at least the target. Without a target every version is. */
export function isSupportedVersion({ currentVersion, targetVersion }: Versions): boolean {
  if (!targetVersion) return true;
  const current = getNumbers(currentVersion);
  const target = getNumbers(targetVersion);
  const length = Math.max(current.length, target.length);
  for (let index = 0; index < length; index++) {
    const difference = (current[index] ?? 0) - (target[index] ?? 0);
    if (difference) return difference > 0;
  }
  return true;
}
