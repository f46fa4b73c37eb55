using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>The card of one length, genre or theme. One that can't be had now is veiled, says why, and ignores taps.</summary>
/// <typeparam name="TValue">What it stands for in the film.</typeparam>
public abstract class PresetSelectableWidget<TValue>(float pictureInTall, float pictureInWide) : ComposedWidget
{
    const string SelectableButtonName = "SelectableButton_";
    const float UnselectedOpacity = .75f;

    ButtonBase selectableButton = null!;
    PictureImage selectableButtonImage = null!;
    TileFace outline = null!;
    Label presetLabel = null!;

    TValue value = default!;
    int index;
    bool isSelected;

    public event Action<TValue>? onSelected;

    /// <summary>Tells the card's place among the others, after <see cref="onSelected"/>.</summary>
    public event Action<int>? onSelection;

    public SceneObject SelectableButton => selectableButton.Object;

    protected abstract bool IsSelectable { get; }

    /// <summary>A card that is only busy for a while is gray without a padlock.</summary>
    protected virtual bool IsLocked => !IsSelectable;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(selectableButton, OnSelection)];

    /// <inheritdoc cref="PictureImage.TopCut"/>
    protected virtual float PictureTopCut => .5f;

    public UIObject Build() => new Tile(SelectableButtonName, gap: 8, padding: 14, align: StackAlign.Stretch)
    {
        this,
        new Picture(topCut: PictureTopCut).High(pictureInTall, pictureInWide).As(out selectableButtonImage),
        Text.Head(alignment: TextAlignment.Center).As(out presetLabel).High(52),
        BuildDetails().Grow(),
    }.As(out selectableButton).As(out outline);

    public void SetIndex(int index) => this.index = index;

    public void Select() => isSelected = true;

    public void Unselect() => isSelected = false;

    public virtual void Refresh()
    {
        outline.State = isSelected ? TileState.Chosen : IsSelectable ? TileState.Normal : TileState.Locked;
        selectableButtonImage.Color = Palette.White.Fade(isSelected ? 1 : UnselectedOpacity);
        selectableButtonImage.Material = IsSelectable ? null : Materials.Grey;
        selectableButtonImage.IsLocked = IsLocked;
        presetLabel.Color = IsSelectable ? Palette.Ink : Palette.SecondInk;
    }

    /// <summary>What the choice brings, or why it can't be had, below its name.</summary>
    protected abstract UIObject BuildDetails();

    /// <summary>Tutorials find the card by the name of its value.</summary>
    protected void Present(TValue value, string name, Sprite? illustration)
    {
        this.value = value;
        SelectableButton.Name = SelectableButtonName + value;
        presetLabel.Text = name;
        selectableButtonImage.Sprite = illustration;
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        (onSelected, onSelection, isSelected) = (null, null, false);
    }

    void OnSelection()
    {
        if (!IsSelectable)
            return;
        onSelected?.Invoke(value);
        onSelection?.Invoke(index);
    }
}
