using System.Globalization;
using Newtonsoft.Json;

namespace Orvanta.Core.Notifications;

/// <summary>The scheduler's form in the preferences. Each stored notification is JSON text inside a JSON string.</summary>
public sealed class StoredNotifications(IPreferences preferences)
{
    const string PendingKey = "PendingNotifications";
    const string IdsKey = "PlayNotificationIds";

    static readonly JsonSerializerSettings Terse = new() { NullValueHandling = NullValueHandling.Ignore };

    sealed record Entry(
        string? title, string? subTitle, string? tickerText, string? date, string? dictionaryId, string? imageUrl, string? trackingType);

    public Dictionary<int, PendingNotification> Pending { get; } = [];

    /// <summary>The service's ids of what was scheduled at the last pause.</summary>
    public List<int> ScheduledIds { get; private set; } = [];

    /// <summary>An entry that can't be read is skipped.</summary>
    public void Load()
    {
        Pending.Clear();
        foreach (var member in Parse<Dictionary<string, object?>>(preferences.GetString(PendingKey)) ?? [])
            if (ToNotification(Parse<Entry>(member.Value as string ?? "")) is { } notification)
                Pending[notification.dictionaryId] = notification;
        ScheduledIds = Parse<List<int>>(preferences.GetString(IdsKey)) ?? [];
    }

    public void Save()
    {
        var entries = Pending.ToDictionary(each => each.Key, each => JsonConvert.SerializeObject(ToEntry(each.Value), Terse));
        preferences.SetString(PendingKey, entries.Count == 0 ? "{}" : JsonConvert.SerializeObject(entries));
        if (ScheduledIds.Count == 0)
            preferences.Delete(IdsKey);
        else
            preferences.SetString(IdsKey, JsonConvert.SerializeObject(ScheduledIds));
        preferences.Save();
    }

    /// <summary>Dates are in the invariant culture, so that they survive a change of the computer's language.</summary>
    static Entry ToEntry(PendingNotification pending) => new(
        pending.title,
        pending.subTitle,
        pending.tickerText,
        pending.date.ToString(CultureInfo.InvariantCulture),
        pending.dictionaryId.ToString(CultureInfo.InvariantCulture),
        pending.imageUrl == "" ? null : pending.imageUrl,
        pending.trackingType == "" ? null : pending.trackingType);

    static PendingNotification? ToNotification(Entry? entry)
    {
        if (entry is not { title: { } title, subTitle: { } subTitle, tickerText: { } tickerText, date: not null, dictionaryId: not null })
            return null;
        if (DateTime.TryParse(entry.date, CultureInfo.InvariantCulture, out var date) && int.TryParse(entry.dictionaryId, out var id))
            return new PendingNotification(title, subTitle, tickerText, entry.trackingType ?? "", date, id, entry.imageUrl ?? "");
        Debug.LogWarning(
            $"Notification can't be created because date = {entry.date} or dictionary id = {entry.dictionaryId} can't be parsed");
        return null;
    }

    /// <summary>The usual start finds nothing stored, and doesn't wait for a serializer then.</summary>
    static T? Parse<T>(string json) where T : class
    {
        try
        {
            return json is "" or "{}" ? null : JsonConvert.DeserializeObject<T>(json);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
