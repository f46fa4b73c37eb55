using Orvanta.Game.Tests.Kernel;
using Orvanta.Times;

namespace Orvanta.Game.Tests.City;

public sealed class TimeOfDayTests
{
    public static TheoryData<int, LotLight, bool> Hours => new()
    {
        { 700, LotLight.Dawn, false }, { 1200, LotLight.Day, false }, { 1900, LotLight.Evening, true }, { 2300, LotLight.Night, true },
    };

    [Theory]
    [MemberData(nameof(Hours))]
    public void Sun_and_street_lamps_follow_the_clock(int gameTime, LotLight light, bool areLampsLit)
    {
        using var studio = new OpenedStudio($$"""
            { "version": 1, "timestamp": {{PlayedClock.FirstTimestamp}}, "gameTime": {{gameTime}}, "cities": { "1": { "zones": {} } } }
            """);
        new Playtester(studio).SavePicture($"city-at-{gameTime}");

        Assert.Equal((light, areLampsLit), LookOf(studio));
    }

    [Fact]
    public void A_new_studio_opens_at_noon_and_each_return_shows_another_light()
    {
        using var studio = new OpenedStudio();
        studio.Game.Play(60);
        Assert.Equal(1200, studio.Game.Get<ITimeService>().GameTime);
        Assert.Equal((LotLight.Day, false), LookOf(studio));

        studio.Reopen(after: TimeSpan.FromMinutes(3));
        Assert.Equal((LotLight.Night, true), LookOf(studio));
    }

    static (LotLight, bool) LookOf(OpenedStudio studio) =>
        (studio.Game.Engine.World.Light, studio.Game.Engine.Scenes.FindObject("LitLamps") is not null);
}
