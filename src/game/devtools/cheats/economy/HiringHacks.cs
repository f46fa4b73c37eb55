using Orvanta.Kinetra.Modules.Managers;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Hires managers for free.</summary>
public sealed class HiringHacks : Hacks
{
    [Inject]
    IManagerService Managers { get; set; } = null!;

    public void HireManagerAFK_1() => Managers.HireManager("MANAGER_AFK_1");

    public void HireManagerAFK_2() => Managers.HireManager("MANAGER_AFK_2");

    public void HireManagerAFK_3() => Managers.HireManager("MANAGER_AFK_3");

    public void HireManagerIC_1() => Managers.HireManager("MANAGER_IC_1");

    public void HireManagerIC_2() => Managers.HireManager("MANAGER_IC_2");

    public void HireManagerLTC_1() => Managers.HireManager("MANAGER_LTC_1");

    public void HireManagerLTC_2() => Managers.HireManager("MANAGER_LTC_2");

    public void HireManagerAC_1() => Managers.HireManager("MANAGER_AC_1");

    /// <summary>There is only one manager for actors; the second of this kind is the one for directors.</summary>
    public void HireManagerAC_2() => Managers.HireManager("MANAGER_DC_1");
}
