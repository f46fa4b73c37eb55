/*
 * Builds the popup's tree and, on the way, fills the fields that the other half of the class works
 * with, so Build must run before SetData or Refresh; all three displayers go into the same scroll
 * area.
 */
namespace Orvanta.Kinetra.UI;

partial class PresetSelectionPopup
{
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new WideSheet(new TitleBar(icon: "clapper", note: "").As(out titleLabel).Noting(out noteLabel).As(out closeButton), gap: 4)
        {
            new ScrollArea().Holding(Displayers.Select(displayer => displayer.Build())).As(out scroll),
            footLine,
            new Row(20, justify: StackAlign.End)
            {
                objectives.Build().Wide(640, 900).Keep(out statsGroup),
                new Spacer(),
                new ActionButton("SelectButton", "UI_CREATEAFILM_SELECT_LABEL").As(out selectButton).Wide(280, 420),
            },
        },
    };
}
