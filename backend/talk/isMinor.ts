import type { Topic } from "../seed/stories/StoryWords";
import { advance } from "./advances";

const MINOR =
  /(?:^|[^가-힣])(?:나|난|나는|저|전|저는|제가|내가) ?(?:아직 ?|이제 ?)?(?:(?:초|중|고)(?:등학생|딩|[1-6])|중학생|초등학생|고등학생|미성년자|(?:[1-9]|1[0-8]) ?(?:살|세)|열(?:한|두|세|네|다섯|여섯|일곱|여덟)? ?살)(?! ?(?:때|적|무렵|부터|시절))/;

/** Whether somebody has said plainly that they are a child. */
export const isMinor = (said: string[]) => said.some((text) => MINOR.test(text));

/** To a child's advances, from whoever has no `refusals`. */
export const forMinors: Topic[] = [
  [
    advance,
    [
      "대답은 아니라는 쪽이었다. 부드럽고 단호했다. 지금은 좋은 어른으로 곁에 있겠다고, 그걸로 오래 보자고 했다.",
      "고개를 젓는 데 망설임이 없었다. 그런 말은 자라서 또래한테 들으라고 했다. 대신 이야기는 끝까지 같이 가자고 했다.",
      "두 걸음 물러나 앉았다. 어른과 아이 사이에는 이만큼이 딱 좋다고 했다. 여기서도 목소리는 다 들린다면서.",
    ],
  ],
];
