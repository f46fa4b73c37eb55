using System.Numerics;

namespace Orvanta.Kinetra.UI;

/// <summary>A film reel that turns while the player waits.</summary>
public sealed class TurningReel : Row
{
    public TurningReel(float size = 200) : base(0, justify: StackAlign.Center) =>
        Add(new Icon("reel", size).With(new Canvas(), new Turning()));

    sealed class Turning : Component, IUpdated
    {
        const float Speed = 2.4f;

        public void Update(float delta) =>
            Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -(float)(Engine.Time.Now * Speed % MathF.Tau));
    }
}
