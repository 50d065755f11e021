import type { ShortcutCommandFields } from "@/features/shortcuts/records";
import { SHORTCUT_NAME_MAX } from "@/lib/shortcutTokens";
import { HttpError } from "../../core/HttpError";

const LIMITS = { name: SHORTCUT_NAME_MAX, description: 30, prompt: 400 } as const;

function findFault(property: keyof typeof LIMITS, text: unknown): string | undefined {
  if (typeof text !== "string" || !text.trim()) return "내용을 입력해 주세요";
  if (text.length > LIMITS[property]) return `${LIMITS[property]}자 이하로 입력해 주세요`;
  // A message carries the name between a ":" and a ")".
  if (property === "name" && /[\s)]/.test(text)) return "띄어쓰기와 닫는 괄호는 쓸 수 없어요";
  return undefined;
}

/** What a person wrote down, or an error for each field that can't stay so. */
export function readFields(body: Partial<ShortcutCommandFields>): Required<ShortcutCommandFields> {
  const { name = "", description = "", prompt = "", isPublic } = body;
  const faults = (["name", "description", "prompt"] as const).flatMap((property) => {
    const message = findFault(property, body[property]);
    return message ? { property, message } : [];
  });
  if (faults.length) throw new HttpError(400, "The shortcut is not valid", { data: faults });
  return { name, description, prompt, isPublic: isPublic === true };
}
