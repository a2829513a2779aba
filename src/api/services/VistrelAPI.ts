/*
 * Runs the photo tasks of a store against the BFF: list the tasks, open one, add or delete photos,
 * submit them. Every request passes its configuration through `bff` first, and the photo and task
 * loads then adapt the result further. The redirected configuration is used for that one request
 * and is not assigned onto the caller's object.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { toBff } from '@/api/clients/backEnds';
import { soon, withPhoto } from '@/api/clients/endpoints';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';
import type { PhotoSubmission, TaskOfStore, VistrelTask, VistrelTaskPhoto } from '@/features/photoTasks/types';

/**
 * Fixes the BFF variant in one place, so that all operations below use the same one.
 */
const bff = (configuration: RequestConfig) => toBff(configuration, 'bff-call');

export const VistrelAPI = {
  // The type admits only "Initiated", so no other status can be reported this way.
  putStoreExecutionUpdate: (body: TaskOfStore & { status: 'Initiated' }, configuration: RequestConfig) =>
    ApiRequest.put(bff(configuration), 'storeexecution/update', body),
  getStoreExecutionList: (storeId: string, configuration: RequestConfig) =>
    ApiRequest.get<{ data?: { tasks?: VistrelTask[] } }>(bff(configuration), path`storeexecution/${storeId}`),
  // A read in spite of the POST: the store and task are named in the body.
  getExecutionTask: (body: TaskOfStore, configuration: RequestConfig) =>
    ApiRequest.post<VistrelTask>(soon(bff(configuration)), 'storeexecution/task', body),
  /** The photos themselves come with the list. */
  getPhotosChallenge: (executionId: VistrelTask['executionId'], configuration: RequestConfig) =>
    ApiRequest.get<VistrelTaskPhoto[]>(withPhoto(bff(configuration)), path`vistrelimages/${executionId}`),
  // `withPhoto` is applied to the redirected configuration, so its changes come last.
  postImageUpload: (body: TaskOfStore & { image: string }, configuration: RequestConfig) =>
    ApiRequest.post(withPhoto(bff(configuration)), 'vistrelimages/upload', body),
  // Deletes with a POST to an address of its own; the image is named in the body by `imageId`.
  deleteImage: (body: TaskOfStore & Pick<VistrelTaskPhoto, 'imageId'>, configuration: RequestConfig) =>
    ApiRequest.post(bff(configuration), 'vistrelimages/delete', body),
  postSubmitPhotos: (body: PhotoSubmission, configuration: RequestConfig) =>
    ApiRequest.post(bff(configuration), 'vistrelimages/submit', body),
};
