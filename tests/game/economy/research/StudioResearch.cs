/*
 * Gives tests short ways to reach the research service and the purse of an opened studio. The
 * services are fetched from the current game at each read, so they can be used again after a
 * reopening without holding on to an old instance.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Game.Tests.Economy;

/// <summary>Researches in an opened studio without going through its menus.</summary>
static class StudioResearch
{
    public const string Ghosts = "I_UNLOCK_GHOST_LVL_1";
    public const string Adventure = "I_UNLOCK_ADVENTURE";

    extension(OpenedStudio studio)
    {
        public IInvestigationsService Laboratory => studio.Game.Get<IInvestigationsService>();

        public ICurrencyService Purse => studio.Game.Get<ICurrencyService>();

        public KinetraInvestigationController Research(string id) => studio.Laboratory.Find(id)!;

        /// <summary>Has researches finished at once, and for free.</summary>
        public void Discover(params string[] ids)
        {
            // FinishLevelUp is called without StartInvestigation, so neither price nor
            // prerequisites are asked for.
            foreach (var id in ids)
                studio.Research(id).FinishLevelUp();
        }

        /// <summary>Leaves exactly so much in the purse.</summary>
        public void Own(double money, int ideaPoints = 0)
        {
            // Emptying the purse first keeps calls from adding up: Own(1000) leaves 1000 and, by
            // its default, no idea points.
            studio.Purse.SpendMoney(studio.Purse.MoneyAmount, "", eCurrencyConcept.HACK);
            studio.Purse.SpendIdeaPoints(studio.Purse.IdeaPointsAmount, "", eCurrencyConcept.HACK);
            studio.Purse.AddMoney(money, "", eCurrencyConcept.HACK);
            studio.Purse.AddIdeaPoints(ideaPoints, "", eCurrencyConcept.HACK);
        }
    }
}
