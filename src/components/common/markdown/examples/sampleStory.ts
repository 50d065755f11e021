/** Contains every kind of block that stories use. */
export const sampleStory = `# 제3장. 북부의 겨울

창밖으로 눈이 내리고 있었다. *바람이 낮게 운다.* 카이렌은 벽난로 앞에 서서, 타들어 가는 편지를 오래도록 바라보았다.

**"늦었군."**이라고 그가 말했다. 목소리에는 *아무런 **온기도** 없었다.*

"미안해요~ 길이 얼어서요~ **정말이에요**."

![북부의 성](/cdn/stories/winter-duke/square.webp)

## 성의 규칙

> 첫째, 해가 지면 서쪽 탑에 오르지 말 것.
>
> 둘째, 대공을 깨우지 말 것.
>
> > 누군가 연필로 덧붙여 두었다. *"이미 깨어 있다."*

[장소]: 서재
[시간]: 23:40

1. 열쇠를 찾는다
2. 지하 서고로 내려간다
   - 등불은 하나뿐이다
   - 발소리를 **절대** 내지 않는다
3. 새벽이 오기 전에 돌아온다

| 이름 | 관계 | 호감도 | 지금의 마음 |
|:--|:--:|--:|:--|
| 카이렌 | 계약자 | **42** | 당신이 왜 돌아왔는지 도무지 알 수 없어 잠을 이루지 못한다 |
| 리디아 | 시녀장 | 78 | 안도 |
| 노아 | 기사 | 15 | 경계 |

\`\`\`
[상태창]
체력  ■■■■■■■□□□ 72%
마력  ■■■□□□□□□□ 31%
소지품  은열쇠, 반쯤 탄 편지
\`\`\`

---

### 편지의 뒷면

~~사랑하는~~ 친애하는 당신에게. <u>봄이 오기 전에</u> 떠나세요. <mark>누구도 믿지 마세요.</mark> 암호는 \`겨울잠\`이에요.

\`\`\`ts
const isAwake = (duke: Duke) => duke.eyes === "open"; // 언제나 참
\`\`\`

더 읽기: [북부 대공은 겨울잠을 잔다](https://tavio.example/stories/winter-duke)
`;

/**
 * Ends with a blank line, so that whatever is appended, another copy or the heading of
 * `sampleStory`, starts a block of its own.
 */
const scene = `그녀는 문고리를 잡은 채 망설였다. **"들어오세요."** 안에서 낮은 목소리가 들렸고, *심장이 한 박자 늦게 뛰었다.*

"기다리고 있었어요." 그가 책을 덮으며 웃었다. 촛불이 흔들릴 때마다 그림자가 벽을 타고 길게 늘어졌다.

> 오늘 밤이 지나면 모든 것이 달라질 거예요.

창밖에는 여전히 눈이 내렸다. 아무도 지나간 적 없는 길 위로, 두 사람의 발자국만이 나란히 이어져 있었다.

`;

/**
 * Each side gets half of what `sampleStory` lacks to 5000 characters, rounded up to whole scenes.
 * With a story of 1000 and a scene of 300, 4000 / 2 / 300 gives 7 copies a side, 5200 in all. A
 * story longer than 5000 by two scenes would make the count negative, and `repeat` throws on that.
 */
const scenes = scene.repeat(Math.ceil((5000 - sampleStory.length) / 2 / scene.length));

/** A long answer that begins and ends with the same text, to compare rendering costs. */
export const longAnswer = scenes + sampleStory + scenes;
