using Orvanta.Game.Tests.City;

namespace Orvanta.Game.Tests.UI.Films;

public sealed class CreateAFilmPictureTests
{
    [Theory]
    [InlineData("en")]
    [InlineData("es")]
    public void Every_step_can_be_read_in_both_windows(string language)
    {
        using var studio = new OpenedStudio();
        studio.Game.Engine.Texts.SetLanguage(language);
        var player = new Playtester(studio);
        var cramped = new List<string>();

        player.Click("CreateButton");
        Look("empty");
        player.Click("RandomizerButton");
        Choose("Length", "CLIP");
        Choose("Genre", "ACTION");
        Choose("Theme", "WESTERN");
        Look("idea");
        player.Click("NextButton");
        player.Click("ADD_PHOTO");
        player.Click("ADD_PHOTO");
        Look("focus");

        Assert.Empty(cramped);

        void Choose(string kind, string card)
        {
            player.Click(kind + "Button");
            player.Click("SelectableButton_" + card);
            Look(kind.ToLowerInvariant());
            player.Click("SelectButton");
        }

        void Look(string step) => cramped.AddRange(player.SaveWideAndTall($"create-{step}-{language}"));
    }
}
