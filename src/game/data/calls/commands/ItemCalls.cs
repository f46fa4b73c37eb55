using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

/// <summary>Makes or betters an item. The reply names the account "model".</summary>
public abstract class CallItemsBase(CallServices services, string command) : CallInSession(services, command)
{
    [JsonProperty]
    public string message = "";

    [JsonProperty]
    public UserModel model => player;

    public int Time { set => AddParameter("Time", value.ToString()); }
}

public sealed class CallCraftItem(CallServices services) : CallItemsBase(services, "Item/Craft")
{
    public string DynamicItemId { set => AddParameter("dynamic_id", value); }

    public string StaticItemId { set => AddParameter("item", value); }

    public int Quantity { set => AddParameter("quantity", value); }

    public string TargetInventory { set => AddParameter("craft_inventory", value); }
}

public sealed class CallImproveItem(CallServices services) : CallItemsBase(services, "/ItemService/ImproveItem")
{
    public string DynamicItemId { set => AddParameter("Id", value); }
}

/// <summary>Puts things in their places. Numbers travel as text.</summary>
public abstract class InventoryCall(CallServices services, string command) : CallInSession(services, command)
{
    [JsonProperty]
    public string message = "";

    [JsonProperty]
    public string? inventoryId;

    public string SourceInventoryId { set => AddParameter("dynamicInventoryId", value); }

    public int Time { set => AddParameter("time", value.ToString()); }
}

public sealed class CallMove(CallServices services) : InventoryCall(services, "/InventoryService/Move")
{
    public int SoruceSlotID { set => AddParameter("sourceSlotId", value.ToString()); }

    public string TargetInventoryId { set => AddParameter("targetInventoryId", value); }

    public int TargetSlotID { set => AddParameter("targetSlotId", value.ToString()); }
}

public sealed class CallSwap(CallServices services) : InventoryCall(services, "/InventoryService/Swap")
{
    public int SoruceSlotID { set => AddParameter("sourceSlotId", value.ToString()); }

    public int TargetSlotID { set => AddParameter("targetSlotId", value.ToString()); }
}

public sealed class CallRemove(CallServices services) : InventoryCall(services, "/InventoryService/Remove")
{
    public string ItemId { set => AddParameter("dynamicItemId", value); }

    public int Quantity { set => AddParameter("quantity", value.ToString()); }
}

public sealed class CallCharacterEvolve(CallServices services) : CallInSession(services, "/CharacterService/EvolveCharacter")
{
    [JsonProperty]
    public string message = "";

    [JsonProperty]
    public string? id;

    public int Time { set => AddParameter("time", value.ToString()); }

    public string Id { set => AddParameter("id", value); }
}
