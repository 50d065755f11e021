/** Number of earlier attendances of seeded users. */
const SEEDED_COUNTS: Record<string, number> = { "user-jiu": 12, "user-bokja": 96 };

/** Days on which each user has attended. */
export function createAttendance() {
  const days = new Map<string, Set<string>>();
  const of = (userId: string) => days.get(userId) ?? new Set<string>();
  return {
    hasAttended: (userId: string, day: string) => of(userId).has(day),
    attend: (userId: string, day: string) => days.set(userId, of(userId).add(day)),
    count: (userId: string) => (SEEDED_COUNTS[userId] ?? 0) + of(userId).size,
  };
}
