namespace Orvanta.Kinetra.Modules.Builders;

/// <summary>The studio's crews of builders.</summary>
public interface IBuildersSystem
{
    bool ThereIsAnyIdle { get; }
}
