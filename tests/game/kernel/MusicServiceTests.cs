/*
 * Checks the music service's playlist, fades, pause, volume and mute, and the sound service's
 * answer to an unknown name. The constructor hands the installer a player that the test keeps, so
 * that Playing can read its clip. Time passes only through Play, which moves the audio output and
 * the stage together.
 */
using Autofac;
using Orvanta.Core.Audio;

namespace Orvanta.Game.Tests.Kernel;

public sealed class MusicServiceTests : IDisposable
{
    readonly AudioMixer mixer = new();
    readonly AudioOutput output = new();
    readonly TestStage studio;
    readonly AudioSource player;
    readonly IMusicService music;

    public MusicServiceTests()
    {
        player = new(output, mixer.Music);
        studio = new(new AudioInstaller(
            () => new(mixer.Music, player, [new SilentClip("a", 20), new SilentClip("b", 20), new SilentClip("c", 20)]),
            () => new(mixer.Effects, new(output, mixer.Effects), [new SilentClip("clap")])));
        music = studio.Services.Resolve<IMusicService>();
    }

    public void Dispose() => studio.Dispose();

    string Playing => player.Clip!.Name;

    void Play(float seconds)
    {
        // Comparing with half a step instead of zero keeps the rounding errors of repeated
        // subtraction from adding a turn: .5 gives five.
        for (; seconds > .05f; seconds -= .1f)
        {
            output.Advance(.1);
            studio.Step();
        }
    }

    /// <summary>
    /// The list wraps round from c to a. Tests go by the first song they see, so they hold
    /// whichever one the list begins with.
    /// </summary>
    static string After(string song) => song switch { "a" => "b", "b" => "c", _ => "a" };

    [Fact]
    public void Songs_follow_each_other_and_a_pause_holds_up_the_next_one()
    {
        music.PlayMusic();
        var first = Playing;
        Play(15);
        music.PauseMusic();
        Play(30);
        Assert.False(player.IsPlaying);
        music.ResumeMusic();
        // The song has now played 15 + 4 = 19 of its 20 seconds; the 30 paused ones don't count.
        // Three more carry it past its end.
        Play(4);
        Assert.Equal(first, Playing);
        Play(3);
        Assert.Equal(After(first), Playing);
    }

    [Fact]
    public void A_song_out_of_turn_fades_in_and_the_list_goes_on_after_it()
    {
        music.PlayMusic();
        var first = Playing;
        Play(1);
        music.PlayMusicOneShot(new SilentClip("premiere", 5));
        Play(.5f);
        // Half a second in, the old song is still fading out, so the volume lies between its ends
        // and the clip hasn't changed yet.
        Assert.Equal(first, Playing);
        Assert.InRange(music.Volume, .1f, .9f);
        Play(1);
        Assert.Equal("premiere", Playing);
        Play(6);
        Assert.Equal(After(first), Playing);
    }

    [Fact]
    public void Stopped_in_the_middle_of_a_fade_the_music_stays_silent()
    {
        music.PlayMusic();
        Play(1);
        // A second start while a song plays begins a fade. Stopping must cancel it too, or the
        // song waiting behind it would start later.
        music.PlayMusic();
        Play(.5f);
        music.StopMusic();
        Play(30);
        Assert.False(player.IsPlaying);
    }

    /// <summary>
    /// The decibels fit 20 * ln(0.001 + 0.999 * volume), with the natural logarithm: .5 gives 20 *
    /// ln 0.5005 = -13.843. The small offset keeps volume 0 finite.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(.5f, -13.843f)]
    [InlineData(0, -138.155f)]
    public void The_fader_follows_its_own_curve(float volume, float decibels)
    {
        music.Volume = volume;
        Assert.Equal(decibels, mixer.GetFloat("MusicVolume")!.Value, .01f);
    }

    [Fact]
    public void Muted_stays_muted_until_it_is_taken_back()
    {
        music.IsMuted = true;
        music.PlayMusic();
        music.Volume = .5f;
        Assert.Equal(0, music.Volume);
        Assert.True(studio.Services.Resolve<IMusicService>().IsMuted);
        music.IsMuted = false;
        // The .5 set while muted is dropped: both the volume and the saved preference are 1
        // afterwards.
        Assert.Equal((1, 1), (music.Volume, studio.Engine.Preferences.GetFloat("MusicVolume")));
    }

    [Fact]
    public void A_sound_that_nobody_recorded_is_told_to_the_log()
    {
        var sounds = studio.Services.Resolve<ISoundService>();
        sounds.PlaySound("clap");
        Assert.Empty(studio.Log);
        sounds.PlaySound("boo");
        Assert.Equal("#Audio# No audio clip with name boo found in sound settings. Ignoring play operation.", Assert.Single(studio.Log));
    }
}
