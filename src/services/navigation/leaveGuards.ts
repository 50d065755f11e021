let isBypassed = false;

export const areLeaveGuardsBypassed = () => isBypassed;

/** Runs a navigation that leaves screens without their confirmation dialogs. */
export function bypassLeaveGuards(navigate: () => void) {
  isBypassed = true;
  try {
    navigate();
  } finally {
    isBypassed = false;
  }
}
