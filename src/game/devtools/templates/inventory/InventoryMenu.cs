namespace Orvanta.Core;

/// <summary>A sample screen with the player's base inventory and equipment, between which items are dragged.</summary>
public sealed partial class InventoryMenu : TemplateMenu
{
    const string BaseTemplate = "PLAYERBASE";
    const string EquipmentTemplate = "EQUIPMENT";

    InventoryWidget equipmentWidget = null!;
    InventoryWidget inventoryWidget = null!;

    [Inject]
    IWarehouse<Inventory> InventoryWarehouse { get; set; } = null!;

    [Inject]
    IGameDynamicModel GameDynamicModel { get; set; } = null!;

    /// <summary>Fills both panels. It doesn't run <see cref="Menu.Initialize"/>, which only a menu stack needs.</summary>
    public new void Initialize()
    {
        Open(inventoryWidget, BaseTemplate);
        Open(equipmentWidget, EquipmentTemplate);
    }

    protected override void OnDisable()
    {
        inventoryWidget.Disable();
        equipmentWidget.Disable();
    }

    void Open(InventoryWidget panel, string templateId)
    {
        panel.SetInventory(InventoryWarehouse.Find(GameDynamicModel.GetInventoryByTemplateId(templateId)?.id));
        panel.Enable();
    }
}
