using System.Numerics;

namespace Orvanta.Core;

/// <summary>A plane that cuts off what is drawn beyond it.</summary>
/// <param name="Rotation">In degrees, about each axis; unturned, the plane looks up.</param>
public readonly record struct MaskPlane(Vector3 Position, Vector3 Rotation);

/// <summary>Tells everything that is drawn where a scene is cut off: at four planes at most.</summary>
public sealed class SetMaskPlanes : Component
{
    /// <summary>The first is plane 1.</summary>
    public MaskPlane[] planes { get; init; } = new MaskPlane[4];

    protected override void OnStart()
    {
        for (var i = 0; i < planes.Length; i++)
        {
            var normal = Vector3.Transform(Vector3.UnitY, Turning.FromDegrees(planes[i].Rotation));
            Engine.World.ShaderValues[$"_Plane{i + 1}Position"] = new Vector4(planes[i].Position, 0);
            Engine.World.ShaderValues[$"_Plane{i + 1}Normal"] = new Vector4(normal, 0);
        }
    }
}
