/** Where somebody's welcome mission stands. */
export type Mission = {
  step: number;
  status: "NOT_STARTED" | "IN_PROGRESS" | "COMPLETE";
  /** How often they have written in each story since the third step began. */
  messages: Map<string, number>;
  /** The day on which the fourth step was done: the fifth is for another one. */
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
  /** Does nothing unless the step is the one under way. */
  const finish = (userId: string, step: number) => {
    const mission = of(userId);
    const isUnderWay = mission.step === step && mission.status === "IN_PROGRESS";
    if (isUnderWay) mission.status = "COMPLETE";
    return isUnderWay;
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
