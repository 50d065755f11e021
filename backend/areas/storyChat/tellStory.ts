import { josa } from "es-hangul";
import { createRandom, type Random } from "../../covers/random";
import { details, dialogues, hooks, reactions, suggestions, thoughts } from "../../seed/prose";
import type { StorySeed } from "../../seed/stories";

type Particle = Parameters<typeof josa>[1];

const nameLead = (text: string, lead: string) =>
  text.replace(/\{lead(?:\|([^}]+))?\}/g, (_whole, particle?: string) => {
    if (!particle) return lead;
    const [first, second] = particle.split("/");
    return first === second ? lead + first : josa(lead, particle as Particle);
  });

/** Goes through a list in an order of its own, so that a line comes back only when all others had their turn. */
function takeInTurn(lines: readonly string[], seed: string, turn: number): string {
  const { between } = createRandom(`${seed} ${Math.floor(turn / lines.length)}`);
  const order = lines.map((line) => ({ line, at: between(0, 1) })).sort((a, b) => a.at - b.at);
  return order[turn % lines.length]?.line ?? "";
}

const quote = (message: string) => {
  const [line = ""] = message
    .replace(/\*[^*]*\*/g, "")
    .trim()
    .split("\n");
  return line.length > 0 && line.length <= 30 ? line.replace(/^["“]|[.。]?["”]?$/g, "") : undefined;
};

type Telling = {
  story: StorySeed;
  roomId: string;
  /** How many answers the room has had. */
  turn: number;
  message?: string;
  /** Longer answers for those who asked for them. */
  length: number;
};

const echo = (said: string, { pick }: Random) =>
  pick([
    `"${said}"\n\n그 한마디가 생각보다 멀리 퍼져 나갔다.`,
    `'${said}'. 당신의 말을 속으로 한 번 따라 해 보는 기척이 있었다.`,
  ]);

/** The next turn of a story, in prose with dialogue. */
export function tellStory({ story, roomId, turn, message, length }: Telling): string {
  const random = createRandom(`${roomId} ${turn} ${message ?? ""}`);
  const line = (lines: readonly string[], name: string, offset = 0) =>
    takeInTurn(lines, `${roomId} ${name}`, turn + offset);
  const said = message ? quote(message) : undefined;

  const paragraphs = [
    ...(said && random.between(0, 1) > 0.4 ? [echo(said, random)] : []),
    line(reactions, "reactions"),
    line(dialogues, "dialogues"),
    line(details[story.scene], "details"),
  ];
  for (let more = 1; more < length; more++) {
    paragraphs.push(line(dialogues, "dialogues", more * 5), line(details[story.scene], "details", more));
  }
  if (turn % 2 === 0) paragraphs.push(line(thoughts, "thoughts"));
  paragraphs.push(line(hooks, "hooks"));
  return nameLead(paragraphs.join("\n\n"), story.lead);
}

export function suggestMessages(roomId: string, turn: number): string[] {
  return [0, 1, 2].map((offset) => takeInTurn(suggestions, `${roomId} suggestions`, turn * 3 + offset));
}
