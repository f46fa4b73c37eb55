namespace Orvanta.Game.Utils;

/// <summary>Lets a button copy the text of a label.</summary>
/// <param name="richTextLabel">Is copied when there is no <paramref name="textLabel"/>.</param>
public sealed class CopyToClipboard(Label? textLabel, Label? richTextLabel = null) : Component
{
    public void Copy()
    {
        if ((textLabel ?? richTextLabel) is { } label)
            Engine.Application.CopyText?.Invoke(label.Text);
    }
}
