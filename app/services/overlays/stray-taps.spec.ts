import { dropStrayTaps } from './stray-taps';

/** A tap on a button, and how long after the one before, in milliseconds, and how far away, in pixels. */
type Tap = [button: 'accept' | 'task' | 'other' | 'tag' | 'nextTag', wait?: number, way?: number];

let time = 0;
dropStrayTaps();

it.each<[string, Tap[], string[]]>([
  ['the second half of a double tap on a dialog', [['accept'], ['task', 200]], ['accept']],
  ['a third tap, too', [['accept'], ['task', 200], ['task', 300]], ['accept']],
  ['a second tap that meets the next tag of a filter', [['tag'], ['nextTag', 200]], ['tag']],
  ['no later tap', [['accept'], ['task', 500]], ['accept', 'task']],
  ['no tap elsewhere', [['accept'], ['task', 200, 50]], ['accept', 'task']],
  ['no two taps on one screen', [['task'], ['other', 100]], ['task', 'other']],
])('drops %s', (_, taps, expected) => {
  document.body.innerHTML = `
    <div class="ion-page"><button id="task"></button><button id="other"></button>
      <app-filter-tags><li><button id="tag"></button></li><li><button id="nextTag"></button></li></app-filter-tags></div>
    <ion-alert><button id="accept"></button></ion-alert>`;
  const met: string[] = [];
  document.body.onclick = ({ target }) => met.push((target as Element).id);

  for (const [button, wait = 10_000, way = 0] of taps) {
    const tap = new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1, clientX: 200 + way });
    Object.defineProperty(tap, 'timeStamp', { value: (time += wait) });
    document.getElementById(button)!.dispatchEvent(tap);
  }
  expect(met).toEqual(expected);
});
