using Orvanta.Core;

namespace Orvanta.Kinetra.DevTools;

/// <summary>
/// Adds a file of content/samples to what the login has brought. It changes the models in memory only: the account keeps none of it.
/// </summary>
sealed class TaskLoadSamples(string name) : Core.Task
{
    [Inject]
    IGameStaticModel StaticModel { get; set; } = null!;

    [Inject]
    IGameDynamicModel DynamicModel { get; set; } = null!;

    [Inject]
    UserModel User { get; set; } = null!;

    [Inject]
    IJsonSystem Json { get; set; } = null!;

    protected override void DoStart()
    {
        var samples = File.ReadAllText(Path.Combine(Engine.ContentFolder, "samples", name + ".json"));
        Json.PopulateObject(samples, new Models(StaticModel, DynamicModel, User));
        Complete();
    }

    /// <summary>The members of a sample file.</summary>
    sealed record Models(IGameStaticModel gameData, IGameDynamicModel dynamicData, UserModel player);
}
