using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>The plum head of a sheet: a picture, the title, a line below it, and the cross that closes the menu.</summary>
public sealed class TitleBar : Row
{
    const float FilmEdge = 24;

    readonly bool isClosable;
    readonly Label? noteLabel;

    /// <param name="key">The title; without one the menu writes it.</param>
    /// <param name="note">The key of a smaller line; null for none, empty for one that the menu writes.</param>
    public TitleBar(string key = "", string icon = "", string? note = null, bool isClosable = true)
        : base(24, new Padding(44, 0, 36, FilmEdge))
    {
        this.isClosable = isClosable;
        Name = "TitleBar";
        var words = new Column(0) { Text.Title(key, Palette.White) };
        if (note is not null)
            words.Add(Text.Small(note, Palette.OnPlum).As(out noteLabel));
        if (icon != "")
            Add(new Icon(icon, 104));
        Add(words.Grow());
        if (isClosable)
            base.Add(new CloseButton());
        this.High(SheetLook.HeaderHeight);
    }

    /// <summary>Hands out the smaller line, for the menu to write.</summary>
    public TitleBar Noting(out Label note)
    {
        note = noteLabel ?? throw new InvalidOperationException("This title bar has no note.");
        return this;
    }

    /// <summary>What is added stands between the title and the cross.</summary>
    public override void Add(SceneObject child)
    {
        base.Add(child);
        if (isClosable && Find("CloseButton") is { } cross && cross.Parent == this)
            cross.MoveToLast();
    }
}
