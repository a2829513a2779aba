import { isRecord } from '@/utils/isRecord';

export interface ValidationRule {
  key: string;
  mandatory: boolean;
  properties?: readonly ValidationRule[];
}

const mandatory = (key: string) => ({ key, mandatory: true });

/** Every other field may be left out. */
const validation: readonly ValidationRule[] = [
  ...['version', 'channel', 'type', 'countryCode', 'customerRefNum', 'appCode'].map(mandatory),
  {
    ...mandatory('traits'),
    properties: ['customerId', 'countryId', 'updateUserId', 'appId', 'companyId', 'dismissDesc'].map(mandatory),
  },
];

/** "verified", or a text that names the first field without a value. The empty text and 0 are values. */
export function checkValidation(record: unknown, rules = validation, suffix = ' is required'): string {
  for (const rule of rules) {
    const value = isRecord(record) ? record[rule.key] : undefined;
    if (rule.mandatory && value == null) return rule.key + suffix;
    const inner = rule.properties && checkValidation(value, rule.properties, ` is required in ${rule.key}`);
    if (inner && inner !== 'verified') return inner;
  }
  return 'verified';
}
