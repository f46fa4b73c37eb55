/*
 * Swaps the visible figure of one actor between the common look and a role costume, a separate
 * scene object that a prefab loader brings in. ShowRoleSkin hides the common look, loads a costume
 * only when the present one no longer fits, binds it to the view and resumes the animation;
 * ShowCommonSkin goes the other way. Both hiding steps first note the name of the playing
 * animation, since the animator changes along with the figure.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Actors;

/// <summary>Changes an actor between their own look and the costume of their role, without breaking off what they are doing.</summary>
public sealed class PeopleSkinSubController(ActorController actor, IThematicRolePrefabsService roles, EngineLog log)
{
    /// <summary>
    /// Null before the first load, after DisposeSkin, and for a theme that is UNKNOWN or has no
    /// costumes; Costume is then null as well.
    /// </summary>
    PrefabCollectionLoader? roleLoader;
    eThematicType loadedThematic;
    string? animationBeforeSwap;

    public bool InstanceExists => Costume is not null;

    public bool IsShowingRoleSkin => Costume is { IsActive: true };

    /// <summary>
    /// The name covers role and gender, and the theme is compared on its own. Without a loader this
    /// is false, because a null name is compared with a bare suffix such as "01_m".
    /// </summary>
    public bool IsCorrectInstanceInScene => Costume?.Name == GetInstanceName() && loadedThematic == actor.actorModel.FilmMainThematic;

    SceneObject? Costume => roleLoader?.InstanceInScene;

    /// <summary>
    /// Role counts from zero and the costume names from one, so Role 1 of a woman gives "02_w".
    /// </summary>
    public string GetRoleSuffix() =>
        $"{actor.actorModel.Role + 1:00}{(actor.actorModel.gender == eKinetraPeopleGender.FEMALE ? "_w" : "_m")}";

    public string GetInstanceName() => roleLoader?.prefix + GetRoleSuffix();

    public void ShowRoleSkin()
    {
        if (actor.View is not { } view)
        {
            log.Error("Person must not be null. Aborting.");
            return;
        }
        if (IsCorrectInstanceInScene && IsShowingRoleSkin)
        {
            log.Info("The character is showing a role skin. Aborting.");
            return;
        }

        HideCommonSkin();
        if (!IsCorrectInstanceInScene)
            LoadCostume(view.Object);
        if (Costume is { } costume)
            LoadRoleSkinProperties(costume);
    }

    public void ShowCommonSkin()
    {
        if (actor.View is null)
            return;
        HideRoleSkin();
        actor.ShowCommonVisual();
        ResumeAnimation();
    }

    public void DisposeSkin()
    {
        actor.ActorView?.UnbindRoleView();
        roleLoader?.Dispose();
        roleLoader = null;
    }

    void HideCommonSkin()
    {
        RememberAnimation();
        actor.HideCommonVisual();
    }

    void HideRoleSkin()
    {
        // The state is read before the animator is unbound, so that it is still the costume's
        // motion that gets remembered.
        RememberAnimation();
        actor.ActorView?.UnbindAnimator();
        Costume?.IsActive = false;
    }

    void LoadCostume(SceneObject figure)
    {
        // The old costume is unbound and its loader disposed before roleLoader is overwritten,
        // since no other reference to it is kept here.
        DisposeSkin();
        loadedThematic = actor.actorModel.FilmMainThematic;
        if (loadedThematic == eThematicType.UNKNOWN)
            return;
        roleLoader = roles.CreatePrefabLoader(loadedThematic, figure);
        roleLoader?.Load(GetRoleSuffix());
    }

    void LoadRoleSkinProperties(SceneObject costume)
    {
        actor.ActorView?.BindRoleView(costume);
        actor.ActorView?.SetRoleSkinColor(actor.actorModel.skinColor);
        actor.ActorView?.BindAnimator();
        costume.IsActive = true;
        // Comes last, when the costume's animator is bound and the costume is active, so the
        // remembered motion plays on the new figure.
        ResumeAnimation();
    }

    void RememberAnimation() => animationBeforeSwap = actor.View?.Animator?.State.Name;

    void ResumeAnimation()
    {
        if (animationBeforeSwap is not null)
            actor.View?.Animator?.Play(animationBeforeSwap);
    }
}
