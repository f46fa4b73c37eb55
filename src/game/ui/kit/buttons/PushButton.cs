using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>The studio's thick button with anything on it. Tutorials and tests find it by its name.</summary>
public class PushButton : UIObject
{
    protected const float SignMargin = 0;

    const float TextMargin = 28;

    /// <param name="margin">Between the content and the sides.</param>
    public PushButton(
        string name, ButtonKind kind, UIObject content, Component behaviour, float margin = TextMargin, bool isRound = false)
        : base(name)
    {
        Add(new ButtonFace(kind, content, margin, isRound));
        Add(behaviour);
        Add(content);
    }

    protected static Row Sign(Icon icon) => new(0, justify: StackAlign.Center) { icon };
}
