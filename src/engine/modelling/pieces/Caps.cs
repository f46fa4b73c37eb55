namespace Orvanta.Engine;

/// <summary>Which ends of a round piece are closed.</summary>
[Flags]
public enum Caps
{
    None = 0,
    Top = 1,
    Bottom = 2,
    Both = Top | Bottom,
}
