using Orvanta.Core;
using Orvanta.People;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>The figure of one of the studio's people. Whoever it is lent to chooses its clothes and its pace.</summary>
public class KinetraPeopleView : PeopleView, IAnimationFinishedListener
{
    const float UsualRotationSpeed = 450;

    PrefabCollectionLoader? visualLoader;
    Animator? animator;

    /// <summary>Set when somebody goes faster or slower than their way of walking has it.</summary>
    float? modifiedSpeed;

    /// <summary>The kind of people who are seen in this figure.</summary>
    public eKinetraPeopleType type { get; init; }

    public List<PeopleWalkModel> walkModels { get; init; } = [];

    public ePeopleWalkType currentWalkType { get; set; }

    public float movementSpeed { get; init; } = 2;

    public override Animator? Animator => animator;

    public override float Speed
    {
        get => modifiedSpeed ?? CurrentWalk?.speed ?? movementSpeed;
        set
        {
            if (CurrentWalk is { } walk)
                modifiedSpeed = value == walk.speed ? null : value;
        }
    }

    public override float RotationSpeed => CurrentWalk?.rotationSpeed ?? UsualRotationSpeed;

    public SceneObject? InstanceInScene => visualLoader?.InstanceInScene;

    public bool IsShowing => InstanceInScene is { IsActiveInHierarchy: true };

    [Inject]
    protected IPeopleVisualPrefabsService VisualPrefabs { get; private set; } = null!;

    PeopleWalkModel? CurrentWalk => walkModels.Find(walk => walk.type == currentWalkType);

    public override void Initialize(UnitWalkSystem walkSystem)
    {
        modifiedSpeed = null;
        base.Initialize(walkSystem);
    }

    public override void Dispose()
    {
        base.Dispose();
        Hide();
    }

    public override void Show() => InstanceInScene?.IsActive = true;

    public override void Hide() => InstanceInScene?.IsActive = false;

    /// <summary>Dresses the figure and lets it begin afresh.</summary>
    public void ShowVisual(string suffix)
    {
        ShowPrefab(suffix);
        Animator?.Rebind();
    }

    public void ShowPrefab(string suffix)
    {
        var instance = visualLoader?.Load(suffix);
        animator = instance?.Get<Animator>();
        if (instance is null)
            return;
        if (animator is null)
            Engine.Log.Error("Animator is null for suffix:" + suffix);
        Show();
    }

    public virtual void InitializePrefabLoader() => UseLoader(VisualPrefabs.CreatePrefabLoader(type, Object));

    public void SetWalkType(ePeopleWalkType type)
    {
        currentWalkType = type;
        Animator?.SetInt(KinetraPeopleConstants.WALK_ATTRIBUTE, (int)type);
        ResetToDefaultWalkTypeSpeed();
    }

    public void ResetToDefaultWalkTypeSpeed() => modifiedSpeed = null;

    /// <summary>Lets another body move in place of the figure's own, such as a costume.</summary>
    protected void UseAnimator(Animator? other) => animator = other;

    /// <summary>The clothes of whoever had the figure before stay only if they come from the same wardrobe.</summary>
    protected void UseLoader(PrefabCollectionLoader? loader)
    {
        if ((loader?.folderPath, loader?.prefix) == (visualLoader?.folderPath, visualLoader?.prefix))
            return;
        visualLoader?.Dispose();
        visualLoader = loader;
    }
}
