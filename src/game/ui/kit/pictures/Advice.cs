namespace Orvanta.Kinetra.UI;

/// <summary>What somebody of the studio says, beside their face.</summary>
public sealed class Advice : Row
{
    /// <param name="speaker">A name from the dialogs.</param>
    /// <param name="key">What they say; without one the menu writes it.</param>
    public Advice(string speaker, string key = "") : base(32)
    {
        Name = "Advice";
        Add(new Portrait(speaker, 190));
        Add(Text.Body(key).Grow());
    }
}
