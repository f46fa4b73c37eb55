using Autofac;

namespace Orvanta.Core.Audio;

public sealed class AudioInstaller(MusicSettings musicSettings, SoundSettings soundSettings) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterInstance(musicSettings);
        builder.RegisterInstance(soundSettings);
        builder.BindSingle<IMusicService, MusicService>();
        builder.BindSingle<ISoundService, SoundService>();
    }
}
