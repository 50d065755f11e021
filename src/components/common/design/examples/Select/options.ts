/*
 * Defines option lists for Select as plain module data, some written out and some generated by a
 * numbering helper, with no state or rendering involved.
 */
import Hash from "lucide-react-native/icons/hash";
import Heart from "lucide-react-native/icons/heart";
import HeartPulse from "lucide-react-native/icons/heart-pulse";
import SquareHash from "lucide-react-native/icons/square-asterisk";
import type { SelectOption } from "@/components/common/design/Select";

/**
 * satisfies validates the entries without widening the type to SelectOption[], so icon stays
 * non-optional for code reading this list.
 */
export const ICON_OPTIONS = [
  { value: "exciting", label: "Exciting", icon: SquareHash },
  { value: "basic", label: "Basic", icon: Hash },
  { value: "heart", label: "Heart", icon: HeartPulse },
  { value: "heart_outline", label: "Heart Outline", icon: Heart },
] satisfies SelectOption[];

export const LANGUAGES: SelectOption[] = [
  { value: "ko", label: "한국어" },
  { value: "en", label: "English" },
  { value: "ja", label: "日本語" },
];

/**
 * index starts at 0, hence the + 1: number("option", "Option", 3) produces option1 to option3 with
 * matching labels.
 */
const number = (value: string, label: string, count: number): SelectOption[] =>
  Array.from({ length: count }, (_, index) => ({
    value: `${value}${index + 1}`,
    label: `${label} ${index + 1}`,
  }));

export const TAGS = number("tag", "태그", 3);
export const SETTINGS = number("setting", "Setting", 4);
export const OPTIONS = number("option", "Option", 3);
/**
 * Builds a new array with a fourth, disabled entry; OPTIONS itself is left unchanged.
 */
export const LAST_DISABLED: SelectOption[] = [
  ...OPTIONS,
  { value: "option4", label: "Option 4 (disabled)", disabled: true },
];
export const PROMPTS: SelectOption[] = [
  { value: "basic", label: "Basic Prompt" },
  { value: "roleplay", label: "1:1 Role-Playing Prompt" },
  { value: "simulation", label: "Simulation Prompt" },
];
