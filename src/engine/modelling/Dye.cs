namespace Orvanta.Engine;

/// <summary>Which of a figure's own four colors a part of its body takes.</summary>
public enum Dye : byte
{
    Skin = 0,
    Top = 1,
    Bottom = 2,
    Hair = 3,

    /// <summary>The part keeps the color it was modelled in.</summary>
    None = 255,
}
