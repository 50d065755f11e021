import { fantasy } from "./stories/fantasy";
import { healing } from "./stories/healing";
import { history } from "./stories/history";
import { martial } from "./stories/martial";
import { modernFantasy } from "./stories/modernFantasy";
import { mystery } from "./stories/mystery";
import { romance } from "./stories/romance";
import { romanceFantasy } from "./stories/romanceFantasy";
import type { StorySeed } from "./stories/StorySeed";
import { school } from "./stories/school";
import { sciFi } from "./stories/sciFi";

export const stories: StorySeed[] = [
  ...romanceFantasy,
  ...romance,
  ...fantasy,
  ...modernFantasy,
  ...martial,
  ...mystery,
  ...healing,
  ...sciFi,
  ...school,
  ...history,
];
