export { NextPage } from './NextPage';
