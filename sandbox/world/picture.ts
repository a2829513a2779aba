/** A picture that needs no server. */
export const drawing = (svg: string): string => `data:image/svg+xml,${encodeURIComponent(svg)}`;

/** A sign on a coloured ground. */
export const picture = (sign: string, ground: string): string =>
  drawing(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400">
    <rect width="400" height="400" fill="${ground}"/>
    <text x="200" y="200" font-size="180" text-anchor="middle" dominant-baseline="central">${sign}</text>
  </svg>`);
