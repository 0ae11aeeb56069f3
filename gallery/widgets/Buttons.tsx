/*
 * Shows text styles, buttons, switches and icon buttons in panels, on light and dark backgrounds.
 * A few local states make the samples respond: selecting an option, flipping a switch or starting
 * a recording redraws the widgets that share that state. Clicks on the standard buttons go to a
 * module-level log instead, which outlives the component and causes no redraw.
 */
import { useState } from 'react';
import { anyText } from '#i18n/text';
import { CancelButton, ConfirmButton, OptionButton, SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';
import { RadioButton } from '#ui/kit/buttons/RadioButton';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { Button_Text } from '#ui/kit/buttons/TextButton';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { Panel, Row } from './Panel';

/**
 * `as const` keeps the entries as literal types, so that each can be passed as an icon's `type`.
 * They also serve as React keys and therefore have to be unique.
 */
const tableActions = [
  '写入',
  '删除',
  '宏编辑',
  '分享',
  '分享编辑',
  '编辑',
  '同步',
  '返回',
  '操作',
  '问号',
  '小问号',
] as const;
/**
 * Maps each icon type to its label. The two can differ: the icon `添加宏` is labelled `新建宏`.
 * `Object.entries` returns the keys as plain strings, which is why the rendering casts them back
 * to the key type.
 */
const macroTools = { 添加宏: '新建宏', 添加: '添加', 清空: '清空', 保存: '保存', 热门: '热门' } as const;

/** Log of the clicks on the standard buttons, for browser tests. */
export const clicks: string[] = [];

/**
 * The plain, disabled and hidden buttons all get a handler that logs their kind, so an entry in
 * `clicks` tells which one called it. The `data-widget` wrappers give tests a stable name to
 * search for, independent of the translated labels.
 */
export function Buttons() {
  // Two switches share this state and show opposite values. The second one inverts in both
  // directions: while `on` is true it shows false, and when it reports true, `on` becomes false,
  // so it then shows true.
  const [on, setOn] = useState(true);
  // Shared by the option buttons and the radio buttons, so a choice in one group also moves the
  // other. Choosing `按下` leaves no radio button selected, because the radio button with that text
  // is disabled and isn't tied to this state.
  const [mode, setMode] = useState('循环');
  // Switches the icon and the label of the recorder button together. Nothing is recorded.
  const [isRecording, setIsRecording] = useState(false);
  // Passed to the color picker icon as `on`, and each click inverts it.
  const [isPicking, setIsPicking] = useState(false);
  return (
    <>
      <Panel title="Text on cards">
        <Row>
          <TypographyText type="小标题" text={anyText('灯光亮度')} />
          <TypographyText type="正文内容" text={anyText('设置按键触发键程')} />
          <TypographyText type="辅助内容" text={anyText('播放方式')} />
          <TypographyText type="提示文本" text={anyText('当前固件版本过低')} />
        </Row>
      </Panel>
      <Panel title="Text on panels" dark>
        <Row>
          <TypographyText type="设备型号" text="MK 87 Pro" />
          <TypographyText type="一级标题栏_高亮" text={anyText('行程设置')} />
          <TypographyText type="正文内容_黑底白字" text={anyText('模拟测试')} />
          <Button_Text text={anyText('添加设备')} />
        </Row>
      </Panel>
      <Panel title="Standard buttons">
        <Row>
          {(['plain', 'disabled', 'hidden'] as const).map((kind) => (
            <div key={kind} data-widget={kind}>
              <NormalButton
                text={anyText('确认')}
                onClick={() => clicks.push(kind)}
                disabled={kind === 'disabled'}
                hidden={kind === 'hidden'}
              />
            </div>
          ))}
          <div data-widget="long text">
            <NormalButton text={anyText('恢复出厂设置')} w={100} h={40} />
          </div>
          <NormalButton text={anyText('写入')} w={120} h={40} />
        </Row>
      </Panel>
      <Panel title="Dialog buttons and options">
        <Row>
          <CancelButton text={anyText('取消')} />
          <ConfirmButton text={anyText('确认')} />
          <SecondaryButton text={anyText('保存')} />
          <SecondaryButton text={anyText('写入')} disabled />
        </Row>
        <Row>
          {['循环', '自动', '按下'].map((text) => (
            <OptionButton
              key={text}
              text={anyText(text)}
              w={76}
              h={32}
              isCurrent={mode === text}
              onClick={() => setMode(text)}
            />
          ))}
          <OptionButton text={anyText('自定义')} w={120} h={40} disabled />
        </Row>
      </Panel>
      <Panel title="Switches and radio buttons">
        <Row>
          <div data-widget="switch">
            <ToggleSwitch value={on} onChange={setOn} style={{ marginLeft: 0 }} />
          </div>
          <ToggleSwitch value={!on} onChange={(value) => setOn(!value)} style={{ marginLeft: 0 }} />
          <ToggleSwitch value disabled style={{ marginLeft: 0 }} />
        </Row>
        <Row>
          {(['循环', '自动'] as const).map((text) => (
            <RadioButton key={text} text={text} isSelected={mode === text} onClick={() => setMode(text)} />
          ))}
          <RadioButton text="按下" disabled />
        </Row>
      </Panel>
      <Panel title="Icon buttons on cards">
        <Row>
          {tableActions.map((type) => (
            <SvgIconButton key={type} type={type} />
          ))}
          <SvgIconButton type="ColorPickerPen" on={isPicking} onClick={() => setIsPicking(!isPicking)} />
          <SvgIconButton type="编辑" text="添加编辑" textSize={14} textColor="#3e3e3e" />
        </Row>
      </Panel>
      <Panel title="Icon buttons on panels" dark>
        <Row>
          <div data-widget="recorder">
            <SvgIconButton
              type={isRecording ? '停止录制' : '开始录制'}
              text={isRecording ? '结束录制' : '开始录制'}
              textSize={14}
              textColor="#fff"
              onClick={() => setIsRecording(!isRecording)}
            />
          </div>
          {Object.entries(macroTools).map(([type, text]) => (
            <SvgIconButton
              key={type}
              type={type as keyof typeof macroTools}
              text={text}
              textSize={14}
              textColor="#fff"
            />
          ))}
        </Row>
      </Panel>
    </>
  );
}
