export * from './backendStyles';
export * from './ExpandableHtmlText';
export * from './HtmlContentView';
export * from './RichTextEditorModal';
