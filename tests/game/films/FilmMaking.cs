using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Films;

/// <summary>The steps of a film as a player clicks through them, each from where the one before has ended.</summary>
static class FilmMaking
{
    const float QuickClick = .2f;

    extension(Playtester player)
    {
        /// <summary>From the main menu until the film is paid for and its crew is called.</summary>
        public void StartFilm(string length = "CLIP", string genre = "ACTION", string theme = "WESTERN", params string[] points)
        {
            player.ChooseIdea(length, genre, theme);
            player.SpendFocusPoints(points is [] ? ["PHOTO", "PHOTO", "PHOTO"] : points);
            player.CastFirstContacts();
        }

        /// <summary>From the main menu to the step of the focus.</summary>
        public void ChooseIdea(string length, string genre, string theme)
        {
            player.Click("CreateButton");
            player.ChooseAnIdea(length, genre, theme);
            player.Click("NextButton");
        }

        /// <summary>Fills in the first step, with a title by the dice, and stays there.</summary>
        public void ChooseAnIdea(string length = "CLIP", string genre = "ACTION", string theme = "WESTERN")
        {
            player.Click("RandomizerButton");
            player.Choose("Length", length);
            player.Choose("Genre", genre);
            player.Choose("Theme", theme);
        }

        public void Choose(string kind, string card)
        {
            player.Click(kind + "Button");
            player.Pick(card);
        }

        public void Pick(string card)
        {
            player.ScrollAndClick("SelectableButton_" + card, QuickClick);
            player.Click("SelectButton");
        }

        /// <param name="points">One department for each point.</param>
        public void SpendFocusPoints(params string[] points)
        {
            foreach (var department in points)
                player.ScrollAndClick("ADD_" + department, QuickClick);
            player.Click("NextButton");
        }

        /// <summary>Starts the film too.</summary>
        public void CastFirstContacts()
        {
            player.Cast();
            player.Click("NextButton");
        }

        /// <summary>The director and the actor whose cards come first.</summary>
        public void Cast() => player.Cast([null, null]);

        /// <summary>From the cards, where one role follows the other.</summary>
        /// <param name="crew">The director comes first. Null stands for the first card.</param>
        public void Cast(IEnumerable<MovieWorkerController?> crew)
        {
            player.ScrollAndClick("DirectorButton");
            foreach (var worker in crew)
                player.SelectContact(worker is null ? 0 : player.FindCard(worker));
            if (player.OpenMenu is CreateAFilmStaffPopup)
                player.GoBack();
        }

        /// <param name="contact">The place of the card.</param>
        public void SelectContact(int contact) => player.ScrollAndClick(player.FindSelectButton(contact));

        public UIObject FindSelectButton(int contact) =>
            (UIObject)player.Engine.FindOnScreen("AVATAR_" + contact).Parent!.Find("SelectContactButton")!;

        int FindCard(MovieWorkerController contact) => player.OpenMenu!.Object.GetAllInChildren<StaffInfoWidget>()
            .FindIndex(card => card.WorkerController == contact);

        /// <summary>The set has to be in sight.</summary>
        public void FinishFilmForGems()
        {
            player.TapFilmSign();
            player.Click("FinishFilmButton", secondsAfter: 2);
        }

        public void HoldPremiere()
        {
            player.TapFilmSign();
            player.WatchPremiere();
        }

        /// <summary>Skips through the critics and the box office, and waits until the money has arrived.</summary>
        public void WatchPremiere()
        {
            foreach (var button in (string[])["ReleaseButton", "NextButton", "NextButton", "NextButton", "NextButton"])
                player.Click(button);
            player.Wait(3);
        }
    }
}
