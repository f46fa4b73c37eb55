/*
 * Works out dates in two ways: ToPlayAgain counts from the moment of leaving, ToWakeUp from the
 * day of the first session. After joins both for the scheduler, and Create looks up the texts.
 * PendingNotification may still move a date out of the night.
 */
using Orvanta.Kinetra.Game;

namespace Orvanta.Core.Notifications;

/// <summary>Dates the reminders of the <see cref="NotificationSettings"/> for a player who is leaving now.</summary>
public sealed class Reminders(NotificationSettings settings, UserModel user, Localization texts, TimeProvider clock, GameOptions options)
{
    public const string Sheet = "NATIVE";

    public IEnumerable<PendingNotification> After(DateTime now) => [.. ToPlayAgain(now), .. ToWakeUp(now)];

    IEnumerable<PendingNotification> ToPlayAgain(DateTime now) =>
        from each in settings.playNotifications
        let date = options.IsDevelopment ? now.AddMinutes(each.daysWithoutPlaying) : now.AddDays(each.daysWithoutPlaying)
        select Create(each.titleKey, each.tickerKey, each.trackingType, date);

    IEnumerable<PendingNotification> ToWakeUp(DateTime now)
    {
        // Without a positive timestamp there is no day to count from.
        if (user.first_session <= 0)
            return [];
        // Cutting to local midnight lets the hour be added directly: registered on 10 May at
        // 21:40, 2 days and hour 18 give 12 May, 18:00.
        var firstDay = TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(user.first_session), clock.LocalTimeZone).Date;
        return
            from each in settings.wakeUpNotifications
            let date = firstDay.AddDays(each.daysFromRegister).AddHours(each.hour)
            where date > now
            select Create(each.titleKey, each.tickerKey, each.trackingType, date);
    }

    /// <summary>
    /// The ticker's text serves as the body, and the ticker itself stays empty.
    /// </summary>
    PendingNotification Create(string titleKey, string tickerKey, string trackingType, DateTime date) =>
        new(texts.Get(titleKey, Sheet), texts.Get(tickerKey, Sheet), "", trackingType, date);
}
