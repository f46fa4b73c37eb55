using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>What a new player does between the tutorials, so that each of them comes.</summary>
static class Schooling
{
    extension(OpenedStudio studio)
    {
        public IEnumerable<string> CompletedTutorials =>
            studio.Game.Get<ITutorialProgressService>().GeneratePersistentData().completedTutorials;

        /// <summary>Releases a film without its menus, and closes one as the premiere would.</summary>
        public void ReleaseAnotherFilm()
        {
            studio.ReleaseFilm();
            studio.Game.Get<SettingsPopupController>().Show();
            studio.Game.Play(1);
            studio.CloseMenus();
        }

        /// <summary>By the back key, until a tutorial begins.</summary>
        public void CloseMenus()
        {
            for (var open = studio.Game.Get<KinetraUISystem>().MenusStack.Count(); open > 0; open--)
            {
                studio.Game.Engine.Input.KeyDown(Key.Escape);
                studio.Game.Play(.6f);
            }
        }

        /// <summary>Leaves a studio in which the next session's tutorials are all due.</summary>
        public void ComeBackToAGrownStudio()
        {
            studio.Erect("F01_MARKETING");
            studio.ShootFilm(until: eFilmState.RECORDING);
            studio.Reopen();
        }

        /// <summary>Starts a tutorial whether it is due or not.</summary>
        public void Force(eKinetraTutorial tutorial) => studio.Game.Get<ITutorialsService>().StartTutorial(tutorial.ToString());
    }
}
