import type { EnvironmentContext, JestEnvironmentConfig } from '@jest/environment';
import type { Circus } from '@jest/types';
import NodeEnvironment from 'jest-environment-node';

/** Tells a journey which phone it runs on, and the hooks after it whether it failed, which Jest tells no one else. */
export default class extends NodeEnvironment {
  constructor(config: JestEnvironmentConfig, context: EnvironmentContext) {
    super(config, context);
    this.global.phone = config.projectConfig.testEnvironmentOptions.phone ?? process.env.PHONE;
  }

  handleTestEvent({ name }: Circus.Event) {
    if (name === 'test_start') this.global.hasFailed = false;
    if (name === 'test_fn_failure') this.global.hasFailed = true;
  }
}
