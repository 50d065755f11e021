import type { Mood, Voice } from "../seed/characters/Voice";
import { findMood } from "./findMood";
import { played as forYoung } from "./forYoung";
import { getHeard } from "./getHeard";
import { hearHarm } from "./hearHarm";
import { findWayBack } from "./stayWith";

/** What fits after most answers: it comes in where the same mood has been answered before. */
const ALWAYS_FITTING: Mood[] = ["other", "question", "story", "bored"];

/** After help: to talk on, and what leads back. */
const WAYS_ON = {
  polite: {
    story: ["조금 더 털어놓을게요", "하던 얘기 계속해요"],
    unreal: ["조금 더 털어놓을게요", "정말 있었던 일은 아니에요"],
  },
  casual: {
    story: ["조금 더 털어놓을게", "하던 얘기 계속하자"],
    unreal: ["조금 더 털어놓을게", "정말 있었던 일은 아니야"],
  },
};

/** Three things to say after an answer; those to the same mood change from turn to turn. */
export function getReplies(
  voice: Voice,
  { asked, answer, turn }: { asked?: string; answer: string; turn: number },
): string[] {
  const { replies, refusals = [] } = voice;
  const isPolite = replies.comfort.some((text) => text.endsWith("요"));
  const way = findWayBack(answer);
  if (way) return isPolite ? WAYS_ON.polite[way] : WAYS_ON.casual[way];
  if (asked && hearHarm(asked) === "hurt")
    return isPolite ? ["미안해요", "다시는 안 그럴게요"] : ["미안해", "다시는 안 그럴게"];
  const isRefused =
    asked !== undefined && (getHeard(refusals, asked).length > 0 || forYoung.advance.includes(answer));
  const mood = asked === undefined ? "story" : isRefused ? "other" : findMood(asked);
  if (!ALWAYS_FITTING.includes(mood)) return replies[mood];
  const others = ALWAYS_FITTING.filter((each) => each !== mood).flatMap((each) => replies[each]);
  const choices = [replies[mood][turn % 3], others[turn % others.length], others[(turn + 4) % others.length]];
  return [...new Set(choices.filter((text) => text !== undefined))];
}
