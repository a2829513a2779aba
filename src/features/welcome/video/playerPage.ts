/*
 * Builds the HTML document that a web view shows to play one video, with its styles and script
 * written into it. playerPage turns its input into a settings object, and on load the page's
 * script makes the frame from settings.address and wraps it in a player. From then on eventManage
 * carries commands from the app to the player, and post carries the player's events back as JSON
 * with a name and data. The ready message with the duration goes out before play is called, since
 * useVimeo sends no command until it has that message.
 */
import { useEnv } from '@/config/build';
import { originOf } from '@/platform/webView/originOf';
import { asScript, escapeMarkup } from '@/utils/texts';

export interface PlayerPage {
  videoId: string;
  /** Its address. */
  poster: string;
  /** Where the video begins, in seconds. */
  start: number;
  /**
   * Passed to the page as 1 or 0. With 1 the script calls play once the duration is known; with 0
   * it shows the play layer and waits for a tap. The frame's own autoplay stays 0 in both cases.
   */
  autoPlay: boolean;
  platform: 'android' | 'ios';
}

function frameAddress({ videoId, start, platform }: PlayerPage): string {
  const inline = platform === 'android' ? 'playsinline=0' : 'playsInline=1';
  const query = `autoplay=0&muted=0&player_id=vimeoplayer&controls=1&background=1&loop=0&${inline}&fullscreen=1`;
  // Encoding keeps the id within one part of the path, and a start that is no number counts as 0:
  // 1 gives #t=1s, NaN gives #t=0s.
  return `${useEnv().VIDEO_HOST_URL}/video/${encodeURIComponent(videoId)}?${query}#t=${Number(start) || 0}s`;
}

/**
 * Stacks the poster over the play layer, and that over the frame. No rule may set display on these
 * elements, because show works through the hidden attribute, which such a rule would override.
 */
const style = `
  html, body { height: 100%; margin: 0; overflow: hidden; }
  body { background: #093aa4; }
  iframe, #loader, #play { position: absolute; top: 0; left: 0; width: 100%; height: 100%; border: 0; }
  #loader { z-index: 2; object-fit: cover; }
  #play { z-index: 1; }
  #error { position: absolute; top: 40%; width: 100%; text-align: center; }
`;

/** Runs in the page, where `settings` stands before it. Old web views must understand it. */
const script = `
  var player;
  function show(id, isShown) { document.getElementById(id).hidden = !isShown; }
  function post(name, data) { window.ReactNativeWebView.postMessage(JSON.stringify({ name: name, data: data })); }

  function eventManage(command, value) {
    if (!player) return;
    if (command === 'seek') player.setCurrentTime(value);
    else if (command === 'mute' || command === 'unmute') player.setMuted(command === 'mute');
    else if (command === 'qualityChange') player.setQuality(value === 0 ? 'auto' : value + 'p');
    else if (command === 'fullscreenchange') document.body.style.background = '#000000';
    else if (command === 'rate') player.setPlaybackRate(value);
    else player[command]();
  }

  function loaded(duration) {
    post('ready', duration);
    if (settings.autoPlay === 1) player.play();
    else { show('play', true); player.setMuted(false); }
    if (settings.platform === 'android') player.setQuality('auto');
  }

  function failed() { show('loader', false); show('vimeoplayer', false); show('error', true); }

  window.addEventListener('load', function () {
    if (!settings.address) return;
    if (!navigator.onLine || !window.Vimeo) return show('error', true);
    var frame = document.createElement('iframe');
    frame.id = 'vimeoplayer';
    frame.allow = 'autoplay; fullscreen';
    frame.src = settings.address;
    document.body.appendChild(frame);
    player = new Vimeo.Player(frame);
    player.on('loadeddata', function () { player.getDuration().then(loaded, failed); });
    player.on('play', function (data) { show('loader', false); show('play', false); post('play', data); });
    player.on('pause', function (data) { show('play', true); post('pause', data); });
    player.on('ended', function (data) { post('finish', data); });
    player.on('timeupdate', function (data) { post('playProgress', data); });
    player.on('qualitychange', function (data) {
      post('qualityChange', data.quality);
      if (document.getElementById('loader').hidden) return;
      setTimeout(function () { show('loader', false); player.setMuted(false); }, 2000);
    });
  });
`;

/** The page round the video host's player. Id and poster come from remote content, and stay data in it. */
export function playerPage(page: PlayerPage): string {
  const { videoId, poster, autoPlay, platform } = page;
  // An empty id gives an empty address, at which the load handler stops and the poster stays.
  const settings = { address: videoId && frameAddress(page), autoPlay: Number(autoPlay), platform };
  return `<!doctype html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0">
    <style>${style}</style>
    <script src="${escapeMarkup(useEnv().VIDEO_PLAYER_SCRIPT_URL)}"></script>
  </head>
  <body>
    <img id="loader" alt=""${originOf(poster) && ` src="${escapeMarkup(poster)}"`}>
    <h1 id="error" hidden></h1>
    <div id="play" hidden onclick="eventManage('play', 0)"></div>
    <script>var settings = ${asScript(settings)};${script}</script>
  </body>
</html>`;
}
