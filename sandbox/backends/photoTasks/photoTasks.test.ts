/*
 * Runs the sandbox as a real server and checks photo tasks in the Turkish market, once through the
 * app's own API client and once straight in the world's data. Both tests share one sandbox, so the
 * photo uploaded by the first is still there in the second, which compares titles alone.
 */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';
import { executionTargetsOf } from '@sandbox/world/photoTasks/targets';
import { photoTasksOf } from '@sandbox/world/photoTasks/tasks';

import { VistrelAPI } from '@/api/services/VistrelAPI';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

test('a photo of 15 MB is served back whole, and stays out of the log', async () => {
  const site = sandbox.siteOf('Turkey');
  const config = asUser(site, sandbox.address);
  const storeId = config.STOREID ?? '';
  const open = photoTasksOf(site.world, storeId).find(({ task }) => task.status === 'Pending');
  const image = 'A'.repeat(15_000_000);

  await VistrelAPI.postImageUpload({ executionId: open?.task.executionId ?? '', storeId, image }, config);
  const served = await (await fetch(open?.photos[0]?.imageUrl ?? '')).arrayBuffer();
  // Base64 holds 3 bytes in 4 characters, so 15,000,000 characters must come back as 11,250,000
  // bytes. The length divides by 4, so no padding is needed.
  expect(served.byteLength).toBe((image.length / 4) * 3);
  expect(JSON.stringify(site.log).length).toBeLessThan(10_000);
});

test("an owner's first two stores have different tasks and targets", () => {
  const { world } = sandbox.siteOf('Turkey');
  const [first, second] = (world.users[1]?.customer.contact ?? []).map(({ storeId }) => ({
    tasks: photoTasksOf(world, storeId).map(({ task }) => task.taskTitle?.en),
    targets: executionTargetsOf(world, storeId).map(({ targetName }) => targetName?.en),
  }));
  for (const kind of ['tasks', 'targets'] as const) {
    // Without this an empty list would count as different from a filled one, and the comparison
    // below would prove little.
    expect([first?.[kind], second?.[kind]]).not.toContainEqual([]);
    expect(first?.[kind]).not.toEqual(second?.[kind]);
  }
});
