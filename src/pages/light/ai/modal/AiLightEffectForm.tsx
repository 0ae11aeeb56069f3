/*
 * Takes the name and description of a wanted effect and starts its generation. The form keeps no
 * copy of the texts: it draws them from `state` and sends edits out through `onChange` as partial
 * changes. A chosen example fills both fields through the same path. Status and saving decide what
 * the button says, whether it can be pressed and which hints appear.
 */
import { anyText, getString, type TextKey } from '#i18n/text';
import { cutTitle } from '#pages/shared/works/useNameLimit';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable } from '#ui/kit/Pressable';
import { useFilteredInput } from '#ui/kit/typing/useFilteredInput';
import type { EffectState } from './effectSession';
import styles from './modal.module.css';

/**
 * `labelKey` does three jobs: it is the option's value, the key for finding the example again and
 * the source of the effect's name. It must therefore be unique.
 */
const aiExampleDescriptions: readonly { labelKey: TextKey; promptKey: TextKey }[] = [
  { labelKey: 'AI示例_极光', promptKey: 'AI示例描述_极光' },
  { labelKey: 'AI示例_雨夜', promptKey: 'AI示例描述_雨夜' },
  { labelKey: 'AI示例_火焰', promptKey: 'AI示例描述_火焰' },
  { labelKey: 'AI示例_霓虹都市', promptKey: 'AI示例描述_霓虹都市' },
];

interface AiLightEffectFormProps {
  readonly state: EffectState;
  /**
   * This only adds a hint to the form; the button works as usual.
   */
  readonly isStaticOnly: boolean;
  readonly onChange: (changes: Partial<EffectState>) => void;
  readonly onGenerate: () => void;
}

function Examples({ onChange }: Pick<AiLightEffectFormProps, 'onChange'>) {
  const choose = (label: string) => {
    const example = aiExampleDescriptions.find(({ labelKey }) => labelKey === label);
    // The placeholder option has an empty value that matches no example, so choosing it leaves the
    // texts alone.
    if (!example) return;
    // An example replaces what was typed in both fields, and clears the error that belonged to the
    // earlier text.
    onChange({
      effectName: getString(example.labelKey),
      description: getString(example.promptKey),
      error: '',
    });
  };
  // The select's value stays empty, so it returns to the placeholder after each choice and the
  // same example can be picked again.
  return (
    <>
      <h4>
        <Pictogram name="bulb" size={20} color="var(--color-amber)" />
        {getString('灵感提示')}
      </h4>
      <label className={styles.examples}>
        {getString('示例描述')}
        <select value="" onChange={({ target }) => choose(target.value)}>
          <option value="">{getString('选择示例描述…')}</option>
          {aiExampleDescriptions.map(({ labelKey }) => (
            <option key={labelKey} value={labelKey}>
              {getString(labelKey)}
            </option>
          ))}
        </select>
      </label>
    </>
  );
}

export function AiLightEffectForm({ state, isStaticOnly, onChange, onGenerate }: AiLightEffectFormProps) {
  const { effectName, description, status, isSaving, error } = state;
  const isLoading = status === 'loading';
  // Being busy blocks just the button; the texts stay editable. The examples disappear while
  // loading but remain during saving.
  const isBusy = isLoading || isSaving;

  // In the input, `value` comes after the spread of these props, so the state's name is what
  // shows. Editing the name sends no `error`, unlike editing the description, which clears it.
  const naming = useFilteredInput(effectName, cutTitle, (name) => onChange({ effectName: name }));

  return (
    <div className={styles.form}>
      <h3>
        <Pictogram name="sparkles" size={20} color="var(--color-highlight-2-hover)" />
        {getString('创意输入')}
      </h3>
      <label>
        {getString('灯效名称')}
        <input {...naming} value={effectName} placeholder={getString('例如：赛博霓虹、深海之光......')} />
      </label>
      <label>
        {getString('灵感描述')}
        <textarea
          value={description}
          placeholder={getString(
            '描述你想要的灯效,例如:创建一个像极光一样流动的绿色和紫色渐变波浪效果......',
          )}
          onChange={({ target }) => onChange({ description: target.value, error: '' })}
        />
      </label>
      <Pressable className={styles.generate} data-status={status} disabled={isBusy} onClick={onGenerate}>
        {isBusy ? <i className={styles.spinner} /> : <Pictogram name="sparkles" size={20} />}
        {getString(isLoading ? 'AI正在构思中...' : isSaving ? '保存中' : '立即生成灯效')}
      </Pressable>
      {error && (
        <p role="alert" className={styles.error}>
          {anyText(error)}
        </p>
      )}
      {!isLoading && <Examples onChange={onChange} />}
      {(isLoading || isStaticOnly) && (
        <ul className={styles.hints}>
          {isLoading && (
            <li>
              {getString(
                'AI 正在生成灯效，您可以先关闭弹窗进行其他操作，待灯效生成完毕后，驱动会弹窗提示您。',
              )}
            </li>
          )}
          {isStaticOnly && (
            <li>{getString('当前键盘只支持静态灯效，因此即使您描述了动态灯效，AI 也会生成静态灯效。')}</li>
          )}
        </ul>
      )}
    </div>
  );
}
