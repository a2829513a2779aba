interface Video {
  activity?: { activityCompleted?: boolean | null } | null;
}

/** Videos still to be watched come first. */
export function sortVideos<Entry extends Video>(videos: readonly Entry[]): Entry[] {
  const isWatched = (video: Entry) => Number(video.activity?.activityCompleted === true);
  return [...videos].sort((a, b) => isWatched(a) - isWatched(b));
}
