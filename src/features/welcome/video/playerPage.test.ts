/*
 * Checks the HTML that playerPage returns as plain text, without a web view: the frame address of
 * each platform, and the escaping of id and poster.
 */
import { type PlayerPage, playerPage } from './playerPage';

const page = (change: Partial<PlayerPage>) =>
  playerPage({
    videoId: '42',
    poster: 'https://cdn.test/a.png',
    start: 1,
    autoPlay: true,
    platform: 'android',
    ...change,
  });
const tagsOf = (html: string) => html.match(/<\/?[a-z]\w*/g);

test.each([
  ['android', 'playsinline=0'],
  ['ios', 'playsInline=1'],
] as const)('on %s the frame shows the video from its start position', (platform, inline) => {
  expect(page({ platform })).toContain(
    `"https://videos.test/video/42?autoplay=0&muted=0&player_id=vimeoplayer&controls=1&background=1&loop=0&${inline}&fullscreen=1#t=1s"`,
  );
});

// Equal lists of tags show that the odd values created no element. The id's slash, quote and angle
// bracket turn into %2F, %22 and %3E, and the javascript: poster is left out altogether.
test('id and poster can add nothing to the page', () => {
  const attack = '"></script><script>alert(1)</script>';
  const html = page({ videoId: `../${attack}`, poster: `https://cdn.test/${attack}` });
  expect(tagsOf(html)).toEqual(tagsOf(page({})));
  expect(html).toContain('/video/..%2F%22%3E');
  expect(html).toContain('src="https://cdn.test/&quot;&gt;');
  expect(page({ poster: 'javascript:alert(1)' })).not.toContain('alert');
});
