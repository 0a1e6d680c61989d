import { environment } from '../../framework/environment';
import { avatarAddress } from './avatar';
import { badgeText } from './badge-text';

it.each([
  ['', ''],
  ['7', '7'],
  ['99', '99'],
  ['100', '+99'],
  ['12 avisos', '12'],
  ['Lucía', 'L'],
  [' ana maría ferrer ', 'AM'],
  ['Ana  Ferrer', 'A'],
])('the badge of "%s" reads "%s"', (badge, text) => {
  expect(badgeText(badge)).toBe(text);
});

const ownPicture = new URL('mkt_picturesWeb/agent.svg', environment.host).href;

it.each([
  ['', 'assets/img/icons/avatar-empty.svg'],
  ['//pictures.velmora.example/agent.jpg', 'https://pictures.velmora.example/agent.jpg'],
  [ownPicture.replace(/^https?:/, ''), ownPicture],
])('the agent\'s picture "%s" is fetched from "%s"', (answer, address) => {
  expect(avatarAddress(answer)).toBe(address);
});
