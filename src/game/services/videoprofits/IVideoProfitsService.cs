namespace Orvanta.Kinetra.Modules.VideoProfits;

/// <summary>The higher income that the player has for a while after watching advertisements.</summary>
public interface IVideoProfitsService : IUnbuilt
{
    bool IsActive { get; }

    /// <summary>In seconds.</summary>
    float RemainingTime { get; }

    /// <summary>The part of the income that comes on top, while active.</summary>
    float GetProfitsBonus();

    /// <summary>What any income is multiplied by now.</summary>
    float IncomeFactor => IsActive ? 1 + GetProfitsBonus() : 1;
}
