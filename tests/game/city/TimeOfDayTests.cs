/*
 * Checks the light over the lot against the game's clock: set by a save, after an absence, and
 * through half an hour of play. The cases read the light from the engine's world, where LightOf
 * finds it.
 */
using Orvanta.Game.Tests.Kernel;
using Orvanta.Times;

namespace Orvanta.Game.Tests.City;

public sealed class TimeOfDayTests
{
    public static TheoryData<int, LotLight> Hours => new() { { 1200, LotLight.Day }, { 2300, LotLight.Night } };

    [Theory]
    [MemberData(nameof(Hours))]
    public void The_light_follows_the_clock(int gameTime, LotLight light)
    {
        // With two dollar signs, only doubled braces insert values; single ones are the JSON's
        // own.
        using var studio = new OpenedStudio($$"""
            { "version": 1, "timestamp": {{PlayedClock.FirstTimestamp}}, "gameTime": {{gameTime}}, "cities": { "1": { "zones": {} } } }
            """);
        new Playtester(studio).SavePicture($"city-at-{gameTime}");

        Assert.Equal(light, LightOf(studio));
    }

    [Theory]
    [InlineData(3)]
    [InlineData(183)]
    public void A_new_studio_opens_at_noon_and_a_return_shows_another_light(int minutesAway)
    {
        using var studio = new OpenedStudio();
        Assert.Equal(1200, studio.Game.Get<ITimeService>().GameTime);
        Assert.Equal(LotLight.Day, LightOf(studio));

        studio.Reopen(after: TimeSpan.FromMinutes(minutesAway));
        Assert.Equal(LotLight.Night, LightOf(studio));
    }

    [Fact]
    public void After_ten_minutes_of_play_the_evening_comes_and_the_next_morning_after_it()
    {
        using var studio = new OpenedStudio();
        // Frames of one second keep this to 600 steps.
        studio.Game.Play(10 * 60, frame: 1);
        Assert.Equal(LotLight.Day, LightOf(studio));

        studio.Game.Play(6 * 60, frame: 1);
        Assert.Equal(LotLight.Night, LightOf(studio));

        // 10 + 6 + 14 minutes make 30, after which the clock reads 1200 again, as it did at the
        // opening.
        studio.Game.Play(14 * 60, frame: 1);
        Assert.Equal(LotLight.Day, LightOf(studio));
        Assert.Equal(1200, studio.Game.Get<ITimeService>().GameTime);
    }

    static LotLight LightOf(OpenedStudio studio) => studio.Game.Engine.World.Light;
}
