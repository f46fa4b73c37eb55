namespace Orvanta.Core.Audio;

/// <summary>What the music service plays, where it sounds, and which fader moves it.</summary>
public sealed record MusicSettings(AudioMixerGroup mixer, AudioSource player, IReadOnlyList<AudioClip> songs);

/// <summary>What the sound service plays, where it sounds, and which fader moves it.</summary>
public sealed record SoundSettings(AudioMixerGroup mixer, AudioSource player, IReadOnlyList<AudioClip> clips);
