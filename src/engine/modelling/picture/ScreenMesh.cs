using System.Numerics;

namespace Orvanta.Engine;

/// <summary>
/// A corner in the picture. Its light is divided by its distance, so that it may be spread evenly over the pixels.
/// </summary>
/// <param name="Ambient">Light from the sky; w is one over the distance.</param>
/// <param name="Sun">Light from the sun, if it gets there; w is the column in the shadow map.</param>
/// <param name="Shadow">Row in the shadow map, height there, and the haze before it is limited.</param>
readonly record struct ScreenCorner(Vector2 Pixel, Vector4 Ambient, Vector4 Sun, Vector4 Shadow);

/// <summary>A model as the camera sees it, and the rows of the picture that it covers.</summary>
sealed record ScreenMesh(Mesh Mesh, ScreenCorner[] Corners, LightSource Light, float Top, float Bottom);
