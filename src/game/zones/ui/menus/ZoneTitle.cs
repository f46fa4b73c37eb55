namespace Orvanta.Kinetra.UI;

static class ZoneTitle
{
    /// <summary>Lets a title bar bear the name of the building that its menu speaks of.</summary>
    public static TitleBar Titled(this TitleBar bar, out TitleMenuWidget title)
    {
        bar.As(out Label label);
        bar.Add(title = new TitleMenuWidget { titleLabel = label });
        return bar;
    }

    /// <summary>Puts the building's own sign before the title.</summary>
    public static TitleBar Signed(this TitleBar bar, UIObject sign)
    {
        bar.Add(sign);
        sign.MoveToFirst();
        return bar;
    }
}
