namespace Orvanta.Game.Tests.City;

public sealed class SoundOfTheCityTests : IDisposable
{
    const float Silence = -80;

    readonly OpenedStudio studio = new();
    readonly Loudspeaker loudspeaker = new();

    public SoundOfTheCityTests() => Engine.Scenes.Lasting.Add(new SceneObject("Loudspeaker") { loudspeaker });

    GameEngine Engine => studio.Game.Engine;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_song_plays_as_soon_as_the_city_is_open()
    {
        Engine.Mixer.SetFloat(AudioMixer.EffectsVolume, Silence);

        // A song is made while it plays, in the background: in a hurried test it may start a little late.
        Assert.True(SpinWait.SpinUntil(IsSongHeard, TimeSpan.FromMinutes(1)));

        bool IsSongHeard()
        {
            studio.Game.Play(.1f);
            return loudspeaker.TakeLoudest() > .02f;
        }
    }

    [Fact]
    public void Clicks_and_finished_buildings_are_heard()
    {
        var player = new Playtester(studio);
        Engine.Mixer.SetFloat(AudioMixer.MusicVolume, Silence);
        player.Tap("F01_R_SCRIPT");
        player.Wait(2);
        loudspeaker.TakeLoudest();
        player.Wait(1);
        Assert.Equal(0, loudspeaker.TakeLoudest());

        player.Click("BuildButton");
        Assert.InRange(loudspeaker.TakeLoudest(), .02f, 1);

        player.Wait(4);
        loudspeaker.TakeLoudest();
        player.Wait(5);
        Assert.True(studio.Zone("F01_R_SCRIPT").IsBuilt);
        Assert.InRange(loudspeaker.TakeLoudest(), .02f, 1);
    }

    /// <summary>Takes what the game mixes, frame by frame, as a sound card does.</summary>
    sealed class Loudspeaker : Component, IUpdated
    {
        float loudest;

        /// <summary>The strongest sample since the last question.</summary>
        public float TakeLoudest() => Interlocked.Exchange(ref loudest, 0);

        void IUpdated.Update(float delta)
        {
            var stereo = new float[(int)(AudioClip.SampleRate * delta) * 2];
            Engine.Audio.Read(stereo);
            loudest = Math.Max(loudest, stereo.Max(Math.Abs));
        }
    }
}
