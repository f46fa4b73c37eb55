using Orvanta.Kinetra.UI;

namespace Orvanta.Core.Gachas;

/// <summary>A sample for developers: lays out granted resources as icons, and shows a granted character before a camera.</summary>
public sealed partial class ExampleGachaMenu : SlidingMenu
{
    readonly Dictionary<GachaType, Action<GachaPrizesModel>> creationFunctions = [];
    readonly List<SceneObject> createdViews = [];

    TileGrid iconsGrid = null!;
    Camera previewCamera = null!;
    SceneObject characterPlaceHolder = null!;

    /// <summary>Adds the prizes to those that are shown; other kinds than resources and characters are left out.</summary>
    public void AssociatePrizes(IEnumerable<GachaPrizesModel> prizes)
    {
        foreach (var prize in prizes)
            creationFunctions.GetValueOrDefault(prize.Type)?.Invoke(prize);
    }

    protected override void InitializeInternal()
    {
        creationFunctions[GachaType.RESOURCES] = prize => ShowPrize(prize, new IconGachaView().Build(), iconsGrid);
        creationFunctions[GachaType.CHARACTERS] = prize =>
            ShowPrize(prize, new SceneObject("Character") { new CharacterGachaView() }, characterPlaceHolder);
        Object.Scene!.Add(BuildPreviewStage());
    }

    protected override void DisposeInternal() => characterPlaceHolder.Parent?.Destroy();

    protected override void PreShow() => previewCamera.Object.IsActive = true;

    protected override void PostHide()
    {
        previewCamera.Object.IsActive = false;
        foreach (var view in createdViews)
            view.Destroy();
        createdViews.Clear();
    }

    void ShowPrize(GachaPrizesModel prize, SceneObject view, SceneObject parent)
    {
        parent.Add(view);
        view.Get<GachaPrizeView>()!.Setup(prize);
        createdViews.Add(view);
    }
}
