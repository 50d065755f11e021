/** How often people had attended before the first start. */
const EARLIER: Record<string, number> = { "user-jiu": 12, "user-bokja": 96 };

/** On which days each person has attended. */
export function createAttendance() {
  const days = new Map<string, Set<string>>();
  const of = (userId: string) => days.get(userId) ?? new Set<string>();
  return {
    hasAttended: (userId: string, day: string) => of(userId).has(day),
    attend: (userId: string, day: string) => days.set(userId, of(userId).add(day)),
    count: (userId: string) => (EARLIER[userId] ?? 0) + of(userId).size,
  };
}
