/*
 * Gives the attendance card its reward. With the flag off, that is the server's amount; with it
 * on, the payload's fields are laid over the defaults.
 */
import { useGetRewardPebbitQuantity } from "@/features/wallet/costs";
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY } from "@/services/flags/UNLEASH_TOGGLE_KEY";
import { useVariant } from "@/services/flags/useVariant";

type Announced = { quantity: number; title: string | null };

const DEFAULT_QUANTITY = 350;
const DEFAULT: Announced = { quantity: DEFAULT_QUANTITY, title: null };

/** What the attendance card promises: the server's amount, or what the operators announce. */
export function useDailyAttendancePebbitQuantity() {
  const { quantity } = useGetRewardPebbitQuantity("attendance");
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.ATTENDANCE_MISSION_PEBBIT_QUANTITY);
  if (!enabled) return { defaultQuantity: 0, isDifferentFromDefault: false, quantity, title: null };
  // Fields the payload lacks keep their defaults: `{"quantity":500}` gives 500, a null title and
  // `isDifferentFromDefault` true, as 500 isn't 350.
  const announced = { ...DEFAULT, ...jsonParseSafely<Partial<Announced>>(payload?.value) };
  return {
    ...announced,
    defaultQuantity: DEFAULT_QUANTITY,
    isDifferentFromDefault: announced.quantity !== DEFAULT_QUANTITY,
  };
}
