export { OnboardingTaskView } from './OnboardingTaskView';
