import { type Flag, initialFlags } from "./initialFlags";

export type Fault = {
  /** A part of the request's path, such as "/profiles". */
  path: string;
  method?: string;
  /** Answer with this status instead of doing the work. */
  status?: number;
  body?: object;
  delayMs?: number;
  /** Cut the connection before the work, or after it is done; with a `status` that is answered in place of the answer. */
  drop?: "before" | "after";
  /** How often; always when absent. */
  times?: number;
};

/** What the next answer of a chat fails with. */
export type GenerationFault = {
  statusCode: number;
  message: string;
  errorDetail?: string;
  /** Half of the answer is written before; else it doesn't begin. */
  isHalfway?: boolean;
  /** How often; always when absent. */
  times?: number;
};

type Platforms<Value> = { android: Value; ios: Value };

export type OperatorState = {
  accessTokenSeconds: number;
  /** Refuse every refresh token, as after a forced sign-out. */
  refusesRenewal: boolean;
  /** The check of uploaded pictures refuses them all. */
  refusesPictures: boolean;
  minVersion: Platforms<string>;
  recommendedVersion: Platforms<string>;
  maintenance: Platforms<boolean> & Record<"title" | "subTitle" | "startTime" | "endTime", string>;
  /** The newest over-the-air update; none while the label is empty. */
  scriptUpdate: { label: string; isMandatory: boolean };
  /** The link that new installations came from. */
  campaignLink: string;
  /** The feature toggles by name; those that are not listed are off. */
  flags: Record<string, Flag>;
  faults: Fault[];
  /**
   * How fast answers are written and pictures drawn (1 is a person's pace), how long answers are (1 is usual) and
   * what they fail with, and which share of the pictures and of the epilogues fails.
   */
  storyteller: {
    speed: number;
    length: number;
    faults: GenerationFault[];
    failedPictures: number;
    failedEpilogues: number;
  };
  /** Each change asks all open chats to connect anew, as before a server is restarted. */
  chatRestarts: number;
  /** An event is announced over the home. */
  announcesEvent: boolean;
  /** Stories and characters that nobody can play for now, by their ids. */
  blockedWorks: string[];
  /** Everybody is barred from parties for some days. */
  barsFromParties: boolean;
  /** Nobody may buy pebbits, as after too many refunds. */
  barsFromBuying: boolean;
  /** Closes the game on a platform; the totals that its next checks throw, one after the other. */
  game: { maintenance: Platforms<boolean>; nextDice: number[] };
  /** How many companions come into a party that a reader opens; without any, its places wait for people. */
  partyCompanions: number;
  /** The moment at which people attend and play their missions; the real one while it is empty. */
  clock: string;
  /** Everybody has attended today from another account of theirs. */
  hasAttendedElsewhere: boolean;
};

export type OperatorChange = {
  [Name in keyof OperatorState]?: OperatorState[Name] extends unknown[]
    ? OperatorState[Name]
    : Partial<OperatorState[Name]>;
};

const getInitialState = (): OperatorState => ({
  minVersion: { android: "1.0.0", ios: "1.0.0" },
  recommendedVersion: { android: "1.0.0", ios: "1.0.0" },
  maintenance: { android: false, ios: false, title: "", subTitle: "", startTime: "", endTime: "" },
  scriptUpdate: { label: "", isMandatory: false },
  campaignLink: "",
  flags: initialFlags,
  accessTokenSeconds: 30 * 60,
  refusesRenewal: false,
  refusesPictures: false,
  faults: [],
  storyteller: { speed: 1, length: 1, faults: [], failedPictures: 0.15, failedEpilogues: 0 },
  chatRestarts: 0,
  announcesEvent: false,
  blockedWorks: [],
  barsFromParties: false,
  barsFromBuying: false,
  game: { maintenance: { android: false, ios: false }, nextDice: [] },
  partyCompanions: 2,
  clock: "",
  hasAttendedElsewhere: false,
});

const isRecord = (value: unknown): value is object =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** A limited fault is used up by the request that meets it. */
function take<Limited extends { times?: number }>(fault: Limited | undefined): Limited | undefined {
  if (fault?.times) fault.times -= 1;
  return fault;
}

/** The switches of the people who run the service. */
export function createOperator() {
  let state = getInitialState();
  const listeners = new Set<() => void>();
  return {
    get state(): Readonly<OperatorState> {
      return state;
    },
    /** Groups of switches, such as the flags, keep those that the change doesn't name. */
    set(change: OperatorChange) {
      const next: Record<string, unknown> = { ...state };
      for (const [name, value] of Object.entries(change)) {
        const known = next[name];
        next[name] = isRecord(known) && isRecord(value) ? { ...known, ...value } : value;
      }
      state = next as OperatorState;
      for (const listener of listeners) listener();
    },
    /** Calls back after each change; returns the function that stops it. */
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    /** The fault that this request meets, if any. */
    takeFault: (method: string, path: string) =>
      take(
        state.faults.find(
          (each) =>
            path.includes(each.path) &&
            (!each.method || each.method.toUpperCase() === method) &&
            each.times !== 0,
        ),
      ),
    takeGenerationFault: ({ isHalfway = false } = {}) =>
      take(
        state.storyteller.faults.find((each) => each.times !== 0 && (each.isHalfway ?? false) === isHalfway),
      ),
  };
}
