/*
 * Serves a store's photo tasks: listing them, starting one, adding and deleting its photos, and
 * submitting it. Each call on a single task passes forStore and then forTask, which finds the task
 * and puts it in the context together with its photos. Calls that change photos or submit also
 * pass whileOpen, which reads that entry and so must come after forTask. The handlers change the
 * found object directly, moving its status from Pending to Initiated, InProgress and Submitted.
 */
import { randomUUID } from 'node:crypto';
import { credentials, forStore } from '@sandbox/access/credentials';
import { keepPhoto } from '@sandbox/backends/session/photos';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { backend, type SandboxEnv } from '@sandbox/serving/backend';
import { noBodyWhenEmpty } from '@sandbox/serving/noBody';
import { type PhotoTask, photoTasksOf } from '@sandbox/world/photoTasks/tasks';
import type { Context, MiddlewareHandler } from 'hono';

import { getTaskStatus } from '@/features/photoTasks/rules/status';
import type { PhotoSubmission, TaskOfStore } from '@/features/photoTasks/types';
import type { Store } from '@/features/session/types';

type TaskEnv = { Variables: SandboxEnv['Variables'] & { store: Store; photoTask: PhotoTask } };

/** Refuses an execution that is not the store's, and tells the endpoint which one the call is for. */
const forTask: MiddlewareHandler<TaskEnv> = async (context, next) => {
  const own = context.get('store').storeId;
  // A GET has no body, so its id comes from the path and its store is taken to be the one forStore
  // found. Other calls name a store in the body, and it must be that same one.
  const { executionId, storeId } =
    context.req.method === 'GET'
      ? { executionId: context.req.param('executionId'), storeId: own }
      : await context.req.json<TaskOfStore>();
  // Compared as text, because an id from the path is a string whatever type the task holds.
  const found = photoTasksOf(context.get('site').world, own).find(
    ({ task }) => String(task.executionId) === String(executionId),
  );
  if (!found || storeId !== own) return context.json({ message: 'This task is not one of the store.' }, 404);
  context.set('photoTask', found);
  await next();
};

const turnDown = (context: Context, message: string) => context.json({ message }, 400);

const whileOpen: MiddlewareHandler<TaskEnv> = async (context, next) => {
  const { taskNeverSubmitted, taskCompleted } = getTaskStatus(context.get('photoTask').task);
  if (!taskNeverSubmitted || taskCompleted) return turnDown(context, 'This task is locked.');
  await next();
};

/**
 * The two use calls stand before the routes because Hono runs handlers in the order they are
 * added, so the token is dealt with ahead of forStore.
 */
export const photoTasks = backend()
  .use('/storeexecution/*', credentials('authorization'))
  .use('/vistrelimages/*', credentials('authorization'))
  .get('/storeexecution/:storeId', forStore, context => {
    const tasks = photoTasksOf(context.get('site').world, context.get('store').storeId).map(({ task }) => task);
    return answerWithPictures(context, { data: { tasks } });
  })
  .post('/storeexecution/task', forStore, forTask, context =>
    answerWithPictures(context, context.get('photoTask').task),
  )
  .put('/storeexecution/update', forStore, forTask, context => {
    const { task } = context.get('photoTask');
    // Opening a task again must not set it back, so a status other than Pending stays as it is.
    if (task.status === 'Pending') task.status = 'Initiated';
    return context.json({});
  })
  .get('/vistrelimages/:executionId', noBodyWhenEmpty, forStore, forTask, context =>
    answerWithPictures(
      context,
      context.get('photoTask').photos.map(photo => ({ ...photo, imageBase64: photo.imageUrl })),
    ),
  )
  .post('/vistrelimages/upload', forStore, forTask, whileOpen, async context => {
    const { task, photos } = context.get('photoTask');
    const { image } = await context.req.json<{ image?: string }>();
    // Counted before the photo is added: with two photos a third is taken, with three the next is
    // refused.
    if (!image || photos.length >= 3) return turnDown(context, 'A task takes up to three photos.');
    photos.push({
      imageId: randomUUID(),
      imageUrl: keepPhoto(context, image),
      imageCreatedAt: new Date().toISOString(),
    });
    task.status = 'InProgress';
    return context.json({});
  })
  .post('/vistrelimages/delete', forStore, forTask, whileOpen, async context => {
    const photoTask = context.get('photoTask');
    const { imageId } = await context.req.json<{ imageId?: string }>();
    // filter makes a new list, so it has to be assigned to the photoTask itself. Taking photos out
    // into a variable, as the upload does, would lose the change.
    photoTask.photos = photoTask.photos.filter(photo => photo.imageId !== imageId);
    return context.json({});
  })
  .post('/vistrelimages/submit', forStore, forTask, whileOpen, async context => {
    const { task, photos } = context.get('photoTask');
    const { images } = await context.req.json<Partial<PhotoSubmission>>();
    // An empty or missing list is refused, as is one with any foreign id. The list may leave out
    // some of the task's photos.
    const areOwn = images?.length && images.every(({ imageId }) => photos.some(photo => photo.imageId === imageId));
    if (!areOwn) return turnDown(context, 'A submission needs photos, and only those of its task.');
    task.status = 'Submitted';
    return context.json({});
  });
