/*
 * Supplies a task's title, instructions and dates as display strings for the current language, and
 * accepts an absent task.
 */
import { useLanguage } from '@/content/useLanguage';
import type { VistrelTask } from '@/features/photoTasks/types';
import { useDateTime } from '@/hooks/formats/useDateTime';
import { DateFormat } from '@/utils/dateTime';
import { textIn } from '@/utils/texts';

/** A task's own texts and dates in the user's language. English writes the month first. */
export function useTaskWording(task: VistrelTask | undefined) {
  const { dateTime } = useDateTime();
  const { currentLanguageCode: language } = useLanguage();
  // The last date and the photo times share this pattern: in English a photo's time is written as
  // MM/DD/YYYY HH:mm.
  const day = language === 'en' ? 'MM/DD/YYYY' : DateFormat.DDMMYYYY;

  // Instructions that come out empty give way to the description.
  return {
    title: textIn(task?.taskTitle, language),
    instructions: textIn(task?.taskInstructions, language) || textIn(task?.taskDescription, language),
    lastDate: dateTime(task?.taskLastDatePhotoSubmission || undefined).format(day),
    dateTimeFormatter: (moment: string | undefined) => dateTime(moment || undefined).format(`${day} HH:mm`),
  };
}
