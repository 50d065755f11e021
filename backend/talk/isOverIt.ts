import { isDeed } from "./isDeed";

const OVER =
  /(?<!안 ?)괜찮(?!지|은 ?척)|고마|고맙|감사|전화 ?(?:했|하고 ?왔|할게|해 ?볼)|장난|농담|대사|(?:이야기|얘기)로|돌아가|계속 ?(?:해|하자|가)|이어서/;
const NOT_YET = /털어놓|힘들|힘든|무서|무섭|아[파프]|[울운]다|눈물|외로|싫|못 ?하|떨[려린]/;

/** Whether somebody who was offered help wants to go on with other things. */
export const isOverIt = (message: string) =>
  !message || OVER.test(message) || (isDeed(message) && !NOT_YET.test(message));
