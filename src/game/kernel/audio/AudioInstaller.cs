using Autofac;

namespace Orvanta.Core.Audio;

/// <summary>The settings are asked for on first use, so that the start need not wait until all sounds are read.</summary>
public sealed class AudioInstaller(Func<MusicSettings> musicSettings, Func<SoundSettings> soundSettings) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.Register(_ => musicSettings()).SingleInstance();
        builder.Register(_ => soundSettings()).SingleInstance();
        builder.BindSingle<IMusicService, MusicService>();
        builder.BindSingle<ISoundService, SoundService>();
    }
}
