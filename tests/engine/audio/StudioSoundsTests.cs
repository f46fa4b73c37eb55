/*
 * Checks the recipes that ship with the game by rendering them and measuring the samples. The two
 * word lists hold the names that must be found; the other tests go through whatever effects and
 * songs the library has read, so a new recipe is measured without being listed. Library and log
 * come from the fixture and are shared by the tests.
 */
namespace Orvanta.Engine.Tests.Audio;

public sealed class StudioSoundsTests(StudioSounds studio) : IClassFixture<StudioSounds>
{
    const string Needed =
        """
        pagination_left pagination_right ui_button_click ui_button_click_premium product_discovered ui_win_resource
        ui_count_resource construction_shop collect_truck_1 collect_truck_2 collect_truck_3 collect_truck_4 bus_horn
        marketing_paper marketing_radio marketing_tv marketing_social marketing_bikes dialog_appear dialog_disappear
        voice_mouth_closed voice_mouth_opened voice_smile voice_shy voice_angry evolution_stinger ui_open_popup ui_close_popup
        ui_releaseMovie ui_progress_bar_money ui_get_mini_star ui_badCritics ui_goodCritics ui_PerfectCritics ui_tickets_loop
        """;

    const string Themes =
        """
        western spy ghost vacation werewolf military super_heroes alien_invasion hell zombies assassin police crime medieval
        samurai space city market nature road_trip university hospital
        """;

    /// <summary>
    /// A null separator splits at any white space, line breaks included; the cast picks the
    /// overload.
    /// </summary>
    static string[] Words(string text) => text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// The floor of 1e-9 turns silence into -180 dB instead of minus infinity.
    /// </summary>
    static double Decibels(double level) => 20 * Math.Log10(Math.Max(level, 1e-9));

    /// <summary>Level of the strongest tenth of a second.</summary>
    static double Loudness(float[] samples) =>
        Decibels(Math.Sqrt(samples.Chunk(8820).Max(part => part.Sum(sample => (double)sample * sample) / 8820)));

    [Fact]
    public void Every_sound_that_the_game_plays_has_a_recipe_that_can_be_played()
    {
        foreach (var name in Words(Needed).Concat(Words(Themes).Select(theme => $"ui_{theme}Thematic")))
            Assert.NotEqual(0, studio.Library.Get(name).Length);

        // The library logs both faulty recipes and names it can't find, so an empty log covers the
        // reading and the lookups above.
        Assert.Empty(studio.Log);
        Assert.True(studio.Library.Songs.Count >= 3);
    }

    [Fact]
    public void Effects_are_clean_and_none_drowns_the_others()
    {
        Assert.All(studio.Library.Effects, effect =>
        {
            var samples = effect.Render();
            Assert.InRange(samples.Max(Math.Abs), .05f, .85f);
            // Loudness takes 8820 samples at a time, 4410 for each channel. A shorter last part is
            // still divided by 8820, as if silence followed it.
            Assert.InRange(Loudness(samples), -31, -9);
            Assert.InRange(samples.Average(), -.001f, .001f);
            // The last 200 samples, 100 for each channel, must have faded out, or the end would
            // click. The loop is exempt because its end runs on into its start.
            if (effect.Name != "ui_tickets_loop")
                Assert.InRange(samples[^200..].Max(Math.Abs), 0, .005f);
        });
    }

    [Fact]
    public void A_loop_joins_its_start_without_a_click()
    {
        var samples = studio.Library.Get("ui_tickets_loop").Render();
        var largestStep = Enumerable.Range(2, samples.Length - 2).Max(i => Math.Abs(samples[i] - samples[i - 2]));
        // The second sample from the end is the last one of the left channel, like samples[0]. The
        // step across the join may be at most half the largest step within the loop.
        Assert.InRange(Math.Abs(samples[0] - samples[^2]), 0, largestStep / 2);
    }

    [Fact]
    public void Songs_last_some_minutes_and_can_be_heard_on_a_laptop()
    {
        Assert.All(studio.Library.Songs, song =>
        {
            Assert.InRange(song.Length, 120, 180);
            var samples = song.Render(40);
            var (lufs, bass, peak) = (LoudnessMeter.Lufs(samples), LoudnessMeter.BassShare(samples), samples.Max(Math.Abs));
            // The figures are written before they are checked, so a failing song shows them too.
            TestContext.Current.TestOutputHelper!.WriteLine($"{song.Name}: {lufs:F1} LUFS, {bass:P0} below 200 Hz, peak {peak:F2}");
            Assert.InRange(lufs, -21.5, -19);
            Assert.InRange(bass, .1, .4);
            Assert.InRange(peak, .1f, .8f);
        });
    }
}
