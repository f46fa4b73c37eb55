using System.Numerics;

namespace Orvanta.Engine;

/// <summary>A half line through the world.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction);

/// <summary>
/// Sees the world from where its object stands. Unlike people and houses, whose fronts face along their z axis,
/// a camera looks the other way: <see cref="Right"/> is the right of the picture.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = LotCamera.FieldOfView;

    /// <summary>Whether the world is drawn at all; full-screen menus switch it off.</summary>
    public bool IsRendering { get; set; } = true;

    /// <summary>A post-processing effect, or null.</summary>
    public ImageEffect? Effect { get; set; }

    /// <summary>With one, the camera takes pictures and never shows the world in the window.</summary>
    public CameraTexture? TargetTexture { get; set; }

    public Vector3 Forward => -Transform.Forward;

    public Vector3 Right => Transform.Right;

    public Vector3 Up => Transform.Up;

    public float Aspect => Engine.Screen.Aspect;

    /// <summary>Along the line of sight to the ground; everything that depends on the zoom goes by it.</summary>
    public float Distance => Forward.Y < 0 ? Transform.Position.Y / -Forward.Y : Transform.Position.Length();

    /// <summary>World to clip space for row vectors, depth from -1 to 1.</summary>
    public Matrix4x4 ViewProjection =>
        Matrix4x4.CreateLookTo(Transform.Position, Forward, Up) * LotCamera.Projection(FieldOfView, Aspect, Distance);

    /// <summary>The usual view of the lot, with the same middle and zoom.</summary>
    public LotCamera LotView
    {
        get
        {
            var seenHeight = Distance * 2 * MathF.Tan(float.DegreesToRadians(FieldOfView / 2));
            return new LotCamera(Transform.Position + Forward * Distance, seenHeight * MathF.Min(Aspect, 1), Aspect);
        }
    }

    /// <summary>Draws what the camera sees into its <see cref="TargetTexture"/>.</summary>
    public void Render() => TargetTexture?.Draw(Engine.World.Capture(Engine.Time.Now), LotView);

    /// <summary>Turns the camera towards a point.</summary>
    public void LookAt(Vector3 target)
    {
        var back = Vector3.Normalize(Transform.Position - target);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, back));
        var up = Vector3.Cross(back, right);
        Transform.Rotation = Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, back.X, back.Y, back.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>The line of sight through a pixel of the window.</summary>
    public Ray RayThrough(Vector2 pixel)
    {
        var part = pixel / Engine.Screen.Size * 2 - Vector2.One;
        var halfHeight = MathF.Tan(float.DegreesToRadians(FieldOfView / 2));
        var direction = Forward + Right * (part.X * halfHeight * Aspect) - Up * (part.Y * halfHeight);
        return new Ray(Transform.Position, Vector3.Normalize(direction));
    }

    /// <summary>Where a point of the world is in the picture: (0, 0) lower left, (1, 1) upper right.</summary>
    public Vector2 ToViewport(Vector3 point)
    {
        var clip = Vector4.Transform(new Vector4(point, 1), ViewProjection);
        return new Vector2(clip.X, clip.Y) / clip.W / 2 + new Vector2(.5f);
    }

    public Vector2 ToScreen(Vector3 point)
    {
        var part = ToViewport(point);
        return new Vector2(part.X, 1 - part.Y) * Engine.Screen.Size;
    }

    /// <summary>The planes through the picture's left, right, bottom and top edge; their normals point into the view.</summary>
    public (Plane Left, Plane Right, Plane Bottom, Plane Top) EdgePlanes()
    {
        var m = ViewProjection;
        var x = new Vector4(m.M11, m.M21, m.M31, m.M41);
        var y = new Vector4(m.M12, m.M22, m.M32, m.M42);
        var w = new Vector4(m.M14, m.M24, m.M34, m.M44);
        return (Edge(w + x), Edge(w - x), Edge(w + y), Edge(w - y));
        static Plane Edge(Vector4 plane) => Plane.Normalize(new Plane(plane));
    }

    protected override void OnEnable() => Engine.World.Cameras.Add(this);

    protected override void OnDisable() => Engine.World.Cameras.Remove(this);
}
