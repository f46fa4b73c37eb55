using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A clapper that hops over a film set until the player releases what has been shot there.</summary>
public sealed class LocalReadyWidget : Component, ILocalReadyWidget, IAnimationFinishedListener
{
    const string Shown = "Show", Hidden = "Hide";
    const float HideLength = .25f;

    IAnimationFinishedListener? externalListener;
    Vector3 rotation;

    public static Template Template { get; } = new("LocalReadyWidget", Build);

    public Vector3 Position
    {
        get => Transform.Position;
        set => Transform.Position = value;
    }

    public Vector3 Rotation
    {
        get => rotation;
        set
        {
            rotation = value;
            Transform.Rotation = Turning.FromDegrees(value);
        }
    }

    public int FilmID { get; private set; }

    public void SetData(int filmID) => FilmID = filmID;

    public void SetExternalListener(IAnimationFinishedListener listener) => externalListener = listener;

    public void Show()
    {
        Object.IsActive = true;
        Get<Animator>()?.Play(Shown);
    }

    public void Hide() => Get<Animator>()?.Play(Hidden);

    public void OnAnimationFinished()
    {
        Object.IsActive = false;
        externalListener?.OnAnimationFinished();
    }

    static SceneObject Build() => new("LocalReadyWidget")
    {
        new LocalReadyWidget(),
        new Animator(
            new AnimatorState(Shown) { Apply = (animator, time) => Scale(animator, 1 + .08f * MathF.Abs(MathF.Sin(time * 4))) },
            new AnimatorState(Hidden, HideLength) { Apply = (animator, time) => Scale(animator, 1 - time / HideLength) }),
        new AnimationFinishedInformer(Hidden),
        new HangingSign(new Sign(width: 136, height: 124) { new Icon("icon_local", size: 96) }, canBeTapped: true),
    };

    static void Scale(Animator animator, float size) => animator.Transform.LocalScale = new Vector3(size);
}
