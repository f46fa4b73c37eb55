using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.UI;

/// <summary>The researches of a tab that have come equally far, under a heading. An empty shelf isn't shown.</summary>
/// <param name="headingKey">Says how far.</param>
sealed class ResearchShelf(string headingKey)
{
    readonly PooledRows<ResearchButtonWidget> buttons = new(() => new ResearchButtonWidget().Build());

    UIObject shelf = null!;

    public IEnumerable<ResearchButtonWidget> Buttons => buttons.Shown;

    public UIObject Build() =>
        new Column(12) { new Heading(headingKey), new TileGrid(ResearchButtonWidget.Width) { buttons } }.Keep(out shelf);

    public void Show(IEnumerable<KinetraInvestigationController> researches, IInvestigationsMenuListener listener)
    {
        buttons.Renew(researches, (button, investigation) => button.SetData(investigation, listener));
        shelf.IsActive = Buttons.Any();
    }

    public void Clear() => buttons.Clear();
}
