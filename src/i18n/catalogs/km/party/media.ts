/**
 * Khmer message for a phone that cannot play room media.
 */
export const media = {
  media: { unavailable: 'ទូរសព្ទនេះមិនអាចចាក់សំឡេង ឬរូបភាពរបស់បន្ទប់បានទេ។' },
};
