export { ExecutionVisualDetailView } from './ExecutionVisualDetailView';
