/*
 * Registers nothing, since it passes no types to its base, and only keeps the screen readable.
 */
namespace Orvanta.Kinetra.UI;

public sealed class StaffMenusInstaller(KinetraInterface screen) : Modules.UnbuiltInstaller() { public KinetraInterface Screen => screen; }
