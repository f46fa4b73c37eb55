/*
 * Carries one token through its states. SetData resets everything and starts ENTERING; when that
 * animation ends, OnAnimationFinished moves on to ANIMATING, and Tick then flies the token along
 * its arc. The flight ends in EXITING through Land, or in DISAPPEARING through Disappear if the
 * film has finished production. Both come back to OnAnimationFinished, which tells the listener
 * and despawns the token.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>One unit of a film resource on its way to the set.</summary>
public interface IResourceTokenWidget
{
    bool Done { get; }

    Transform Transform { get; }

    void Tick(float deltaTime);

    /// <summary>Takes off.</summary>
    void SetData(BezierData data, IResourceTokenAnimationListener animationListener, int filmId, eFilmResourceType resourceType);
}

public enum ResourceTokenState { ENTERING, ANIMATING, DISAPPEARING, EXITING }

/// <summary>Pops up over its workplace, flies in an arc, and bursts on the set. It shrinks away if its film no longer needs it.</summary>
public sealed class ResourceTokenWidget : Component, IResourceTokenWidget, IAnimationFinishedListener
{
    const string COLOR_PREFIX = "resource_sphere_";
    const string Entering = "Entering", Flying = "Flying", Exiting = "Exiting";
    /// <summary>
    /// Measured along the arc's length, so an arc of 34 meters takes 2 seconds.
    /// </summary>
    const float MetersPerSecond = 17;
    const float SecondsToEnter = .3f, SecondsToExit = .3f, SecondsToDisappear = 1;

    readonly ModelRenderer shape = new() { IsMoving = true, CastsShadow = false };
    readonly ResourceTokenTrail trail = new();
    /// <summary>
    /// Entering passes into Flying by itself, while Flying sways the yaw between 5 and 55 until
    /// another state is played.
    /// </summary>
    readonly Animator animator = new(
        new AnimatorState(Entering, SecondsToEnter, Flying) { Apply = (animator, time) => Scale(animator, time / SecondsToEnter) },
        new AnimatorState(Flying) { Apply = (animator, time) => animator.Transform.Yaw = 30 + 25 * MathF.Sin(time * 6) },
        new AnimatorState(Exiting, SecondsToExit) { Apply = (animator, time) => Scale(animator, Burst(time / SecondsToExit)) });

    BezierData arc;
    float distance;
    IResourceTokenAnimationListener? destination;
    FilmController? film;
    eFilmResourceType resourceType;

    public static Template Template { get; } = new("ResourceTokenWidget", () => new ResourceTokenWidget().Build());

    public ResourceTokenState State { get; private set; }

    /// <summary>
    /// Set before the listener hears and the token is despawned; the next SetData clears it.
    /// </summary>
    public bool Done { get; private set; }

    [Inject]
    FilmResourcesSettings Settings { get; set; } = null!;

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    [Inject]
    IResourceTokenWidgetsService Tokens { get; set; } = null!;

    [Inject]
    IColorLibrary ColorLibrary { get; set; } = null!;

    [Inject]
    ModelCatalogue Models { get; set; } = null!;

    public void SetData(BezierData data, IResourceTokenAnimationListener animationListener, int filmId, eFilmResourceType resourceType)
    {
        (arc, destination, this.resourceType) = (data, animationListener, resourceType);
        (distance, State, Done) = (0, ResourceTokenState.ENTERING, false);
        // Null if the film is not in production; such a token simply flies to the end and lands.
        film = Films.FilmsInProduction.GetValueOrDefault(filmId);
        shape.Mesh = Models.Get(Settings.GetResourceMesh(resourceType));
        trail.Reset(Models.Get("token_spark"), ColorLibrary.GetAssociatedColor(COLOR_PREFIX + resourceType.ToString().ToLowerInvariant()));
        Transform.Position = arc.a;
        Transform.LocalScale = new Vector3(Settings.animationMinScale);
        // Entering grows the shape from 0, so it must not show at an earlier size before the
        // animator's first step.
        Scale(animator, 0);
        animator.Rebind();
    }

    public void Tick(float deltaTime)
    {
        // The token stands still while it pops up or bursts; the end of the animation brings the
        // state on.
        if (State is ResourceTokenState.ENTERING or ResourceTokenState.EXITING)
            return;
        Advance(deltaTime);
        // A disappearing token flies on, but its size now belongs to the tween, and it must
        // neither land nor start a second one.
        if (State == ResourceTokenState.DISAPPEARING)
            return;
        GrowWithHeight();
        if (film is { HasFinishedProduction: true })
            Disappear();
        else if (distance >= arc.totalDistance)
            Land();
    }

    public void OnAnimationFinished()
    {
        // The end of Entering only begins the flight; what follows the next check is for tokens
        // that have burst or shrunk away.
        if (State == ResourceTokenState.ENTERING)
            State = ResourceTokenState.ANIMATING;
        if (State == ResourceTokenState.ANIMATING)
            return;
        Done = true;
        destination?.OnResourceTokenAnimationEnded(resourceType);
        Tokens.Despawn(this);
    }

    /// <summary>
    /// The shrinking tween has this widget as its target and would otherwise go on scaling it after
    /// its end.
    /// </summary>
    protected override void OnDestroy() => Engine.Tweens.Kill(this);

    SceneObject Build() => new("ResourceTokenWidget")
    {
        this,
        new SceneObject("Shape") { shape, animator, new AnimationFinishedInformer(Entering, Exiting) },
        trail.Build(),
    };

    void Advance(float deltaTime)
    {
        // Placed before the distance grows, so the first step shows the token at the very start,
        // and Tick compares a distance one step ahead of the position.
        Transform.Position = arc.PointAt(distance);
        trail.Follow(arc, distance);
        distance += MetersPerSecond * deltaTime;
    }

    void GrowWithHeight()
    {
        // From a start at height 1 with a peak at 5, a token at height 3 has part 0.5 and a size
        // midway between the two scales. A flat arc keeps the smallest size.
        var rise = arc.peak - arc.a.Y;
        var part = rise > 0 ? (Transform.Position.Y - arc.a.Y) / rise : 0;
        Transform.LocalScale = new Vector3(float.Lerp(Settings.animationMinScale, Settings.animationMaxScale, part));
    }

    void Land()
    {
        State = ResourceTokenState.EXITING;
        // The last step may have stopped short of the end, so the token is set exactly on it.
        Transform.Position = arc.d;
        trail.Hide();
        // Burst begins at size 1, reaches about 1.56 after 0.375 of the time, and ends at 0.
        animator.Play(Exiting);
    }

    void Disappear()
    {
        State = ResourceTokenState.DISAPPEARING;
        // Shrinks from the size reached so far, and calls OnAnimationFinished itself, because the
        // informer is set up only for Entering and Exiting.
        Engine.Tweens.Sequence().SetTarget(this)
            .Append(Tween.Between(Transform.LocalScale.X, 0f, SecondsToDisappear, size => Transform.LocalScale = new Vector3(size)))
            .Append(OnAnimationFinished);
    }

    /// <summary>Swells first, and is gone at 1.</summary>
    static float Burst(float part) => (1 - part) * (1 + 4 * part);

    /// <summary>
    /// Changes the shape's own size; the widget's Transform carries the size by height, and the two
    /// multiply.
    /// </summary>
    static void Scale(Animator animator, float size) => animator.Transform.LocalScale = new Vector3(size);
}
