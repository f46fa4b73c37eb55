using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>The figure of a director or an actor, who dress by how far they have come.</summary>
public class MovieWorkerView : KinetraPeopleView
{
    public void InitializePrefabLoaderByRarity(string rarityName) => UseLoader(VisualPrefabs.CreatePrefabLoader(type, rarityName, Object));
}

/// <summary>Stands on each look of a director or an actor, and says who can be seen in it.</summary>
public sealed class MovieWorkerVisualData(eKinetraPeopleGender gender, eKinetraPeopleSkinColor skinColor) : Component
{
    public eKinetraPeopleGender Gender { get; } = gender;

    public eKinetraPeopleSkinColor SkinColor { get; } = skinColor;
}
