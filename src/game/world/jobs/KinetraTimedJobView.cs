/*
 * Draws a job's progress as a gauge, and keeps such gauges in a pool. The job controller calls the
 * Show methods for start, progress and finish, which set the filled part and let tweens scale the
 * container up or down.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.TimedJobs;

namespace Orvanta.Kinetra.Modules.TimedJobs;

/// <summary>A round gauge that pops up over the place of work, fills, and shrinks away.</summary>
public sealed partial class KinetraTimedJobView : Component, ITimedJobView
{
    const float Size = .75f;
    /// <summary>
    /// Shrinking takes .2 of the 1 second that RemoveGaugeSoon waits before the gauge goes back to
    /// the pool.
    /// </summary>
    const float Duration = .2f;

    static readonly Ease popUp = Ease.OutBack(), shrink = Ease.InBack();

    /// <summary>Shows how full the gauge is.</summary>
    public required Image _renderer { get; init; }

    public required SceneObject _container { get; init; }

    public required Image Picture { get; init; }

    public Vector3 Position
    {
        get => Transform.Position;
        set => Transform.Position = value;
    }

    public void ShowIcon(string name)
    {
        // A gauge that comes back for the same kind of work keeps its sprite. The new sprite is
        // given the name because this comparison reads it.
        if (Picture.Sprite?.Name != name)
            Picture.Sprite = new PictureSprite(Sprites.Get(name)) { Name = name };
    }

    public void ShowStart()
    {
        // A gauge from the pool may still be full from its last job.
        _renderer.FillAmount = 0;
        ScaleTo(Size, popUp);
    }

    public void ShowProgress(float progress) => _renderer.FillAmount = progress;

    public void ShowFinish()
    {
        // The last progress reported lies below 1, as the controller finishes the job instead of
        // reporting the end.
        _renderer.FillAmount = 1;
        ScaleTo(0, shrink);
    }

    void ScaleTo(float size, Ease ease)
    {
        var scaled = _container.Transform;
        Engine.Tweens.To(() => scaled.LocalScale, value => scaled.LocalScale = value, new Vector3(size), Duration, ease);
    }
}

public sealed class KinetraTimedJobViewsPool(Template viewTemplate, Scene scene) : ITimedJobViewsPool
{
    readonly ScenePool<KinetraTimedJobView> views = new(scene, viewTemplate, initialSize: 10);

    public ITimedJobView Spawn() => views.Spawn();

    public void Despawn(ITimedJobView view) => views.Despawn(view);
}
