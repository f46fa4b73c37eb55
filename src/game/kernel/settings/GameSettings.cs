using SkiaSharp;

namespace Orvanta.Core;

/// <summary>What the program says of itself, and the switches that concern all of it.</summary>
public sealed class GameSettings
{
    public string APP_NAME { get; init; } = "Game template";

    public float APP_VERSION { get; init; } = 0.1f;

    public string URL_APPSTORE { get; init; } = "";

    /// <summary>The page that offers the newest version.</summary>
    public string URL_GOOGLE_PLAY { get; init; } = "";

    public string GOOGLE_SENDER_ID { get; init; } = "";

    public bool DISABLE_LOGS { get; init; }

    public bool TUTORIAL_DISABLED { get; init; }

    public bool DISABLE_REBUILD_WAREHOUSES_IN_QUESTS { get; init; }

    /// <summary>Seconds for which fetched clan data stays good.</summary>
    public int CLANS_CACHE_EXPIRATION_TIME { get; init; } = 60;

    public SKColor NOTIFICATION_ICON_BACKGROUND_COLOR { get; init; } = SKColors.Black;
}
