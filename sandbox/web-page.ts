import { html } from 'hono/html';

/** One of the web pages that the app shows or opens. */
export const page = (title: string, body: unknown, language = 'en') => html`<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <style>
      body { margin: 0 auto; max-width: 640px; padding: 24px 20px 48px; color: #3b3350; background: #fff;
        font: 15px/1.65 system-ui, 'Noto Sans', 'Noto Sans CJK SC', 'Noto Sans Thai', 'Noto Sans Khmer', sans-serif; }
      h1 { font-size: 22px; line-height: 1.3; color: #2a2140; }
      h2 { font-size: 16px; margin: 24px 0 4px; color: #2a2140; }
      p { margin: 0 0 12px; }
      small { color: #8a82a0; }
      .choice { display: block; box-sizing: border-box; width: 100%; margin: 0 0 12px; padding: 14px 16px;
        border: 1px solid #e5def0; border-radius: 14px; background: none; color: inherit; font: inherit;
        text-align: left; text-decoration: none; }
      .choice:hover { background: #f7f3fb; }
      .choice span { display: block; font-size: 13px; color: #8a82a0; }
      .cancel { display: block; margin: 0 auto; padding: 12px; border: 0; background: none; color: #6a4fb3; font: inherit; }
    </style>
  </head>
  <body>
    <h1>${title}</h1>
    ${body}
  </body>
</html>`;
