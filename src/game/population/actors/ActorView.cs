using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.Actors;

/// <summary>A figure that can wear a costume in place of its own look.</summary>
public interface IActorView : IPeopleView
{
    void BindRoleView(SceneObject? roleView);

    void SetRoleSkinColor(eKinetraPeopleSkinColor skinColor);

    void UnbindRoleView();

    /// <summary>From now on it is the costume that moves.</summary>
    void BindAnimator();

    void UnbindAnimator();
}

public sealed class ActorView : MovieWorkerView, IActorView
{
    SceneObject? roleView;

    /// <summary>Hair and height stay the actor's own.</summary>
    public void BindRoleView(SceneObject? roleView)
    {
        this.roleView = roleView;
        if (roleView?.Get<FigureRenderer>() is { } costume && InstanceInScene?.Get<FigureRenderer>() is { } own)
            costume.Look = costume.Look with { Hair = own.Look.Hair, Scale = own.Look.Scale };
    }

    public void SetRoleSkinColor(eKinetraPeopleSkinColor skinColor) => roleView?.Get<SkinMaterialChanger>()?.ChangeSkinColor(skinColor);

    public void UnbindRoleView() => roleView = null;

    public void BindAnimator() => UseAnimator(roleView?.Get<Animator>());

    public void UnbindAnimator() => UseAnimator(null);
}

/// <summary>Lets a costume show the skin of whoever wears it. Monsters, who wear make-up, go without.</summary>
public sealed class SkinMaterialChanger(FigureRenderer skinRenderer) : Component
{
    [Inject]
    KinetraVisualSettingsInstaller Visuals { get; set; } = null!;

    public void ChangeSkinColor(eKinetraPeopleSkinColor newSkinColor)
    {
        if (Visuals.FindSkinColorVisuals(newSkinColor) is { } skin)
            skinRenderer.Look = skinRenderer.Look with { Skin = skin.material.Packed };
    }
}
