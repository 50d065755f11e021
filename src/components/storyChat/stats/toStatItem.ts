import type { ChatStat, ParameterSnapshot } from "@/features/storyChat/records";

/** A parameter as it stands, for when no answer tells of a change. */
export const toStatItem = ({ statName, value, ...stat }: ChatStat): ParameterSnapshot => ({
  name: statName,
  value,
  prevValue: value,
  diff: 0,
  levelEvent: "none",
  unit: stat.unit,
  colorHexCode: stat.colorHexCode,
  iconUrl: stat.iconUrl,
  rangeMinValue: stat.rangeMinValue,
  rangeMaxValue: stat.rangeMaxValue,
});
