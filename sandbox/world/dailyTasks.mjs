/** What the streaks screen asks of members each day. On the days left out it shows some retailers. */
const TASKS = {
  monday: [
    'add_favorites',
    'Add your favourite brands, and find them on your home screen.',
    'Choose favourites',
    'qby://guided-favourites',
    'task-favourites.png',
  ],
  tuesday: [
    'push_notification',
    'Let us tell you when a donation has come in.',
    'Turn on notifications',
    'qby://notification-settings',
    'task-news.png',
  ],
  thursday: [
    'donation_reminder',
    'Never miss a donation: let the reminder tell you which shops give one.',
    'Turn on the reminder',
    'qby://dr-settings',
    'task-reminder.png',
  ],
  friday: [
    'unknown',
    'Have a look at what your cause has done this month.',
    'Meet your cause',
    'qby://cause',
    'task-cause.png',
  ],
};

/**
 * Each row is unpacked by position, so its five values have to keep their order: task,
 * description, button title, link, picture. The day serves as key and contentReference, and makes
 * the uid, as monday gives task-monday. Days that TASKS leaves out get no entry, not an empty one.
 * The button title ends up inside link, beside appLink.
 */
export const createDailyTasks = ({ site }) => ({
  mobile_app_daily_task: Object.fromEntries(
    Object.entries(TASKS).map(([day, [dailyTask, description, title, appLink, picture]]) => [
      day,
      {
        uid: `task-${day}`,
        contentReference: day,
        dailyTask,
        description,
        image: { url: `${site}/assets/quillbury/${picture}` },
        callToAction: { appLink, link: { title } },
      },
    ]),
  ),
});
