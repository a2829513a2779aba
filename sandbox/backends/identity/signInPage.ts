/*
 * Renders a sign-in form as one whole HTML document, with no script of its own. The values pass
 * through hono's `html` template, which escapes them, so a user name that holds a quote comes back
 * into its field as plain text. No password is among the inputs: when the form is shown again, it
 * has to be typed anew.
 */
import { html } from 'hono/html';

interface Page {
  /** The provider that the app asked for, when it is another one than this. */
  idp?: string;
  /** What was typed before. */
  username?: string;
  trouble?: string;
}

/**
 * The template escapes this text too, as it is a plain string. Quotes, `&`, `<` and `>` would
 * reach the browser as entities, which a style element doesn't decode, so the rules do without
 * them: hence `[role=alert]` without quotes.
 */
const style = `
  * { box-sizing: border-box; }
  body { margin: 0; padding: 48px 24px; background: #f5f6f9; color: #1d2330; font: 16px/1.5 system-ui, sans-serif; }
  form { display: grid; gap: 16px; max-width: 340px; margin: auto; padding: 28px; border-radius: 12px; background: #fff; }
  h1 { margin: 0; font-size: 20px; }
  p { margin: 0; color: #667085; font-size: 14px; }
  [role=alert] { color: #b42318; }
  label { display: grid; gap: 4px; font-size: 14px; }
  input, button { height: 44px; padding: 0 12px; border: 1px solid #cdd3de; border-radius: 8px; font: inherit; }
  button { border-color: #2457d6; background: #2457d6; color: #fff; cursor: pointer; }
  :focus-visible { outline: 2px solid #2457d6; outline-offset: 1px; }
`;

/** The form goes back to the page's own address, where the app's request stands. */
export const signInPage = ({ idp, username = '', trouble }: Page) => html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>Sign in</title>
    <link rel="icon" href="data:," />
    <style>${style}</style>
  </head>
  <body>
    <form method="post">
      <h1>Sign in</h1>
      ${idp ? html`<p>This page stands for the provider "${idp}".</p>` : ''}
      ${trouble ? html`<p role="alert">${trouble}</p>` : ''}
      <label>Phone number or e-mail
        <input name="username" value="${username}" autocomplete="username" required autofocus />
      </label>
      <label>Password
        <input name="password" type="password" autocomplete="current-password" required />
      </label>
      <button type="submit">Sign in</button>
    </form>
  </body>
</html>`;
