/*
 * Draws a card for each photo task in the Redux state, and nothing without targets.
 */
import { TargetVistrel } from '@/features/photoTasks/components/TargetVistrel';
import { useAppSelector } from '@/state/hooks';

export function PhotoTaskCards() {
  const tasks = useAppSelector(state => state.vistrel.targets?.tasks);
  return tasks?.map((task, index) => <TargetVistrel key={task.executionId} item={task} index={index} />);
}
