/*
 * Lets a store prove its targets with photos: it lists them, adds and removes photos, and submits
 * a target once each task has one. forStore has to run first, since forTarget looks among that
 * store's targets and hands the match on in the context. The handlers then change this target
 * object in place. hasAllPhotos decides both what the app is told after a photo changes and
 * whether a submission is accepted.
 */
import { randomUUID } from 'node:crypto';
import { forStore } from '@sandbox/access/credentials';
import { keepPhoto } from '@sandbox/backends/session/photos';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { backend, type SandboxEnv } from '@sandbox/serving/backend';
import { noBodyWhenEmpty } from '@sandbox/serving/noBody';
import { executionTargetsOf, setTargetStatus, uploadMoment } from '@sandbox/world/photoTasks/targets';
import type { MiddlewareHandler } from 'hono';

import type { StoreExecution, StoreExecutionTarget } from '@/features/activities/types';
import type { Store } from '@/features/session/types';

type TargetEnv = { Variables: SandboxEnv['Variables'] & { store: Store; target: StoreExecutionTarget } };

/** Refuses an execution that is not the store's, and tells the endpoint which target the call is for. */
const forTarget: MiddlewareHandler<TargetEnv> = async (context, next) => {
  // Hono keeps a body it has read, so the handlers behind this one can call json() again for their
  // own fields.
  const body = await context.req.json<{ executionId?: string; storeExecutionTargetId?: string }>();
  const targets = executionTargetsOf(context.get('site').world, context.get('store').storeId);
  // Calls name the target by either of two fields, and executionId wins when both are sent.
  const target = targets.find(({ store }) => store.id === (body.executionId ?? body.storeExecutionTargetId));
  if (!target) return context.json({ message: 'This execution is not one of the store.' }, 404);
  context.set('target', target);
  await next();
};

/**
 * A task with no list and one with an emptied list both count as missing a photo. An execution
 * without tasks passes, since every is true for an empty list.
 */
const hasAllPhotos = ({ tasks = [] }: StoreExecution) => tasks.every(({ imageArray }) => imageArray?.length);

/** The targets that a store proves with photos. */
export const perfectStore = backend()
  .get('/storeexecution/:storeId', noBodyWhenEmpty, forStore, context =>
    answerWithPictures(context, { data: executionTargetsOf(context.get('site').world, context.get('store').storeId) }),
  )
  .post('/executionTargetImageUpload', forStore, forTarget, async context => {
    const { store } = context.get('target');
    const { imageBase64, taskIndex } = await context.req.json<{ imageBase64?: string; taskIndex: number }>();
    const task = store.tasks?.[taskIndex];
    if (!task || !imageBase64) return context.json({ message: 'The task or the photo is missing.' }, 400);
    const image = { id: randomUUID(), url: keepPhoto(context, imageBase64), ...uploadMoment() };
    task.imageArray = [...(task.imageArray ?? []), image];
    // isImageUploaded speaks of the whole target and not of this photo: with two tasks, the first
    // upload answers false and one for the other task answers true.
    return context.json({ success: { isImageUploaded: hasAllPhotos(store), imageId: image.id, url: image.url } });
  })
  .delete('/executionTargetImageUpload', forStore, forTarget, async context => {
    const { store } = context.get('target');
    const { imageId } = await context.req.json<{ imageId?: string }>();
    // The call names no task, so the photo is sought in each of them. An unknown id removes
    // nothing and is answered like a removal.
    for (const task of store.tasks ?? []) task.imageArray = task.imageArray?.filter(({ id }) => id !== imageId);
    return context.json({ success: { isImageUploaded: hasAllPhotos(store) } });
  })
  .post('/executionUpdateStatus', forStore, forTarget, context => {
    const target = context.get('target');
    // Once the status has moved on from Pending, a repeated submission is refused here.
    if (target.store.status !== 'Pending' || !hasAllPhotos(target.store)) {
      return context.json({ message: 'Only an open target with a photo for each task can be submitted.' }, 400);
    }
    setTargetStatus(context.get('site').market, target, 'Submitted');
    return context.json({});
  })
  .put('/executionUpdateNotifyUser', forStore, forTarget, context => {
    context.get('target').store.notifyUserStatus = true;
    return context.json({});
  })
  .put('/updateExecutionRedirectionFlag', forStore, forTarget, async context => {
    const { isRedirectToGuideline } = await context.req.json<{ isRedirectToGuideline?: boolean }>();
    context.get('target').store.isRedirectToGuideline = isRedirectToGuideline;
    return context.json({});
  });
