using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>A film reel that turns while the player waits.</summary>
public sealed class TurningReel : Row
{
    public TurningReel(float size = 200) : base(0, justify: StackAlign.Center) =>
        Add(new Icon("reel", size).With(new Canvas(), new Rotate { Axis = -Vector3.UnitZ, RotationSpeed = 137 }));
}
