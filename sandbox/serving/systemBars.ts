const statusBar = 24;
const navigationBar = 48;

/**
 * A browser has no system bars, so the page that serves the app draws a phone's over it. The safe-area package
 * measures the padding of a hidden element, which gets their heights. What lies under them shows through.
 */
export const systemBars = `<style>
  body > div[style*="safe-area-inset-top"] { padding: ${statusBar}px 0 ${navigationBar}px !important; }
  html::before, html::after {
    position: fixed; left: 0; right: 0; z-index: 2147483647; pointer-events: none; white-space: pre;
    background: rgb(0 0 0 / 18%); color: #fff; text-shadow: 0 0 2px rgb(0 0 0 / 60%);
  }
  html::before { content: "9:30"; top: 0; padding-left: 28px; font: 12px/${statusBar}px sans-serif; }
  html::after {
    content: "\\25C1  \\25CB  \\25A1"; bottom: 0; text-align: center; word-spacing: 36px;
    font: 18px/${navigationBar}px sans-serif;
  }
</style>`;
