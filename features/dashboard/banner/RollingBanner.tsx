/*
 * Loads the current store's banners and hands them to the carousel, keeping the index of the one
 * in view. Views and presses are tracked here, which leaves the carousel to drawing.
 */
import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { EventTracker } from '#/core/analytics';
import { openURL } from '#/core/openUrl';
import { listOf } from '#/core/serverValues';
import { requiredStoreId } from '#/core/storage/currentIds';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { useLoad } from '#/ui/loading/useLoad';
import { BannerCarousel } from './BannerCarousel';
import { BannerClient, type BannerItem } from './BannerClient';

const homePage = 4;

/**
 * The view is tracked once per load, and only if there is a banner to see.
 */
async function loadBanners(): Promise<BannerItem[]> {
  const storeId = await requiredStoreId();
  const banners = listOf((await BannerClient.listStore(storeId, { page_type: homePage })).data);
  if (banners.length > 0) EventTracker.track('rolling_banner_list');
  return banners;
}

/**
 * Tracking and opening are independent: a banner without an id still opens its link, and one
 * without a link is still tracked.
 */
function onPressItem(banner: BannerItem): void {
  if (banner.banner_id) EventTracker.track('rolling_banner_clicked', { ...banner });
  if (banner.link_url) void openURL(banner.link_url);
}

interface RollingBannerProps {
  width?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Dots tell which banner is in view. */
  pagination?: boolean;
}

const screenWidth = DEVICE_SCREEN.PORTRAIT.width;

/** The workplace's banners, turning by themselves; nothing at all while it has none. */
export function RollingBanner({ width = screenWidth, containerStyle, pagination = false }: RollingBannerProps) {
  const { value: data } = useLoad(loadBanners);
  const [activeSlide, onSnapToItem] = useState(0);
  if (!data?.length) return null;
  // The height keeps the proportion 375 to 235, so a width of 750 gives 470.
  return (
    <View style={containerStyle}>
      <BannerCarousel
        data={data}
        width={width}
        height={(235 * width) / 375}
        activeSlide={activeSlide}
        onSnapToItem={onSnapToItem}
        onPressItem={onPressItem}
        pagination={pagination}
      />
    </View>
  );
}
