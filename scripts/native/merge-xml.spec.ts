import { expect, test } from 'vitest';
import { mergeXml } from './merge-xml.ts';

const project = `<manifest xmlns:android="http://schemas.android.com/apk/res/android">
    <application android:allowBackup="true" android:label="Agentes">
        <activity android:name=".MainActivity" />
    </application>
    <uses-permission android:name="android.permission.INTERNET" />
</manifest>`;
const own = `<manifest xmlns:android="http://schemas.android.com/apk/res/android">
    <application android:allowBackup="false" />
    <uses-permission android:name="android.permission.CALL_PHONE" />
</manifest>`;

test('changes what the project has, adds what it lacks, and keeps the rest', () => {
  const merged = mergeXml(project, own);
  expect(merged).toBe(`<?xml version="1.0" encoding="utf-8"?>
<manifest xmlns:android="http://schemas.android.com/apk/res/android">
    <application android:allowBackup="false" android:label="Agentes">
        <activity android:name=".MainActivity"/>
    </application>
    <uses-permission android:name="android.permission.INTERNET"/>
    <uses-permission android:name="android.permission.CALL_PHONE"/>
</manifest>
`);
  expect(mergeXml(merged, own)).toBe(merged);
});
