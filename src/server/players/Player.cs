namespace Orvanta.Kinetra.Server;

/// <summary>The part of an account that the game shows and merges into its own copy; the names are the protocol's.</summary>
sealed class Player
{
    public int funnel = -1;
    public string id_user = "";
    public string nick = "";
    public string device = "";
    public Dictionary<string, int> resources = [];
    public Dictionary<string, SocialLink> social_network_data = [];
    public int first_session;

    /// <summary>The game's own time of the save kept here, so that it fetches this copy only when it is the newer one.</summary>
    public int data_save_time;
}

/// <summary>A player's membership in an outside network of players.</summary>
sealed record SocialLink(string id, string social_network, string? real_name, string? email, string? extra);
