using Orvanta.Core;

namespace Orvanta.Kinetra.Game;

/// <summary>What the server keeps of the player's studio.</summary>
public sealed class KinetraGameDynamicModel(IJsonSystem json) : GameDynamicModel(json);
