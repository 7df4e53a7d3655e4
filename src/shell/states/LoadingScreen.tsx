export { FullScreenSpinner as LoadingScreen } from '@/components/loading/FullScreenSpinner';
