import type { ColorToken } from "@/components/common/design/tokens/colors";

type State = { selected: boolean; error: boolean; pressed: boolean };
type Colors = { label: ColorToken; background: ColorToken; mark?: ColorToken };

function getUnderline({ selected, error, pressed }: State): Colors {
  const background = pressed ? "hover" : "transparent";
  if (error) return { label: "destructive", mark: "destructive", background };
  if (selected) return { label: "primary", mark: "brandStroke", background };
  return { label: "lineGray2", mark: "lineGray2", background };
}

function getPill({ selected, error, pressed }: State): Colors {
  if (error) return { label: "destructive", background: pressed ? "hover" : "bgInput30" };
  if (pressed) return { label: "primary", background: "hover" };
  if (selected) return { label: "primary", background: "bgInput30" };
  return { label: "lineGray2", background: "transparent" };
}

export const getTriggerColors = { underline: getUnderline, pill: getPill };
