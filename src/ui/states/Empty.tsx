/*
 * Fills StateFrame with a picture, a title and an optional button for when there is nothing to
 * list. The message, the role and the look pass through in the rest props, and compact also
 * shrinks the picture and turns the button into a pill.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { commonImages } from '../pictures/images/common-images';
import { StateAction, type StateActionProps } from './StateAction';
import { StateFrame, type StateLook } from './StateFrame';

interface EmptyProps extends StateLook {
  /** Of its words. */
  role?: 'alert';
  /**
   * Left out, the translated sentence stands in. An empty string is kept, and StateFrame then
   * shows no title.
   */
  title?: string;
  message?: string;
  picture?: ImageSourcePropType;
  action?: StateActionProps;
}

/** The server has answered, and there is nothing. */
export function Empty({
  title,
  picture = commonImages.emptyNoResults,
  action,
  testID = 'empty',
  ...rest
}: EmptyProps) {
  const { t } = useTranslation('common');
  return (
    <StateFrame
      {...rest}
      figure={
        <Image source={picture} resizeMode="contain" style={rest.compact ? styles.small : styles.large} />
      }
      title={title ?? t('states.empty')}
      action={action && <StateAction {...action} compact={rest.compact} />}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  large: { width: 120, height: 120 },
  small: { width: 72, height: 72 },
});
