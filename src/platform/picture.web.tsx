import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import type { PictureProps } from './picture';

export function Picture(props: PictureProps) {
  // A new address gets a new element, so that the old picture never stands in for it.
  return <FadingImage key={props.address} {...props} />;
}

function FadingImage({ address, fit, side, priority, label, blur, onLoad, onError }: PictureProps) {
  const image = useRef<HTMLImageElement>(null);
  const [look, setLook] = useState<'hidden' | 'fading' | 'shown'>('hidden');

  // A picture in the browser's cache shows in the first frame.
  const onHeld = useEffectEvent(() => {
    setLook('shown');
    onLoad();
  });
  useLayoutEffect(() => {
    if (image.current?.complete && image.current.naturalWidth) onHeld();
  }, []);

  return (
    <img
      ref={image}
      src={address}
      alt={label ?? ''}
      loading={priority === 'high' ? 'eager' : 'lazy'}
      decoding="async"
      draggable={false}
      onLoad={() => {
        setLook((now) => (now === 'shown' ? now : 'fading'));
        onLoad();
      }}
      onError={onError}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: fit,
        objectPosition: side,
        filter: blur ? `blur(${blur}px)` : undefined,
        opacity: look === 'hidden' ? 0 : 1,
        transition: look === 'fading' ? 'opacity 150ms' : undefined,
      }}
    />
  );
}
