/** A picture that needs no server: a sign on a coloured ground. */
export function picture(sign: string, ground: string): string {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400">
    <rect width="400" height="400" fill="${ground}"/>
    <text x="200" y="200" font-size="180" text-anchor="middle" dominant-baseline="central">${sign}</text>
  </svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}
