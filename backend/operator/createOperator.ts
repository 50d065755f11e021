export type Flag = {
  isOn: boolean;
  /** Sent as JSON, or as it is if it's a string. */
  payload?: unknown;
  /** Enabled without a variant. */
  hasNoVariant?: boolean;
};

/** The app's feature flags with sample payloads. */
const initialFlags: Record<string, Flag> = {
  "contents-fe-service-error-alert": {
    isOn: false,
    payload: {
      app: { id: 1, label: "일부 채팅이 느려요", title: "원인을 찾고 있어요. 잠시 후 다시 시도해 주세요." },
    },
  },
  "contents-app-purchase-toggle": {
    isOn: false,
    payload: {
      pebbit: { isDisabled: true, description: "결제 점검 중이에요" },
      subscription: { isDisabled: false, description: "" },
      unlimited: { isDisabled: false, description: "" },
    },
  },
  "contents-fe-story-chat-branch": { isOn: true },
  "contents-content-preference": { isOn: true },
  "contents-app-use-gif": { isOn: true },
  "contents-fe-arpg-config": { isOn: true, payload: { maxCharacterCount: 3 } },
  "contents-fe-usernote": { isOn: true, payload: { pebbitQuantity: 10, isBeta: false, maxLength: 2000 } },
  "contents-fe-font-setting": {
    isOn: false,
    payload: { availableFonts: ["pretendard", "nanummyeongjo"] },
  },
  "contents-common-attendance-mission-pebbit-quantity": {
    isOn: false,
    payload: { quantity: 350, title: "매일 출석하고 페빗 받기" },
  },
  "contents-app-chatting-max-length": { isOn: false, payload: { episodeChat: 500 } },
  "contents-app-story-chat-stream-delay": {
    isOn: false,
    payload: { delayRatio: 1, slice: 4, maxDuration: 500 },
  },
  "contents-fe-sso-url": { isOn: false, payload: "" },
};

export type Fault = {
  /** Part of the request's path, such as "/profiles". */
  path: string;
  method?: string;
  /** Status of an error response, without running the endpoint. */
  status?: number;
  body?: object;
  delayMs?: number;
  /** Closes the connection before or after the endpoint runs. With `status`, that is sent instead. */
  drop?: "before" | "after";
  /** Number of affected requests; all by default. */
  times?: number;
};

/** Error of the next chat answers. */
export type GenerationFault = {
  statusCode: number;
  message: string;
  errorDetail?: string;
  /** The answer fails after its first half. */
  isHalfway?: boolean;
  /** Number of affected requests; all by default. */
  times?: number;
};

type Platforms<Value> = { android: Value; ios: Value };

export type OperatorState = {
  accessTokenSeconds: number;
  /** Rejects all refresh tokens, as after a forced sign-out. */
  refusesRenewal: boolean;
  /** Rejects all uploaded pictures. */
  refusesPictures: boolean;
  minVersion: Platforms<string>;
  recommendedVersion: Platforms<string>;
  maintenance: Platforms<boolean> & Record<"title" | "subTitle" | "startTime" | "endTime", string>;
  /** Latest over-the-air update; none if the label is empty. */
  scriptUpdate: { label: string; isMandatory: boolean };
  /** Campaign link of new installations. */
  campaignLink: string;
  /** Feature flags by name; others are off. */
  flags: Record<string, Flag>;
  faults: Fault[];
  /** Chat answers, their pictures and epilogues. */
  answers: {
    /** Relative to the usual speed. */
    speed: number;
    /** Relative to the usual length. */
    length: number;
    faults: GenerationFault[];
    /** The shares that fail, from 0 to 1. */
    failedPictures: number;
    failedEpilogues: number;
  };
  /** Each change makes all open chats reconnect, as before a restart of the server. */
  chatRestarts: number;
  /** Shows an event announcement on the home screen. */
  announcesEvent: boolean;
  /** Ids of blocked stories and characters. */
  blockedWorks: string[];
  /** Bans all users from parties for some days. */
  hasPartyBan: boolean;
  /** Blocks all purchases of pebbits, as after too many refunds. */
  barsFromBuying: boolean;
  /** Maintenance of the game by platform, and the results of its next dice rolls. */
  game: { maintenance: Platforms<boolean>; nextDice: number[] };
  /** Number of simulated companions who join a new party. */
  partyCompanions: number;
  /** Time for attendance and missions; the current time if empty. */
  clock: string;
  /** All users have already attended today with another account. */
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
  answers: { speed: 1, length: 1, faults: [], failedPictures: 0.15, failedEpilogues: 0 },
  chatRestarts: 0,
  announcesEvent: false,
  blockedWorks: [],
  hasPartyBan: false,
  barsFromBuying: false,
  game: { maintenance: { android: false, ios: false }, nextDice: [] },
  partyCompanions: 2,
  clock: "",
  hasAttendedElsewhere: false,
});

const isRecord = (value: unknown): value is object =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Counts the use of a limited fault. */
function take<Limited extends { times?: number }>(fault: Limited | undefined): Limited | undefined {
  if (fault?.times) fault.times -= 1;
  return fault;
}

/** State that can be changed on the operator's page, to simulate configurations and errors. */
export function createOperator() {
  let state = getInitialState();
  const listeners = new Set<() => void>();
  return {
    get state(): Readonly<OperatorState> {
      return state;
    },
    /** Merges the change into the state; nested groups such as the flags are merged, too. */
    set(change: OperatorChange) {
      const next: Record<string, unknown> = { ...state };
      for (const [name, value] of Object.entries(change)) {
        const known = next[name];
        next[name] = isRecord(known) && isRecord(value) ? { ...known, ...value } : value;
      }
      state = next as OperatorState;
      for (const listener of listeners) listener();
    },
    /** Returns a function to unsubscribe. */
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    /** Returns the first fault for the request. */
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
      take(state.answers.faults.find((each) => each.times !== 0 && (each.isHalfway ?? false) === isHalfway)),
  };
}
