/*
 * Maps five kinds of event onto the calls of the gameplay-analytics service and lets the others
 * pass without sending anything. Initialize starts the service and reduces its currency names to
 * letters; SendEvent reduces the currency of each resource event in the same way, so the two keep
 * matching. Errors take a detour through SendError, which limits their length and severity.
 */
using Orvanta.Kinetra.Game;

namespace Orvanta.Core.Analytics;

/// <summary>Turns events into those of the gameplay-analytics service. It refuses none.</summary>
public sealed class GameplayAnalyticsProvider(IGameplayAnalyticsService service, AnalyticsSettings settings, GameOptions options)
    : IAnalyticsProvider
{
    const int LongestMessage = 8192;

    public void Initialize()
    {
        service.Start();
        // The list is rewritten in place, so it has to be writable. Names must stay distinct
        // without their other characters: "gem1" and "gem2" both become "gem".
        var currencies = service.ResourceCurrencies;
        for (var i = 0; i < currencies.Count; i++)
            currencies[i] = LettersOf(currencies[i]);
    }

    public bool SendEvent(IEvent analyticsEvent)
    {
        if (!settings.areAnalyticsEnabled(options.IsDevelopment))
            return true;

        switch (analyticsEvent)
        {
            // Categories come first and the name last, so ["Social", "Login"] with "Success" gives
            // "Social:Login:Success". Without categories the name stands alone. The event's
            // parameters are not passed on.
            case DesignEvent design:
                service.AddDesignEvent(string.Join(':', [.. design.Categories ?? [], design.Name]), design.Value);
                break;
            case BusinessEvent sale:
                service.AddBusinessEvent(sale.Currency, (int)MathF.Floor(sale.Price * 100), sale.ItemType, sale.PlainItemId, sale.Screen);
                break;
            case ResourceEvent moved:
                var flow = moved.OperationType == ResourceEvent.EType.Addition ? eResourceFlow.Source : eResourceFlow.Sink;
                service.AddResourceEvent(flow, LettersOf(moved.ResourceType), moved.ResourceAmount, moved.ItemType, moved.ItemId);
                break;
            case ErrorEvent error:
                SendError(error);
                break;
            case VideoAdEvent video:
                service.AddDesignEvent(string.Join(':', video.NameParts(anyZone: "Statistics")));
                break;
        }
        return true;
    }

    /// <summary>The service takes only ASCII letters in the name of a currency.</summary>
    static string LettersOf(string name) => string.Concat(name.Where(char.IsAsciiLetter));

    void SendError(ErrorEvent error)
    {
        // The cut text is written back into the event, so whoever reads the same event later gets
        // the short one too. A text of 8192 characters passes whole.
        if (error.Message.Length > LongestMessage)
            error.Message = error.Message[..(LongestMessage - 1)];
        // A severity outside the enum is reported as Error.
        service.AddErrorEvent(Enum.IsDefined(error.Severity) ? error.Severity : ErrorEvent.ESeverity.Error, error.Message);
    }
}
