import type { Circus } from '@jest/types';
import NodeEnvironment from 'jest-environment-node';

/** Lets the hooks after a test know that it has failed, which Jest tells its environment alone. */
export default class extends NodeEnvironment {
  handleTestEvent({ name }: Circus.Event) {
    if (name === 'test_start') this.global.hasFailed = false;
    if (name === 'test_fn_failure') this.global.hasFailed = true;
  }
}
