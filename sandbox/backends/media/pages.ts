/*
 * Builds small web pages whose inline scripts talk to whatever holds them. The game and the
 * interactive page post messages to `ReactNativeWebView`, while the survey reports its end by
 * going to another address. The last two exports are two ends of one conversation: `playerScript`
 * posts `{ operation, value }` into a frame, `hostPage` looks the operation up and runs it on its
 * video, and reports go back as `{ event, data }`. Both ends check the sender's window, so names
 * and shapes must change in both together. The duration is known to the player only after a report
 * has brought it.
 */
import type { Game } from '@sandbox/world/activities/games';
import { gameTexts, shelfTexts, surveyTexts } from '@sandbox/world/activities/texts';
import { picture } from '@sandbox/world/content/picture';
import type { Say, Text } from '@sandbox/world/languages';
import { html, raw } from 'hono/html';

import { GamesType } from '@/config/constants/activities';
import { SurveyCompletedURL } from '@/config/constants/app';

/**
 * `!important` keeps an element with the `hidden` attribute out of sight even where another rule
 * here sets its `display`, which would otherwise beat the browser's own style for `hidden`.
 */
const style = `
  body { margin: 0; color: #171717; font: 16px/1.4 system-ui, sans-serif; }
  [hidden] { display: none !important; }
  h1 { margin: 0; font-size: 22px; }
  button { padding: 12px 24px; border: 0; border-radius: 24px; background: #0073da; color: white; font: inherit; }
  form, section { display: grid; gap: 16px; padding: 16px; }
  fieldset { border: 1px solid #e0e4e8; border-radius: 12px; }
  label { display: block; padding: 8px 0; }
  video { display: block; width: 100%; height: 100%; }
  .game { display: flex; flex-wrap: wrap; gap: 24px; place-content: center; align-items: center; height: 100vh;
    background: #0b2f63; color: white; text-align: center; }
  .game img { width: 60vmin; border-radius: 24px; }
  .game section { width: 280px; }
  .game button { background: #ffe14a; color: #171717; font-weight: 600; }
  output { font-size: 32px; }
`;

/**
 * Style and script go in raw, because escaping would turn the quotes and arrows of the script into
 * entities that a script element doesn't decode. So a caller must put nothing into `script` that
 * could end the element. `body` has to be the result of `html`, as a plain string would show its
 * tags as text. The script stands after the body, so the elements that it looks up already exist.
 */
const page = (body: unknown, script = '') => html`<!doctype html>
<html>
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <link rel="icon" href="data:," />
    <style>${raw(style)}</style>
  </head>
  <body>${body}<script>${raw(script)}</script></body>
</html>`;

/** Three tries with three buttons; what a button earns changes with each try. */
export function gamePage(say: Say, game: Game) {
  // Only the signs on the buttons differ between the types of game. The score depends on a
  // button's place, 0 to 2, which is its value.
  const moves = game.type === GamesType.FreeKick ? ['↖', '↑', '↗'] : ['⚀', '⚂', '⚄'];
  // The script sends start_session, then start_level and end_level for each of three tries, then
  // end_session, and the score only with save_score when the finish button is pressed. A try earns
  // by the button's value plus the tries before it, modulo 3: the first button three times gives
  // 50, 20 and 30, so 100, while the values 0, 2 and 1 in turn give 50 each, so 150. A click
  // between the buttons has no value and is ignored; the value "0" is a string, so it counts.
  return page(
    html`<main class="game">
      <img src="${picture(`activity-${game.drawing}`)}" alt="" />
      <section>
        <h1>${say(game.title)}</h1>
        <output id="total">0</output>
        <button id="start">${say(gameTexts.start)}</button>
        <div id="moves" hidden>${moves.map((move, place) => html`<button value="${place}">${move}</button> `)}</div>
        <button id="finish" hidden>${say(gameTexts.finish)}</button>
      </section>
    </main>`,
    `const [total, start, moves, finish] = ['total', 'start', 'moves', 'finish'].map(id => document.getElementById(id));
    const post = (eventName, score) => window.ReactNativeWebView.postMessage(JSON.stringify({ eventName, score }));
    let score = 0;
    let tries = 0;
    start.onclick = () => {
      [start.hidden, moves.hidden] = [true, false];
      post('start_session');
      post('start_level');
    };
    moves.onclick = ({ target }) => {
      if (!target.value) return;
      score += [50, 20, 30][(Number(target.value) + tries++) % 3];
      total.value = score;
      post('end_level');
      if (tries < 3) return post('start_level');
      [moves.hidden, finish.hidden] = [true, false];
      post('end_session');
    };
    finish.onclick = () => post('save_score', score);`,
  );
}

/**
 * The answers are sent nowhere. The browser fires the submit event only when both questions have
 * an answer, and the script then replaces the normal sending with a move to the address that
 * stands for a completed survey.
 */
export function surveyPage(say: Say, title: Text) {
  // The name is both the key of the question's text and the name of its radio group, so that a
  // choice in one question leaves the other alone.
  const question = (name: 'satisfied' | 'recommend') =>
    html`<fieldset>
      <legend>${say(surveyTexts[name])}</legend>
      ${(['yes', 'no'] as const).map(
        answer =>
          html`<label><input type="radio" name="${name}" value="${answer}" required /> ${say(surveyTexts[answer])}</label>`,
      )}
    </fieldset>`;
  // `JSON.stringify` makes the address a quoted literal, which the raw script needs.
  return page(
    html`<form>
      <h1>${say(title)}</h1>
      ${question('satisfied')}${question('recommend')}
      <button>${say(surveyTexts.send)}</button>
    </form>`,
    `document.forms[0].onsubmit = event => {
      event.preventDefault();
      location.href = ${JSON.stringify(SurveyCompletedURL)};
    };`,
  );
}

/** The choice decides from where the video plays. */
export const interactivePage = (say: Say) =>
  page(
    html`<div style="aspect-ratio: 16 / 9"><video src="clip.mp4" poster="${picture('video-shelf-tips')}" playsinline muted></video></div>
    <section>
      <strong>${say(shelfTexts.where)}</strong>
      <button value="3.5">${say(shelfTexts.eyeLevel)}</button>
      <button value="0">${say(shelfTexts.floor)}</button>
    </section>`,
    `const video = document.querySelector('video');
    for (const choice of document.querySelectorAll('button')) {
      choice.onclick = () => {
        video.currentTime = Number(choice.value);
        video.controls = true;
        video.play();
      };
    }
    // After the app's own measure, which is that of the frame.
    onload = () => setTimeout(() => window.ReactNativeWebView?.postMessage(String(document.body.offsetHeight)), 200);`,
  );

/** The video host's page, which takes commands from the page round it and tells it what happens. */
export const hostPage = () =>
  page(
    html`<video src="../../clip.mp4" style="height: 100vh" preload="auto" playsinline></video>`,
    `const video = document.querySelector('video');
    const tell = (event, data) => parent.postMessage({ event, data }, '*');
    video.currentTime = Number.parseFloat(location.hash.slice(3)) || 0;
    for (const event of ['loadeddata', 'play', 'pause', 'ended', 'timeupdate']) {
      video.addEventListener(event, () => tell(event, { seconds: video.currentTime, duration: video.duration }));
    }
    const operations = {
      play: () => video.play().catch(() => {}),
      pause: () => video.pause(),
      setCurrentTime: seconds => (video.currentTime = seconds),
      setMuted: muted => (video.muted = muted),
      setPlaybackRate: rate => (video.playbackRate = rate),
      setQuality: quality => tell('qualitychange', { quality }),
    };
    onmessage = ({ source, data }) => source === parent && operations[data.operation]?.(data.value);`,
  );

/** What a page loads to steer the host's page in a frame. */
export const playerScript = `window.Vimeo = {
  Player: function (frame) {
    const listeners = [];
    let duration;
    addEventListener('message', ({ source, data: { event, data } }) => {
      if (source !== frame.contentWindow) return;
      duration = data.duration ?? duration;
      for (const [name, listener] of listeners) if (name === event) listener(data);
    });
    this.on = (name, listener) => listeners.push([name, listener]);
    this.getDuration = async () => duration;
    for (const operation of ['play', 'pause', 'setCurrentTime', 'setMuted', 'setPlaybackRate', 'setQuality']) {
      this[operation] = async value => frame.contentWindow.postMessage({ operation, value }, '*');
    }
  },
};`;
