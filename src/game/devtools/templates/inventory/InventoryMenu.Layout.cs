/*
 * Builds the inventory screen: the base panel on one half, and equipment, bin and item information
 * on the other. The local Panel function creates each InventoryWidget with its slot grid and
 * templates, and hands it out into the menu's fields, which Initialize and OnDisable use. Build
 * therefore has to come before either.
 */
using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

partial class InventoryMenu
{
    const float SlotWidth = 220, SlotHeight = 220, BinHeight = 120;

    /// <summary>Kept free, so that nothing moves under the pointer when a press closes the information.</summary>
    const float InfoHeight = 240;

    public UIObject Build()
    {
        // Both panels share these two objects, so one information card serves them and a dragged
        // item has the same carrying layer whichever panel it came from.
        var (info, carried) = (new ItemInfoWidget(), new UIObject("Carried", Anchors.Fill));
        var sheet = new WideSheet(new TitleBar(icon: "warehouse", isClosable: false).Saying("Inventory"))
        {
            new Halves(
                Panel("Base", "Drag an item to move it, click it to read about it", out inventoryWidget),
                new Column
                {
                    Panel("Equipment", "Weapon, head, chest and feet", out equipmentWidget),
                    Bin(),
                    new Column { info.Build().Hidden() }.High(InfoHeight),
                },
                firstShare: .5f),
        };
        return BuildRoot(sheet, carried);

        Column Panel(string title, string note, out InventoryWidget widget)
        {
            var slots = new TileGrid(SlotWidth, SlotHeight) { Name = title + "Slots" };
            widget = new InventoryWidget
            {
                draggingItemTransform = carried,
                slotsContainer = slots,
                slotTemplate = new Template("Slot", () => new InventorySlotWidget().Build()),
                itemTemplate = new Template("Item", () => new InventoryItemWidget().Build()),
                itemInfoWidget = info,
            };
            return new Column { widget, Text.Head().Saying(title), Text.Small().Saying(note), slots };
        }
    }

    /// <summary>
    /// The marker component sits on the row itself, and a drop is resolved through parents, so the
    /// icon and the text count as the bin too.
    /// </summary>
    static Row Bin() => new Row(justify: StackAlign.Center)
    {
        new Painted(CardLook.PaintHint),
        new RemoveItemSlotWidget(),
        Icon.Glyph("trash", Palette.HintInk, 64),
        Text.Strong(color: Palette.HintInk).Saying("Drop a stack here to throw it away"),
    }.High(BinHeight);
}
