using Orvanta.Cities;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Every city is open from the start, so there is none to be opened.</summary>
public sealed class CityProgressService : ICityProgressService
{
    public bool IsCityUnlocked(int cityLevel) => true;

    public bool CanUnlockCity(int cityLevel) => false;
}
