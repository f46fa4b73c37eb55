/*
 * Follows local notifications from their creation through storage to display and click. Most tests
 * open a studio on first use, pause its engine and move its clock; the class itself acts as the
 * notifier and collects what is shown. ShownAfter advances the time and returns only the new
 * titles, so successive calls add up to one absence. Others look at the generator's output, the
 * stored text or a substituted service.
 */
using System.Globalization;
using Autofac;
using NSubstitute;
using Orvanta.Core.Notifications;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.DevTools;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Game.Tests.Services;

public sealed class NotificationsTests : IDisposable, INotifier
{
    readonly List<(string Title, Action Click)> shown = [];
    OpenedStudio? opened;

    /// <summary>
    /// Opened on first use, so a test that needs special options must assign the field before it
    /// touches this or any property built on it.
    /// </summary>
    OpenedStudio Studio => opened ??= new OpenedStudio();

    /// <summary>
    /// This and the two properties below go through the current game, so after a Reopen() they
    /// reach the new one.
    /// </summary>
    GameEngine Engine => Studio.Game.Engine;

    LocalPushNotificationApi Scheduler => Studio.Game.Get<LocalPushNotificationApi>();

    ILocalNotificationService Service => Studio.Game.Get<ILocalNotificationService>();

    public void Dispose() => opened?.Dispose();

    void INotifier.Show(string title, string body, Action onClicked) => shown.Add((title, onClicked));

    /// <summary>
    /// A time before 08:00 or from 23:00 on moves to the next eight o'clock hour and keeps its
    /// minutes: 07:59 becomes 08:59, and 23:05 becomes 08:05 on the following day.
    /// </summary>
    [Theory]
    [InlineData("05-01 02:10", "05-01 08:10")]
    [InlineData("05-01 07:59", "05-01 08:59")]
    [InlineData("05-01 08:00", "05-01 08:00")]
    [InlineData("05-01 22:59", "05-01 22:59")]
    [InlineData("05-01 23:05", "05-02 08:05")]
    public void Nobody_is_woken_at_night(string due, string shownAt)
    {
        Assert.Equal(At(shownAt), new PendingNotification("", "", "", "", At(due)).date);

        static DateTime At(string time) => DateTime.Parse("2030-" + time, CultureInfo.InvariantCulture);
    }

    [Fact]
    public void A_minimized_studio_reminds_its_owner_in_time_and_hears_of_the_click()
    {
        // Taken from the game, because the first reminder is due exactly when this limit runs out.
        var limit = TimeSpan.FromSeconds(Studio.Game.Get<IAwayService>().CalculateTimeAwayLimit());
        Engine.Application.Notifier = this;
        Engine.SetPaused(true);

        Assert.Empty(ShownAfter(limit - TimeSpan.FromSeconds(2)));
        Assert.Equal(["The studio has closed for the day"], ShownAfter(TimeSpan.FromSeconds(2)));
        // The limit has already passed, so this wait ends 30.9 hours after the pause. The next one
        // reaches 31 hours, when the second reminder is due.
        Assert.Empty(ShownAfter(TimeSpan.FromHours(30.9) - limit));
        Assert.Equal(["Day two, take one"], ShownAfter(TimeSpan.FromHours(.1)));
        Assert.Equal(["Quiet on the set", "The audience wants a sequel"], ShownAfter(TimeSpan.FromDays(7)));

        // The first one shown is the closed studio, whose tracking type must appear in the journal
        // once the game has run a moment.
        shown[0].Click();
        Studio.Game.Play(.1f);
        Assert.Contains("gameplay design NOTIFICATION_CLICK:STUDIO_CLOSED", Studio.ReadJournal());
    }

    [Fact]
    public void They_are_scheduled_once_for_each_absence_and_dropped_at_the_return()
    {
        Studio.Minimize(TimeSpan.FromMinutes(5));
        Assert.Equal(0, Service.ScheduledCount);

        Engine.SetPaused(true);
        // A second pause without a return must not schedule the four again.
        Engine.SetPaused(true);
        Assert.Equal(4, Service.ScheduledCount);
        Assert.Equal("[0,1,2,3]", Engine.Preferences.GetString("PlayNotificationIds"));

        Engine.SetPaused(false);
        Assert.Equal(0, Service.ScheduledCount);
        // The stored ids go together with the notifications, or the next return would try to
        // cancel ids that may belong to others.
        Assert.False(Engine.Preferences.Has("PlayNotificationIds"));
    }

    [Fact]
    public void The_reminders_are_scheduled_in_whichever_frame_of_a_start_or_restart_the_player_leaves()
    {
        // A lower bound, since fewer notifications may be possible while the game is still loading
        // than in an open city.
        const int reminders = 2;
        Studio.Start();
        var errors = Studio.WatchErrors();
        LeaveInEveryFrameUntilOpen();

        Engine.SetPaused(true);
        Studio.Clock.Sleep(TimeSpan.FromMinutes(5));
        Engine.SetPaused(false);
        LeaveInEveryFrameUntilOpen();

        Assert.Empty(errors);

        void LeaveInEveryFrameUntilOpen()
        {
            // Pauses and returns after every 0.05 seconds of play. At least ten frames are tried
            // even if the city is open from the first, and the limit of 1000 turns a city that
            // never opens into a failure instead of an endless loop.
            for (var frame = 0; frame < 10 || !KinetraGame.IsOpen(Engine); frame++)
            {
                Assert.True(frame < 1000, "The city doesn't open.");
                Studio.Game.Play(.05f);
                Engine.SetPaused(true);
                Assert.True(Service.ScheduledCount >= reminders, string.Join("\n", errors));
                Engine.SetPaused(false);
            }
        }
    }

    [Fact]
    public void Without_a_notifier_they_are_dropped_quietly()
    {
        Engine.SetPaused(true);
        // Cleared after the pause, so that only messages about the dropped notifications would
        // count.
        Studio.Game.Log.Clear();

        Assert.Empty(ShownAfter(TimeSpan.FromDays(8)));
        Assert.Equal(0, Service.ScheduledCount);
        Assert.Empty(Studio.Game.Log);
    }

    [Fact]
    public void Developers_wait_minutes_for_what_takes_players_days()
    {
        opened = new OpenedStudio(isDevelopment: true);
        Engine.Application.Notifier = this;
        Engine.SetPaused(true);

        // The same reminder takes players more than 31 hours, as the test of the minimized studio
        // shows.
        Assert.Equal(["Quiet on the set"], ShownAfter(TimeSpan.FromMinutes(2)));
    }

    [Fact]
    public void Stored_notifications_take_the_first_free_id_and_outlast_the_program_until_they_are_due()
    {
        // Ids are handed out from 0, and the one freed by the removal is used again before 3. The
        // quotes in the last title check that it survives being stored as text.
        Assert.Equal([0, 1, 2], [Store("Past", 30), Store("Removed", 600), Store("\"Cut!\"", 900)]);
        Scheduler.RemoveNotification(1);
        Assert.Equal(1, Store("Next", 600));

        Studio.Kill();
        // After a minute "Past", due in 30 seconds, is overdue and dropped on loading. The other
        // two are still waiting and fall due within the next 15 minutes.
        Studio.Reopen(after: TimeSpan.FromMinutes(1));
        Assert.DoesNotContain("Past", Engine.Preferences.GetString("PendingNotifications"));
        Engine.Application.Notifier = this;
        Engine.SetPaused(true);
        Assert.Equal(["Next", "\"Cut!\""], ShownAfter(TimeSpan.FromMinutes(15)));

        shown[0].Click();
        Studio.Game.Play(.1f);
        Assert.Contains("gameplay design NOTIFICATION_CLICK:OWN", Studio.ReadJournal());

        int Store(string title, int seconds) => Scheduler.CreateNotification(title, "", "", "OWN", seconds);
    }

    [Fact]
    public void A_damaged_entry_is_dropped_and_the_others_keep_their_form()
    {
        const string good = """
            "0":"{\"title\":\"a\",\"subTitle\":\"b\",\"tickerText\":\"c\",\"date\":\"05/02/2030 09:00:00\",\"dictionaryId\":\"0\"}"
            """;
        // The date has to be replaced first, because it also begins with a quote and a zero and
        // would be changed by the second replacement, which gives the entry the id 1.
        var badDate = good.Replace("05/02", "no").Replace("\"0", "\"1");
        var preferences = new MemoryPreferences();
        // Around the good entry stand an unreadable date, broken JSON, a number instead of text
        // and an object without fields. Each must be dropped without harm to the rest.
        preferences.SetString("PendingNotifications", $$"""{{{badDate}},{{good}},"2":"[","3":7,"4":"{}"}""");
        var stored = new StoredNotifications(preferences);

        stored.Load();
        stored.Save();

        // Dates are stored with the month first, so 05/02 is the second of May.
        Assert.Equal(new DateTime(2030, 5, 2, 9, 0, 0), stored.Pending[0].date);
        Assert.Equal($"{{{good}}}", preferences.GetString("PendingNotifications"));
    }

    [Fact]
    public void A_service_that_is_not_ready_gets_nothing()
    {
        var service = Substitute.For<ILocalNotificationService>();
        opened = new OpenedStudio(overrides: builder => builder.RegisterInstance(service));

        Engine.SetPaused(true);
        // The substitute reports not being ready by default, so each of the four gets the id -1
        // instead of a real one. On return there is then nothing to cancel.
        Assert.Equal("[-1,-1,-1,-1]", Engine.Preferences.GetString("PlayNotificationIds"));
        Engine.SetPaused(false);

        service.DidNotReceiveWithAnyArgs().Schedule(null!, default);
        service.DidNotReceive().CancelAll();
    }

    /// <summary>
    /// The limit is exclusive: 300 seconds left announce nothing, 300.5 do. Level 0 counts as a new
    /// building, higher ones as an upgrade.
    /// </summary>
    [Theory]
    [InlineData(0, 300, null)]
    [InlineData(0, 300.5f, "BUILDING_FINISH")]
    [InlineData(1, 300.5f, "BUILDING_UPGRADE")]
    public void A_building_is_announced_when_it_takes_more_than_five_minutes(int level, float secondsLeft, string? kind)
    {
        var zone = Studio.Zone("F01_RESEARCH_1");
        zone.model.level = level;
        zone.model.template.buildDuration[level] = 512;
        // The time left is set through the elapsed time: 512 - 300.5 = 211.5 seconds done leave
        // 300.5.
        zone.Build.Load(new() { duration = 512, timeElapsed = 512 - secondsLeft });

        Assert.Equal(kind is null ? ["STUDIO_CLOSED"] : ["STUDIO_CLOSED", kind], Generate().Select(each => each.trackingType));
        Assert.All(Generate().Skip(1), each => Assert.StartsWith(Engine.Texts.Get($"UI_{zone.model.template.id}_NAME"), each.title));
    }

    [Fact]
    public void Research_is_announced_when_it_takes_more_than_five_minutes()
    {
        var research = Studio.Game.Get<IInvestigationSystem>().Investigations.Cast<KinetraInvestigationController>()
            .First(each => each.Model.NextLevelTime > 400);
        research.StartLevelUp();
        // Leaves 301 seconds, just enough to be announced. One second more brings it to 300, and
        // only the closed studio remains.
        Studio.Clock.Skip(TimeSpan.FromSeconds(research.RemainingResearchTime - 301));
        Assert.Equal("INVESTIGATION_FINISH", Generate()[^1].trackingType);

        Studio.Clock.Skip(TimeSpan.FromSeconds(1));
        Assert.Single(Generate());
    }

    [Fact]
    public void A_long_film_is_announced_only_with_somebody_in_the_warehouse()
    {
        opened = new OpenedStudio(overrides: builder => builder.RegisterInstance(new FilmSettings { baseResourceFocusPoints = 50 }));
        var film = Studio.PlanFilm((eFilmResourceType.PHOTO, 1));
        film.SetLength(eFilmLengthType.AAA);
        film.UpdateMaxFocusPoints();
        film.InvestPointsInFilmResource(eFilmResourceType.PHOTO, 40);
        Studio.Films.StartFilmProduction(film);
        var employees = Studio.Game.Get<IEmployeesSystem>();
        // With the warehouse empty the film is left out, though it is already in production.
        employees.Find<WarehouseEmployeeController>(_ => true).ForEach(employees.Fire);
        Assert.Single(Generate());

        employees.Hire(0, eKinetraPeopleType.WAREHOUSE_EMPLOYEE, spendHiringCost: false);
        var announced = Generate()[^1];
        Assert.Equal(("“Dust & Dynamite” is in the can!", "FILM_FINISH"), (announced.title, announced.trackingType));
        // Expects the exact end of recording, which holds only while that falls outside the night
        // hours.
        Assert.Equal(Studio.Clock.GetLocalNow().DateTime.AddSeconds(film.RemainingRecordingTime), announced.date);
    }

    /// <summary>
    /// Here the game isn't paused: the notification falls due during play, is shown and also raises
    /// the event. The canceled one must do neither.
    /// </summary>
    [Fact]
    public void The_plain_provider_shows_and_reports_what_falls_due_in_front()
    {
        var provider = Studio.Game.Get<IPushNotificationProvider>();
        var received = new List<string>();
        provider.NotificationReceivedEvent += received.Add;
        Engine.Application.Notifier = this;
        provider.Initialize();

        var soon = Studio.Clock.GetLocalNow().DateTime.AddSeconds(1);
        provider.ScheduleNotification(new NotificationArgs("Kept", "", soon));
        provider.CancelNotification(provider.ScheduleNotification(new NotificationArgs("Canceled", "", soon)));
        Studio.Game.Play(2);

        Assert.Equal(["Kept"], received);
        Assert.Equal("Kept", Assert.Single(shown).Title);
    }

    /// <summary>
    /// Returns what would be scheduled at this moment, without pausing the game.
    /// </summary>
    PendingNotification[] Generate() => Studio.Game.Get<KinetraNotificationGenerator>().GenerateNotifications();

    string[] ShownAfter(TimeSpan time)
    {
        var before = shown.Count;
        Studio.Clock.Sleep(time);
        // The paused engine shows due notifications only when it is stepped, so moving the clock
        // isn't enough.
        Engine.StepPaused();
        return [.. shown.Skip(before).Select(each => each.Title)];
    }
}
