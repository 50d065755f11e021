/** A user's progress in the welcome mission. */
export type Mission = {
  step: number;
  status: "NOT_STARTED" | "IN_PROGRESS" | "COMPLETE";
  /** Messages by story since the start of the third step. */
  messages: Map<string, number>;
  /** Day of the fourth step; the fifth one needs another day. */
  attendedOn?: string;
};

export function createMissions() {
  const missions = new Map<string, Mission>();
  const of = (userId: string): Mission => {
    const known = missions.get(userId);
    if (known) return known;
    const mission: Mission = { step: 1, status: "NOT_STARTED", messages: new Map() };
    missions.set(userId, mission);
    return mission;
  };
  /** Completes the step if it is in progress. */
  const finish = (userId: string, step: number) => {
    const mission = of(userId);
    const isCurrent = mission.step === step && mission.status === "IN_PROGRESS";
    if (isCurrent) mission.status = "COMPLETE";
    return isCurrent;
  };
  return {
    of,
    all: () => [...missions.values()],
    finish,
    noteAttendance(userId: string, day: string) {
      if (finish(userId, 4)) of(userId).attendedOn = day;
    },
  };
}
