import { plainText } from './plain-text';

it.each([
  [null, ''],
  ['Ana <ana@pons.example>, <https://pons.example/a>', 'Ana <ana@pons.example>, <https://pons.example/a>'],
  ['<a href="https://pons.example">La <b>web</b></a><script>x</script>', 'La web'],
  ['Uno<div>dos</div>tres<br>cuatro', 'Uno\ndos\ntres\ncuatro'],
  ['<div><div>Uno<br></div></div><div><br></div><ul><li>dos</li><li>tres</li></ul>', 'Uno\n\ndos\ntres'],
  ['Uno <de dos<br>tres <de cuatro', 'Uno <de dos\ntres <de cuatro'],
  [
    '<h3>Uno</h3>dos<table>\n <tr>\n  <td>tres</td>\n  <td>cuatro</td></tr></table>cinco<ul>\n <li>seis',
    'Uno\ndos\ntres\ncuatro\ncinco\nseis',
  ],
  ['<p>\n  Uno<br>\n  dos\n</p>\ntres', 'Uno\ndos\ntres'],
  ['<b>Uno</b>\n\n<b>dos</b>\n->\n<-', 'Uno\n\ndos\n->\n<-'],
])('%j reads %j', (markup, text) => {
  expect(plainText(markup)).toBe(text);
});
