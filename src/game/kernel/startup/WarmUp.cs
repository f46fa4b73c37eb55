using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.Game;

/// <summary>Fills on a spare core what the menus would fill on first use. Nobody waits for it.</summary>
public static class WarmUp
{
    static Task? menus;

    /// <summary>For when the city is open, so that it takes nothing from the start. Only the first call counts.</summary>
    public static void RunForMenus() => menus ??= Task.Run(Icons.Prepare);
}
