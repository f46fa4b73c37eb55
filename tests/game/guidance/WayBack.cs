using System.Numerics;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>How a player who has lost their way gets back to the city.</summary>
static class WayBack
{
    /// <summary>The ways out of the menus that ignore the back key.</summary>
    static readonly string[] exits = ["ContinueButton", "NextButton", "SelectButton", "SkipButton", "OpenButton"];

    extension(OpenedStudio studio)
    {
        /// <summary>Follows any tutorial and leaves all menus; then the camera has to move and a button has to answer.</summary>
        public void AssertPlayable(string situation)
        {
            var (pupil, ui, engine) = (new Pupil(studio), studio.Game.Get<KinetraUISystem>(), studio.Game.Engine);
            var player = new Playtester(studio, (int)engine.Screen.Width, (int)engine.Screen.Height);
            for (var (tries, calm) = (0, 0); tries < 60 && calm < 2; tries++)
            {
                pupil.Follow();
                calm = ui.IsOnMainMenu ? calm + 1 : 0;
                if (ui.CurrentMenu is ReleaseFilmMenu or WelcomeMenu or GachaOpeningMenu && FindExit(studio) is { } exit)
                    player.Press(exit);
                else if (!ui.IsOnMainMenu)
                    engine.Input.KeyDown(Key.Escape);
                player.Wait(.6f);
            }
            Assert.True(ui.IsOnMainMenu, Explain($"{ui.CurrentMenu} doesn't close"));
            Assert.Equal([ui.MainMenu], engine.Scenes.FindAll<KinetraMenu>());
            Assert.True(engine.World.Camera!.IsRendering, Explain("the city isn't drawn"));
            Assert.True(studio.Game.Get<GuidanceTargets>().FindClickablePixel("Gems") is not null, Explain("the header is gone"));

            // At the edge of the lot, only one of two ways is open.
            Assert.True(Pans(player, new Vector2(60)) || Pans(player, new Vector2(-60)), Explain("the camera doesn't move"));
            player.Click("QuestsButton");
            Assert.True(ui.CurrentMenu is QuestsPopup, Explain("the buttons don't answer"));
            Assert.DoesNotContain(engine.Scenes.FindAll<Graphic>(), shown => shown.Object.Name is "pointer" or "Line" or "Window");

            string Explain(string fault) => $"{situation}: {fault}.\n{string.Join("\n", studio.Game.Log.TakeLast(30))}";
        }
    }

    static Vector2? FindExit(OpenedStudio studio) =>
        exits.Select(studio.Game.Get<GuidanceTargets>().FindClickablePixel).FirstOrDefault(pixel => pixel is not null);

    static bool Pans(Playtester player, Vector2 way)
    {
        var (place, middle) = (player.Place, player.Engine.Screen.Size / 2);
        player.Drag(middle, middle + way);
        player.Wait(.1f);
        return place != player.Place;
    }
}
