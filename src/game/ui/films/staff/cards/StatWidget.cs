/*
 * Builds a small chip with an icon and a number for one stat, and opens the explaining popup on a
 * click. Build must run before SetData or IsMarked, because it fills in the image and label fields
 * that they write to. SetData also keeps the stat's name and icon name, which StatsInfoPopup reads
 * back from the widget.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.UI;

/// <summary>One perk or favorite genre on a card; a click explains it.</summary>
public class StatWidget : ComposedWidget
{
    Image background = null!;
    Image icon = null!;
    Label amountLabel = null!;
    ButtonBase button = null!;

    public eStatType Type { get; private set; }

    /// <summary>The stem of the keys that explain it, such as "ACTOR_SOLIST".</summary>
    public string StatName { get; private set; } = "";

    public string IconName { get; private set; } = "";

    /// <summary>Golden, because the film in question needs it.</summary>
    public bool IsMarked
    {
        // There is no separate flag: the chip's colour is itself the state, so painting the
        // background in any other way changes the answer.
        get => background.Color == Palette.Gold;
        set => background.Color = value ? Palette.Gold : Palette.Paper;
    }

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(button, () => InfoPopup.Show(this))];

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    [Inject]
    StatsInfoPopupController InfoPopup { get; set; } = null!;

    public UIObject Build()
    {
        var chip = new Chip(Palette.Paper, 64, margin: 8)
        {
            this,
            (button = new KinetraButtonBase()),
            new Icon(size: 48).As(out icon),
            Text.Small("", Palette.Ink).As(out amountLabel),
        };
        chip.Name = nameof(StatWidget);
        background = chip.Get<Image>()!;
        background.IsPointerTarget = true;
        return chip;
    }

    public virtual void SetData(string statName, int amount, eStatType statType, string iconName)
    {
        (StatName, Type, IconName) = (statName, statType, iconName);
        icon.Sprite = Assets.ProvideResourceByName<Sprite>(iconName);
        // A negative amount leaves the label alone: a new widget stays blank, while one that is
        // filled again keeps its previous number.
        if (amount >= 0)
            amountLabel.Text = amount.ToString();
    }
}
