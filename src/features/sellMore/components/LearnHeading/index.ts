export { LearnHeading, learnStyles } from './LearnHeading';
