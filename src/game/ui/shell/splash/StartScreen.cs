using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// The first thing that the player sees: the game's sign, and a bar that follows the loading of the game. That begins when the
/// screen enters it.
/// </summary>
public abstract partial class StartScreen : LoadingScreen, IUpdated
{
    protected const float Bounciness = 1.7f;
    protected const float Duration = .2f;

    const int GameScene = 1;
    const float VersionPlace = -90;

    protected CanvasGroup progressBarArea = null!;

    CanvasGroup versionArea = null!;
    Label versionLabel = null!;
    Label userIdLabel = null!;
    SceneModel? sceneModel;

    /// <summary>What pops up on the ground, in this order.</summary>
    protected virtual IReadOnlyList<CanvasGroup> Areas => [progressBarArea];

    [Inject]
    UserModel UserModel { get; set; } = null!;

    [Inject]
    GameSettings GameSettings { get; set; } = null!;

    public void OnEnterButtonClick() => Kernel.EnterScene(sceneModel!);

    /// <summary>The bar never goes back, though the scene forgets its progress once it is entered.</summary>
    public virtual void Update(float delta)
    {
        if (sceneModel is not null)
            Progress = Math.Max(Progress, sceneModel.loadProgress);
    }

    protected override void InitializeInternal()
    {
        sceneModel = Kernel.settings.GetSceneById(GameScene);
        userIdLabel.Text = string.Format(Engine.Texts.Get("UI_SPLASH_STUDIO"), UserModel.id_user);
        versionLabel.Text = string.Format(Engine.Texts.Get("UI_SPLASH_VERSION"), GameSettings.APP_VERSION);
    }

    /// <summary>The bar stays where it is.</summary>
    protected override void PreShow() { }

    /// <summary>The ground first, then one area after the other.</summary>
    protected override Sequence ShowInternal()
    {
        var sequence = ScaleOutAreas(0).Append(CanvasGroup.FadeIn(Duration));
        foreach (var area in Areas)
            sequence.Append(area.BouncyScaleIn(Bounciness, Duration));
        return sequence.Join(versionArea.AppearHorizontal(0, VersionPlace, Duration));
    }

    protected override Sequence HideInternal() =>
        ScaleOutAreas(Duration).AppendInterval(Duration).Append(CanvasGroup.FadeOut(Duration));

    /// <summary>Leaves the ground, so that nothing shines through before the screen is shown.</summary>
    protected override void HideInstantlyInternal()
    {
        CanvasGroup.FadeIn(0);
        ScaleOutAreas(0);
        versionArea.DisappearHorizontal(VersionPlace, 0, 0);
    }

    Sequence ScaleOutAreas(float duration)
    {
        var sequence = Engine.Tweens.Sequence();
        foreach (var area in Areas)
            sequence.Insert(0, area.BouncyScaleOut(Bounciness, duration));
        return sequence;
    }
}
