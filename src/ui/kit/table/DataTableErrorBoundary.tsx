import { Component, type ErrorInfo, type ReactNode } from 'react';
import { getString } from '#i18n/text';
import { BrokenTable } from '#ui/artwork/Illustrations';
import { NormalButton } from '../buttons/StateButton';
import { FlexBox } from '../FlexBox';
import styles from './dataTable.module.css';

interface BoundaryProps {
  /** Called when the user clicks the retry button. Without it, there is no such button. */
  readonly onRetry?: () => void;
  /** Public API, unused here. */
  readonly onError?: (error: unknown, info: ErrorInfo) => void;
  /** Replaces the error message. Public API, unused here. */
  readonly fallback?: ReactNode;
  readonly children: ReactNode;
}

/** Keeps the rest of the page alive when a table can't be drawn. */
export class DataTableErrorBoundary extends Component<BoundaryProps, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    this.props.onError?.(error, info);
  }

  private readonly retry = () => {
    this.setState({ hasError: false });
    this.props.onRetry?.();
  };

  override render() {
    const { children, fallback } = this.props;
    if (!this.state.hasError) return children;
    if (fallback !== undefined) return fallback;
    return (
      <FlexBox type="上下" w="full" h="full" className={styles.error}>
        <BrokenTable />
        <h3>{getString('数据表格加载失败')}</h3>
        <p>{getString('数据源可能存在问题或格式不正确，请检查数据格式是否符合要求')}</p>
        {this.props.onRetry && (
          <NormalButton
            w={132}
            h={40}
            text={getString('重新加载数据')}
            defaultTextColor="var(--color-text-default)"
            hoverTextColor="var(--color-text-default)"
            currentTextColor="var(--color-text-default)"
            onClick={this.retry}
          />
        )}
      </FlexBox>
    );
  }
}
