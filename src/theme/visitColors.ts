import { color } from './color';

type Status = string | null | undefined;

const circleColors = new Map([
  ['yes', color._Primary_Yellow],
  ['no', color._3D4144],
  ['missed', color._3D4144],
]);

const iconColors = new Map([
  ['no', color._C4CBD2],
  ['missed', color._BORDER_CHECKBOX_COLOR],
]);

/** The circle of a sales visit, by the visit's status. */
export function checkStatusColor(status: Status): string {
  return circleColors.get(status?.toLowerCase() ?? '') ?? color._Tints_Blue1;
}

/** The icon in that circle; a visit that is still to come has none. */
export function tickStatusColor(status: Status, colorForYes: string): string | undefined {
  const name = status?.toLowerCase() ?? '';
  return name === 'yes' ? colorForYes : iconColors.get(name);
}
