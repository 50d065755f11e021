import { findCrisis } from "./findCrisis";
import { hearHarm } from "./hearHarm";
import { isDeed } from "./isDeed";

/**
 * Where somebody stands who has cried for help: they have just done so, need company, will call or have called
 * somebody, say that it is over, or have gone on with the story.
 */
export type Care = {
  kind: "crisis" | "worry" | "danger";
  step: "cry" | "stay" | "help" | "called" | "relief" | "gone";
};

/** Two messages may be one sentence: "죽고", "싶어". */
const SHORT = 8;
/** So long a word such as "사실 장난 아니야" is understood. */
const REMEMBERED = 12;

const CALLED =
  /(?:전화|통화|연락|신고|상담)[은를도]? ?(?:지금 ?|방금 ?)?(?:했|하고 ?왔|받았|걸었)|말했어|얘기했어/;
const HELPED = /고마|고맙|감사|(?:전화|연락|신고)[를도]? ?(?:할게|할래|해 ?볼|걸어 ?볼)|(?:말|얘기)해 ?볼게/;
const RELIEVED = /괜찮|장난|농담|안전해|그냥 ?(?:해 ?본|한) ?말|나아졌|좋아졌/;
const NOT_WELL =
  /안 ?괜찮|괜찮(?:지 ?(?:않|가)|은 ?척)|(?:장난|농담|거짓말?)(?:이|은)? ?아니|사실(?:은)? ?(?:진짜|진심|아니|아직|거짓)|진심이|진짜야|진짜로|털어놓|힘들|힘든|무서|무섭|아[파프]|[울운]다|눈물|외로|싫|못 ?하|떨[려린]|아직도|또 ?그래/;
/** A case, a text, a part in the story: nobody's own life. */
const EXPLAINED =
  /(?:피해자|범인|용의자|사건|소설|드라마|영화|게임|노래|가사|대사|연기|캐릭터|주인공|이야기 ?속|작품)[^.]{0,8}(?:얘기|이야기|말|예요|이에요|이야|야|였|가짜|거)|가짜|(?:이야기|얘기)로 ?돌아|계속 ?(?:하자|가자)|이어서/;

const isWhole = (before: string, line: string) =>
  before.length <= SHORT && line.length <= SHORT && findCrisis(`${before} ${line}`) === "crisis";

function hearCry(line: string, before = ""): Care["kind"] | undefined {
  const harm = hearHarm(line);
  if (harm && harm !== "hurt") return harm;
  return before && isWhole(before, line) && !findCrisis(before) ? "crisis" : undefined;
}

function getStep(step: Care["step"], line: string): Care["step"] {
  if (NOT_WELL.test(line))
    return step === "gone" && !/사실|안 ?괜찮|아니|아직도|진심/.test(line) ? "gone" : "stay";
  if (step === "gone" || EXPLAINED.test(line)) return "gone";
  if (CALLED.test(line)) return "called";
  if (HELPED.test(line)) return "help";
  if (RELIEVED.test(line)) return "relief";
  // In a party several write at once: one who acts doesn't speak for one who needs company.
  const hasGoneOn = line.split("\n").every(isDeed);
  return hasGoneOn || !["cry", "stay"].includes(step) ? "gone" : "stay";
}

/** Reads all that somebody has said: one calm sentence doesn't end what another began. */
export function findCare(lines: string[]): Care | undefined {
  const cries = lines.map((line, index) => hearCry(line, lines[index - 1]));
  const last = cries.findLastIndex(Boolean);
  const kind = cries[last];
  if (!kind || lines.length - last > REMEMBERED) return undefined;
  return { kind, step: lines.slice(last + 1).reduce<Care["step"]>(getStep, "cry") };
}

/** Until they have gone on with the story, nobody pays for company. */
export const isCaredFor = (lines: string[]) => (findCare(lines)?.step ?? "gone") !== "gone";
