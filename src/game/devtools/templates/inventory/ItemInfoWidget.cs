using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>Tells about one item, until the next press anywhere.</summary>
public sealed class ItemInfoWidget : Component, IUpdated
{
    Label nameLabel = null!;
    Label typeLabel = null!;
    Label categoriesLabel = null!;
    Label descriptionLabel = null!;
    int openingFrame;

    public Item? item { get; private set; }

    public UIObject Build() => new Card(gap: 4)
    {
        this,
        Text.Head().As(out nameLabel),
        Text.Strong().As(out typeLabel),
        Text.Small().As(out categoriesLabel),
        Text.Small().As(out descriptionLabel),
    };

    public void SetItem(Item shown) => item = shown;

    public void Enable()
    {
        if (item is null)
            return;
        (Object.IsActive, openingFrame) = (true, Engine.Time.Frame);
        nameLabel.Text = item.Id;
        typeLabel.Text = item.Type.Name;
        categoriesLabel.Text = string.Join(", ", item.Categories.Select(category => category.Name));
        descriptionLabel.Text = item.DescriptionKey;
    }

    public void Disable() => Object.IsActive = false;

    /// <summary>A quick click presses and releases in one frame; that press mustn't close what it has opened.</summary>
    void IUpdated.Update(float delta)
    {
        if (Engine.Input.HasPressed && Engine.Time.Frame != openingFrame)
            Disable();
    }
}
