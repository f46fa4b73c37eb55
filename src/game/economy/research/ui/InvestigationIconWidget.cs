using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.UI;

/// <summary>The picture of a research: a scene, or its icon on a colored ground, with the stars of its level on a corner.</summary>
public sealed class InvestigationIconWidget : Component
{
    /// <summary>Scenes are drawn for posters: their motif lies above the lower third.</summary>
    const float SceneTopCut = .3f;

    PictureImage ground = null!;
    Image investigationIcon = null!;
    Image levelIcon = null!;

    [Inject]
    UIInvestigationsAdapter Adapter { get; set; } = null!;

    public UIObject Build(float height) => new Picture(height: height, topCut: SceneTopCut)
    {
        this,
        new Icon(size: height * .7f).As(out investigationIcon).On(Anchors.Center),
        new Icon(size: height * .34f).As(out levelIcon).On(Anchors.BottomLeft, height * .2f, height * .2f),
    }.As(out ground);

    public void SetData(KinetraInvestigationController investigation)
    {
        var scene = Adapter.GetScene(investigation);
        ground.Sprite = scene ?? Adapter.GetGround(investigation);
        investigationIcon.Sprite = Adapter.GetSpriteForInvestigation(investigation);
        investigationIcon.Object.IsActive = scene is null;
        levelIcon.Object.IsActive = Adapter.IsLeveledInvestigation(investigation);
        if (levelIcon.Object.IsActive)
            levelIcon.Sprite = Adapter.GetSpriteForInvestigationLevel(investigation);
    }
}
