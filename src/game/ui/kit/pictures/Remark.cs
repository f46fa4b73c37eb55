namespace Orvanta.Kinetra.UI;

/// <summary>A line from somebody of the studio, on a golden field: the small kind of <see cref="Advice"/>.</summary>
public sealed class Remark : Column
{
    /// <param name="speaker">A name from the dialogs.</param>
    /// <param name="key">What they say; without one the menu writes it.</param>
    public Remark(string speaker, string key = "")
    {
        Name = "Remark";
        Add(new Hint(padding: 16) { new Row(24) { new Portrait(speaker, 110), Text.Body(key).Grow() } });
    }
}
