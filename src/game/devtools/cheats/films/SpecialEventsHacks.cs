namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Special events have no cheats, so the panel shows no section for them.</summary>
public sealed class SpecialEventsHacks : Hacks;
