/*
 * Checks when the button that buys a research can be pressed: the money, the ideas and a
 * department that isn't busy must all be there. The single test changes one of them at a time and
 * leaves the others sufficient, so each refusal has one cause.
 */
using Autofac;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Shell;

public sealed class BuyButtonInvestigationsTests : IDisposable
{
    readonly TestDepartments departments = new();
    readonly GameFixture game;

    public BuyButtonInvestigationsTests() => game = new GameFixture(departments);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_research_needs_money_and_ideas_and_a_department_with_time()
    {
        game.Add(new ResearchButton("Research").Wide(600).On(Anchors.Center).As(out BuyButtonInvestigations button));
        button.Initialize();
        button.SetInvestigation(departments.Research);
        button.SetValue(500);
        // The money equals the price exactly while one idea is missing, so the ideas alone hold
        // the button back.
        button.SetInvestigationPoints(20);
        (game.Purse.MoneyAmount, game.Purse.IdeaPointsAmount) = (500, 19);
        Assert.False(CanBePressed());
        game.SavePicture("shell-research-button");
        // The label of what is lacking turns coral. Once there are enough ideas it has the same
        // colour as the price.
        Assert.Equal(Palette.Coral, button.investigationLabel.Color);

        game.Purse.IdeaPointsAmount = 20;
        Assert.True(CanBePressed());
        Assert.Equal(button.valueLabel.Color, button.investigationLabel.Color);

        game.Purse.MoneyAmount = 499;
        Assert.False(CanBePressed());
        // The money is put back first, so that only the busy department can be the reason for the
        // last refusal.
        game.Purse.MoneyAmount = 500;
        departments.IsResearching = true;
        Assert.False(CanBePressed());

        // The purse and the department change behind the button's back, so it must be refreshed
        // before its state is read.
        bool CanBePressed()
        {
            button.Refresh();
            game.Step(5);
            return button.Interactable;
        }
    }
}
