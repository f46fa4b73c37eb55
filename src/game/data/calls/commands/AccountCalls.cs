using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

public sealed class CallUpdateNick(CallServices services) : CallInSession(services, "User/UpdateNick")
{
    public string nick { set => AddParameter("nick", value); }
}

public sealed class CallChangeAvatar(CallServices services) : CallInSession(services, "User/ChangeAvatar")
{
    public string Avatar { set => AddParameter("avatar", value); }
}

/// <summary>Fills a store up, or part of it, for premium currency.</summary>
public sealed class CallUserFillWarehouse(CallServices services) : CallSessionBinded(services, "User/FillWarehouse")
{
    public string resource { set => AddParameter("resource", value); }

    public float percentage { set => AddParameter("percentage", value); }
}

/// <summary>Changes premium currency into another resource.</summary>
public sealed class CallUserConvertResource(CallServices services) : CallSessionBinded(services, "User/ConvertResource")
{
    public string resource { set => AddParameter("resource", value); }

    public int amount { set => AddParameter("amount", value); }
}

/// <summary>Asks which account a social network's id belongs to; that account is not the player's own until they take it.</summary>
public sealed class CallCheckLink(CallServices services) : CallInSession(services, "User/CheckLink")
{
    [JsonProperty]
    public override UserModel player { get; } = new();

    [JsonProperty]
    public int playerLevel;

    public string id { set => AddParameter("id", value); }
}

/// <summary>Links the account to a social network.</summary>
public sealed class CallUpdateLink(CallServices services) : CallInSession(services, "User/UpdateLink")
{
    /// <summary>The player's id there.</summary>
    public string id { set => AddParameter("id", value); }

    public string idUser { set => AddParameter("idUser", value); }

    public string socialNetwork { set => AddParameter("socialNetwork", value); }

    public string realName { set => AddParameter("realName", value); }

    public string email { set => AddParameter("email", value); }

    public string extra { set => AddParameter("extra", value); }

    /// <summary>Takes the link away from another account.</summary>
    public bool forceOverride { set => AddParameter("forceOverride", value); }
}

/// <summary>Tells where push messages reach the player.</summary>
public sealed class CallUserUpdateToken : CallInSession
{
    [JsonProperty]
    public string? session;

    public CallUserUpdateToken(CallServices services) : base(services, "User/UpdateToken")
    {
        AddParameter("id_user", services.Player.id_user);
        AddParameter("platform", "ANDROID");
    }

    public string token { set => AddParameter("token", value); }

    public string language { set => AddParameter("language", value); }
}
