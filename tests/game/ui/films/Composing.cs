using Orvanta.Game.Tests.City;

namespace Orvanta.Game.Tests.UI.Films;

/// <summary>The clicks with which a player composes a film.</summary>
static class Composing
{
    extension(Playtester player)
    {
        /// <summary>An action clip in the Wild West, with a title by the dice.</summary>
        public void ChooseAnIdea()
        {
            player.Click("RandomizerButton");
            player.Choose("Length", "CLIP");
            player.Choose("Genre", "ACTION");
            player.Choose("Theme", "WESTERN");
        }

        public void Choose(string kind, string card)
        {
            player.Click(kind + "Button");
            player.Pick(card);
        }

        public void Pick(string card)
        {
            player.Click("SelectableButton_" + card, secondsAfter: .2f);
            player.Click("SelectButton");
        }

        /// <summary>The first director and the first actor among the contacts.</summary>
        public void Cast()
        {
            foreach (var role in (string[])["DirectorButton", "ActorButton_0"])
            {
                player.Click(role);
                player.Click("AVATAR_0");
                player.Click("ActionButton");
            }
        }
    }
}
