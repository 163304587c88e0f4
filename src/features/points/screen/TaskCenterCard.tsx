import { Image, StyleSheet, View } from 'react-native';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { PALETTE } from '@/ui/look/colors';
import { homeAssets } from '@/ui/pictures/images/home';
import { Text } from '@/ui/text/Text';
import type { PointsCenterTaskView } from '../server/points-center-view';

const pictures = homeAssets.signInCenter;
const ICONS = {
  article_open: pictures.taskDailyReading,
  live_room_visit: pictures.taskLiveRoomVisit,
  master_profile_visit: pictures.taskMasterProfileVisit,
};

interface TaskActions {
  claimLabel: string;
  completedLabel: string;
  onPressTask: (task: PointsCenterTaskView) => void;
}

interface TaskCenterCardProps extends TaskActions {
  title: string;
  subtitle: string;
  tasks: PointsCenterTaskView[];
  // The assignments whose request is running.
  busyTasks: string[];
}

export const TaskCenterCard = ({ title, subtitle, tasks, busyTasks, ...actions }: TaskCenterCardProps) => (
  <View style={styles.card}>
    <Image source={pictures.taskCenterBackground} style={styles.backing} />
    <View style={styles.heading}>
      <Text role="heading" weight="semiBold" style={styles.deep}>
        {title}
      </Text>
      <Text variant="caption1" weight="regular" style={styles.muted}>
        {subtitle}
      </Text>
    </View>
    <View style={styles.rows}>
      {tasks.map((task, index) => (
        <TaskCenterItem
          {...actions}
          key={task.assignmentId}
          task={task}
          isBusy={busyTasks.includes(task.assignmentId)}
          isLast={index === tasks.length - 1}
        />
      ))}
    </View>
  </View>
);

interface TaskCenterItemProps extends TaskActions {
  task: PointsCenterTaskView;
  isBusy: boolean;
  isLast: boolean;
}

export function TaskCenterItem({
  task,
  isBusy,
  isLast,
  claimLabel,
  completedLabel,
  onPressTask,
}: TaskCenterItemProps) {
  const isClaimable = task.status === 'claimable';
  const label = isClaimable ? claimLabel : task.ctaLabel;
  return (
    <View style={[styles.row, !isLast && styles.ruled]}>
      <Image source={ICONS[task.taskCode]} style={styles.icon} />
      <View style={styles.words}>
        <View style={styles.titleLine}>
          <Text variant="footnote" weight="semiBold" style={styles.title}>
            {task.title}
          </Text>
          <View style={styles.pill}>
            <Image source={pictures.beanIcon} style={styles.bean} />
            <Text variant="caption2" weight="semiBold" style={styles.deep}>{`+${task.rewardBeans}`}</Text>
          </View>
        </View>
        <Text variant="caption1" weight="regular" style={styles.muted}>
          {task.description}
        </Text>
      </View>
      <View>
        {task.status === 'completed' ? (
          <Text variant="footnote" weight="regular" style={styles.muted}>
            {completedLabel}
          </Text>
        ) : (
          <OrlavoButton
            size="mini"
            variant={isClaimable ? 'primary' : 'outlinePurple'}
            accessibilityLabel={`${task.title} ${label}`}
            loading={isBusy}
            hitSlop={9}
            onPress={() => onPressTask(task)}
            style={styles.button}
            tapGroup={isClaimable ? 'reward' : undefined}
            testID={`points-task-${task.id}`}
          >
            {label}
          </OrlavoButton>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 8, borderRadius: 28, overflow: 'hidden' },
  backing: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  heading: { gap: 2, padding: 12 },
  deep: { color: PALETTE.brandDeep },
  muted: { color: PALETTE.inkMuted },
  rows: { paddingHorizontal: 12, borderRadius: 22, backgroundColor: 'rgba(255, 255, 255, 0.92)' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 14 },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#E4D8F5' },
  icon: { width: 44, height: 44 },
  words: { flex: 1, gap: 2 },
  titleLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  title: { flexShrink: 1, color: PALETTE.ink },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: PALETTE.brandTint,
  },
  bean: { width: 12, height: 12 },
  button: { minWidth: 60 },
});
