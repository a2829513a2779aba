/** Today on the device as day, month and year: "07/03/2026". In the common era, whatever calendar the user sees. */
export function GetCurrentDate(separator = '/', today = new Date()): string {
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return [twoDigits(today.getDate()), twoDigits(today.getMonth() + 1), today.getFullYear()].join(separator);
}
