/// <reference types="@fullstory/react-native" />

/** Whether session recordings hide what an element shows. */
export interface Recorded {
  fsClass?: 'fs-mask' | 'fs-unmask';
}
