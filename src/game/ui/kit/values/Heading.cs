namespace Orvanta.Kinetra.UI;

/// <summary>The title of a part of a menu, with a remark at its right end.</summary>
public sealed class Heading : Row
{
    /// <param name="note">The key of the remark; null for none, empty for one that the menu writes.</param>
    public Heading(string key, string? note = null)
    {
        Name = "Heading";
        Add(Text.Head(key).Grow());
        if (note is not null)
            Add(Text.Small(note, alignment: TextAlignment.Right));
        this.High(56);
    }
}
