/*
 * Checks that a token written into the page's script can be read back unchanged.
 */
import { chatPage } from './chatPage';

test('a token may contain any characters, even the end of a script', () => {
  // The lazy match stops at the first closing tag, as a browser does.
  const script = (token: string) => /<script>(.*?)<\/script>/s.exec(chatPage(token))![1];
  const token = `"</script><script>'\\`;
  const [, written] = /token: (".*") }/.exec(script(token))!;
  expect(JSON.parse(written)).toBe(`Bearer ${token}`);
});
