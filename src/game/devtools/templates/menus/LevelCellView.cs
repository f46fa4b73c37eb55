/*
 * Shows one level's text as a clickable row; every row enters the same scene, whichever level it
 * shows.
 */
using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>A row of the <see cref="LevelMenu"/>; a click enters the level scene.</summary>
public sealed class LevelCellView : View<LevelData>, IRecyclingListCell
{
    public const int LevelSceneId = 2;

    Label text = null!;

    public string cellIdentifier { get; set; } = "";

    public int cellIndex { get; set; }

    public int dataIndex { get; set; }

    public bool active { get; set; }

    [Inject]
    Kernel Kernel { get; set; } = null!;

    public UIObject Build() => PlainControls.ListRow(OnCellViewClick).As(out text).With(this);

    public void OnCellViewClick() => Kernel.EnterScene(LevelSceneId);

    /// <summary>
    /// A missing model clears the label, so a reused row doesn't keep the text of the level it
    /// showed before.
    /// </summary>
    protected override void Show(LevelData? model) => text.Text = model?.text ?? "";
}
