/*
 * Shows one gain as an icon, a ready-made value text and a caption found by the gain's type; Build
 * must run before SetData.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>One thing that improvements give: its picture, and how much of it.</summary>
public sealed class UpgradeInfoElement : Component
{
    Image icon = null!;
    Label valueLabel = null!;
    Label nameLabel = null!;

    [Inject]
    IAssetProvider assetProvider { get; set; } = null!;

    public UIObject Build() => new Row(8)
    {
        this,
        new Icon(size: 48).As(out icon),
        new Column(0) { Text.Strong().As(out valueLabel), Text.Small().As(out nameLabel) },
    };

    public void SetData(eUpgradeInfoDataType type, string iconName, string value, float amount)
    {
        icon.Sprite = assetProvider.ProvideResourceByName<Sprite>(iconName);
        valueLabel.Text = value;
        // The enum member's name completes the key: TICKET_PRICE looks up "UI_INFO_TICKET_PRICE",
        // so renaming a member also changes its text key.
        nameLabel.Text = Engine.Texts.Get("UI_INFO_" + type);
    }
}
