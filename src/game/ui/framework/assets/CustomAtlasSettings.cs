using Autofac;

namespace Orvanta.Core;

/// <summary>Says which atlases the game's pictures come from.</summary>
public sealed class CustomAtlasSettings : Module
{
    public required AtlasesSetup Atlases { get; init; }

    protected override void Load(ContainerBuilder builder) => builder.RegisterInstance(this);

    /// <param name="BuildAtlases">They come with the game; the first one that has a picture gives it.</param>
    /// <param name="BundleAtlasesNames">Their bundles are fetched from the start.</param>
    public sealed record AtlasesSetup(SpriteAtlas[] BuildAtlases, params string[] BundleAtlasesNames);
}
