using Orvanta.Game.Tests.City;

namespace Orvanta.Game.Tests.Films;

/// <summary>The steps of a film as a player clicks through them, each from where the one before has ended.</summary>
static class FilmMaking
{
    extension(Playtester player)
    {
        /// <summary>From the main menu until the film is paid for and its crew is called.</summary>
        public void StartFilm(string length = "CLIP", string genre = "ACTION", string theme = "WESTERN", params string[] points)
        {
            player.ChooseIdea(length, genre, theme);
            player.SpendFocusPoints(points is [] ? ["PHOTO", "PHOTO", "PHOTO"] : points);
            player.CastFirstContacts();
        }

        /// <summary>Lets the dice choose the title.</summary>
        public void ChooseIdea(string length, string genre, string theme)
        {
            player.ClickAll("CreateButton", "RandomizerButton");
            foreach (var (kind, card) in new[] { ("Length", length), ("Genre", genre), ("Theme", theme) })
                player.ClickAll(kind + "Button", "SelectableButton_" + card, "SelectButton");
            player.ClickAll("NextButton");
        }

        /// <param name="points">One department for each point.</param>
        public void SpendFocusPoints(params string[] points) => player.ClickAll([.. points.Select(name => "ADD_" + name), "NextButton"]);

        public void CastFirstContacts() =>
            player.ClickAll("DirectorButton", "AVATAR_0", "ActionButton", "ActorButton_0", "AVATAR_0", "ActionButton", "NextButton");

        /// <summary>The set has to be in sight.</summary>
        public void FinishFilmForGems()
        {
            player.TapFilmSign();
            player.Click("FinishFilmButton", secondsAfter: 2);
        }

        /// <summary>Skips through the critics and the box office, and waits until the money has arrived.</summary>
        public void HoldPremiere()
        {
            player.TapFilmSign();
            player.ClickAll("ReleaseButton", "NextButton", "NextButton", "NextButton", "NextButton");
            player.Wait(3);
        }

        void ClickAll(params string[] buttons) => Array.ForEach(buttons, button => player.Click(button));
    }
}
