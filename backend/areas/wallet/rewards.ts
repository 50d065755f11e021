/** How many pebbits each named reward brings. */
export const REWARDS: Record<string, number> = { attendance: 50, welcomeMission6: 300, welcomePebbit: 500 };
