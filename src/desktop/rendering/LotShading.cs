namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>The lot's shaders and light maps. They are slow to create and need no engine, so they are made while the game starts.</summary>
sealed class LotShading
{
    public ShaderProgram Models { get; } = new("model");

    public ShaderProgram People { get; } = new("figure");

    public ShaderProgram Ground { get; } = new("ground");

    public ShaderProgram SoftShadows { get; } = new("softshadow");

    public BakedLight Light { get; } = new();
}
