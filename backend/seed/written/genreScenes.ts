import type { GenreName } from "../stories/genres";
import type { StoryScene } from "../stories/StoryWords";
import { fantasy } from "./scenes/fantasy";
import { healing } from "./scenes/healing";
import { history } from "./scenes/history";
import { martial } from "./scenes/martial";
import { modernFantasy } from "./scenes/modernFantasy";
import { mystery } from "./scenes/mystery";
import { romance } from "./scenes/romance";
import { romanceFantasy } from "./scenes/romanceFantasy";
import { school } from "./scenes/school";
import { sciFi } from "./scenes/sciFi";

/**
 * What may happen in a reader's story beside what its author has planned: things that fit a genre, whoever the
 * counterpart is to the reader, and change nothing that the author has settled. {look}, {go} and the like are what
 * the counterpart says.
 */
export const genreScenes: Record<GenreName, StoryScene[]> = {
  romance,
  romanceFantasy,
  fantasy,
  modernFantasy,
  martial,
  mystery,
  healing,
  sciFi,
  school,
  history,
};
