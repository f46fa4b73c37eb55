namespace Orvanta.Core.Notifications;

/// <summary>A notification that waits to be scheduled. It never falls into the night, from 23:00 to 07:59.</summary>
/// <param name="subTitle">The body.</param>
/// <param name="trackingType">What a click on it is reported as.</param>
/// <param name="date">In local time.</param>
/// <param name="dictionaryId">Its key among the stored notifications.</param>
public sealed record PendingNotification(
    string title,
    string subTitle,
    string tickerText,
    string trackingType,
    DateTime date,
    int dictionaryId = PendingNotification.NotStored,
    string imageUrl = "")
{
    public const int NotStored = -1;

    const int FirstHour = 8;
    const int LastHour = 22;

    public DateTime date { get; } = date.Hour switch
    {
        < FirstHour => date.AddHours(FirstHour - date.Hour),
        > LastHour => date.AddHours(24 + FirstHour - date.Hour),
        _ => date,
    };

    public bool isInDictionary => dictionaryId != NotStored;
}
