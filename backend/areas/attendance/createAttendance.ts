/** The last day on which each person has attended. */
export function createAttendance() {
  const days = new Map<string, string>();
  return {
    hasAttended: (userId: string, day: string) => days.get(userId) === day,
    attend: (userId: string, day: string) => days.set(userId, day),
  };
}
