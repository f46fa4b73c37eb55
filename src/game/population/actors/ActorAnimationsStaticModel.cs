using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.Actors;

/// <summary>What actors may do before the camera in a film of a genre.</summary>
public sealed class ActorAnimationsStaticModel
{
    public string id = "";
    public eGenreStat genre;
    public string[] genreAnimations = [];
}
