namespace Orvanta.Engine;

/// <summary>A way to change a camera's whole picture, such as the brown of an old film.</summary>
/// <param name="Code">The body of a GLSL function: it has a point's <c>vec4 color</c> and <c>vec2 place</c>, and returns a color.</param>
public sealed record ImageEffect(string Code);
