/*
 * Plays clips through an AudioSource and checks the samples that come out, so no sound device is
 * needed. Each test has its own output, mixer and source, because xUnit builds the class anew for
 * it, while the sounds are read once and shared through the fixture. Playback moves on as a test
 * reads samples with Hear, calls Advance or, where it uses a whole engine, steps the game.
 */
namespace Orvanta.Engine.Tests.Audio;

public sealed class AudioSourceTests : IClassFixture<StudioSounds>
{
    readonly AudioOutput output = new();
    readonly AudioMixer mixer = new();
    readonly AudioSource source;
    readonly AudioClip fanfare;
    readonly AudioClip click;

    public AudioSourceTests(StudioSounds studio)
    {
        source = new(output, mixer.Effects);
        fanfare = studio.Library.Get("ui_releaseMovie");
        click = studio.Library.Get("ui_button_click");
        Song = studio.Library.Songs[0];
    }

    AudioClip Song { get; }

    float[] Hear(double seconds)
    {
        // The cast comes before the doubling, so the length is even and holds whole pairs of left
        // and right.
        var heard = new float[(int)(seconds * AudioClip.SampleRate) * 2];
        output.Read(heard);
        return heard;
    }

    float HearPeak(double seconds = .1) => Hear(seconds).Max(Math.Abs);

    [Fact]
    public void Without_a_device_a_clip_lasts_as_long_as_its_length_by_the_engines_clock()
    {
        using var game = new TestGame();
        var player = new AudioSource(game.Engine.Audio, game.Engine.Mixer.Music) { Clip = new SilentClip("song", 3) };
        player.Play();
        // Twenty steps of .1 s make 2 of the clip's 3 seconds. The 50 paused steps must not count,
        // so 5 more bring it to 2.5 s and another 10 past its end.
        game.Step(20);
        Assert.True(player.IsPlaying);

        player.Pause();
        game.Step(50);
        Assert.False(player.IsPlaying);
        player.Resume();
        game.Step(5);
        Assert.True(player.IsPlaying);
        game.Step(10);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void Nothing_sounds_while_the_window_is_minimized_and_all_goes_on_afterwards()
    {
        using var game = new TestGame();
        new AudioSource(game.Engine.Audio, game.Engine.Mixer.Music) { Clip = fanfare }.Play();
        Assert.NotEqual(0, Peak(.2));

        game.Engine.SetPaused(true);
        // This stretch is thrown away, so silence need not begin at the very moment of pausing.
        // The next read is as long as the clip: had it run on unheard, nothing would be left to
        // sound afterwards.
        Peak(.05);
        Assert.Equal(0, Peak(fanfare.Length));

        game.Engine.SetPaused(false);
        Assert.NotEqual(0, Peak(.2));

        float Peak(double seconds)
        {
            var samples = new float[(int)(seconds * AudioClip.SampleRate) * 2];
            game.Engine.Audio.Read(samples);
            return samples.Max(Math.Abs);
        }
    }

    [Fact]
    public void The_commonest_sounds_are_not_the_same_twice_running()
    {
        var heard = new List<float[]>();
        for (var i = 0; i < 4; i++)
        {
            output.Advance(1);
            source.PlayOneShot(click);
            heard.Add(Hear(1));
        }

        // Three takes go round, so the fourth play equals the first, whichever take the shared
        // clip begins with.
        Assert.NotEqual(heard[0], heard[1]);
        Assert.NotEqual(heard[1], heard[2]);
        Assert.Equal(heard[0], heard[3]);
    }

    [Fact]
    public void A_loop_goes_on_until_it_is_stopped()
    {
        (source.Clip, source.Loop) = (click, true);
        source.Play();
        output.Advance(100);
        Assert.True(source.IsPlaying);
        Hear(10);
        Assert.NotEqual(0, HearPeak());
        source.Stop();
        Hear(.1);
        Assert.Equal((false, 0), (source.IsPlaying, HearPeak()));
    }

    [Fact]
    public void A_one_shot_sounds_over_the_clip_and_the_same_one_not_twice_at_once()
    {
        source.Clip = new SilentClip("room", 10);
        source.Play();
        for (var i = 0; i < 10; i++)
            source.PlayOneShot(fanfare);

        // One fanfare comes out, sample for sample, so the other nine calls in the same instant
        // added nothing.
        Assert.Equal(fanfare.Render()[..2000], Hear(.05)[..2000]);
        Assert.True(source.IsPlaying);
        output.Advance(.1);
        source.PlayOneShot(fanfare);
        Assert.NotEqual(0, HearPeak());
    }

    [Fact]
    public void Pause_holds_the_sound_where_it_is()
    {
        source.Clip = fanfare;
        source.Play();
        Hear(.3);
        source.Pause();
        Hear(.1);
        Assert.Equal(0, HearPeak(5));
        source.Resume();
        Assert.NotEqual(0, HearPeak());
    }

    [Fact]
    public void Faders_move_their_own_group_only()
    {
        source.Clip = fanfare;
        source.Play();
        // The source plays into the Effects group, so the music fader must leave it audible.
        Assert.True(mixer.SetFloat("MusicVolume", -80));
        Assert.NotEqual(0, HearPeak());
        Assert.True(mixer.SetFloat("EffectsVolume", -138));
        Hear(.1);
        Assert.Equal(0, HearPeak());
        Assert.False(mixer.SetFloat("VoiceVolume", 0));
    }

    [Fact]
    public void A_crowd_of_effects_stays_below_full_scale_and_moves_without_jumps()
    {
        for (var i = 0; i < 30; i++)
        {
            // Time has to move between the plays, or the same clip would sound only once.
            output.Advance(.05);
            source.PlayOneShot(fanfare);
        }

        var heard = Hear(3);
        Assert.InRange(heard.Max(Math.Abs), .7f, .99f);
        // Left and right alternate, so the sample before in the same channel is two places back.
        Assert.InRange(Enumerable.Range(2, heard.Length - 2).Max(i => Math.Abs(heard[i] - heard[i - 2])), 0, .5f);
    }

    [Fact]
    public void A_song_streams_the_same_music_piece_by_piece()
    {
        source.Clip = Song;
        source.Play();
        // Five seconds are enough to compare with, as the loop stops soon after 4 * SampleRate
        // samples, which are two seconds of stereo. Zeros are dropped on both sides, because
        // waiting for a piece adds a number of them that depends on timing.
        var whole = Song.Render(5);
        List<float> heard = [];
        // The music holds its breath until its next piece is ready.
        SpinWait.SpinUntil(
            () =>
            {
                heard.AddRange(Hear(.02).Where(sample => sample != 0));
                return heard.Count > 4 * AudioClip.SampleRate;
            },
            TimeSpan.FromMinutes(1));

        Assert.True(heard.Count > 4 * AudioClip.SampleRate);
        Assert.Equal(whole.Where(sample => sample != 0).Take(heard.Count), heard);
    }
}
