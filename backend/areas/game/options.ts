/*
 * Looks up, draws and lists the broods and classes a character can have. An option counts as
 * hidden when it has a hint, and players see its real text only after they have discovered it.
 * Discoveries are kept apart from the options, so listOptions gets them as a callback for the
 * current player.
 */
import type { ARPGOption } from "@/features/arpg/records/game";
import { HIDDEN_ITEM_DESCRIPTION } from "@/lib/arpg";
import { broods } from "../../seed/game/broods";
import { classes } from "../../seed/game/classes";
import type { Option } from "../../seed/game/types";

export type OptionKind = "brood" | "class";

const GROUPS = { brood: broods, class: classes };
const HIDDEN_SHARE = 0.12;

export const isHidden = ({ hint }: Option) => hint !== undefined;

export const findOption = (kind: OptionKind, id: string) =>
  GROUPS[kind].flatMap(({ options }) => options).find((option) => option.id === id);

/**
 * Uses two random numbers: the first decides between hidden and ordinary options, the second picks
 * one of them evenly. With 0.05 the draw is hidden, as it is below 0.12; a following 0.5 among 4
 * options gives index 2.
 */
export function drawOption(kind: OptionKind, random = Math.random): Option {
  const wantsHidden = random() < HIDDEN_SHARE;
  const options = GROUPS[kind]
    .flatMap((group) => group.options)
    .filter((option) => isHidden(option) === wantsHidden);
  const option = options[Math.floor(random() * options.length)];
  // Reached when the wanted half is empty, or when random returns 1 and the index runs past the
  // end.
  if (!option) throw new Error(`There is no ${kind}.`);
  return option;
}

export const getBroodPicture = (id: string) => `/cdn/tavio/arpg/brood/${id}.webp`;
export const getBroodThumbnail = (id: string) => `/cdn/tavio/arpg/brood/${id}/square_w200.webp`;

/** Hidden options that players have discovered, as "user kind id". */
export const createDiscovered = () => new Set<string>();

export const listOptions = (kind: OptionKind, isDiscovered: (option: Option) => boolean) =>
  GROUPS[kind].map(({ type, options }) => ({
    type,
    options: options.map((option): ARPGOption => {
      const isHiddenOpen = isHidden(option) && isDiscovered(option);
      // An ordinary option is neither open nor closed: both flags are false and it shows its own
      // text.
      const isClosed = isHidden(option) && !isHiddenOpen;
      const text = isClosed ? HIDDEN_ITEM_DESCRIPTION : option.description;
      return {
        _id: option.id,
        name: option.name,
        isHiddenOpen,
        ...(kind === "class"
          ? { description: text }
          : {
              passiveSkillDescription: text,
              thumbnail: getBroodThumbnail(isClosed ? "unknown" : option.id),
            }),
      };
    }),
  }));
