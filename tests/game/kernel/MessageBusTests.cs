/*
 * Checks how MessageBus delivers events by their type, and how MessageBusController joins a
 * scene's bus to the program-wide one. Handlers write what they hear into one list, so its order
 * shows the order of delivery. xUnit makes a new instance for each test, so the bus and the list
 * start empty.
 */
using Orvanta.Messaging;

namespace Orvanta.Game.Tests.Kernel;

public class MessageBusTests
{
    record struct Released(string Film) : IMessageBusEvent;

    record struct Hired : IMessageBusEvent;

    readonly MessageBus bus = new();
    readonly List<string> heard = [];

    void Note(Released released) => heard.Add(released.Film);

    [Fact]
    public void A_handler_subscribed_twice_hears_twice_and_one_unsubscription_leaves_one()
    {
        bus.Subscribe<Released>(Note);
        bus.Subscribe<Released>(Note);
        // Each mention of Note makes a new delegate, so removal relies on delegates being equal by
        // target and method. One call takes away one of the two subscriptions.
        bus.UnSubscribe<Released>(Note);

        bus.Notify(new Released("Dawn"));
        Assert.Equal(["Dawn"], heard);

        bus.UnSubscribe<Released>(Note);
        Assert.False(bus.Contains<Released>());
        Assert.Equal(0, bus.Count());
    }

    [Fact]
    public void A_handler_that_throws_is_dropped_and_the_others_still_hear()
    {
        var failures = 0;
        // The exception must not leave Notify, or the test would end at the first event. The count
        // stays at 1 because the second event no longer reaches this handler.
        bus.Subscribe<Released>(_ => { failures++; throw new InvalidOperationException(); });
        bus.Subscribe<Released>(Note);

        bus.Notify(new Released("Dawn"));
        bus.Notify(new Released("Dusk"));

        Assert.Equal(1, failures);
        Assert.Equal(["Dawn", "Dusk"], heard);
    }

    [Fact]
    public void Changes_made_while_an_event_is_delivered_count_from_the_next_one()
    {
        var isFirst = true;
        bus.Subscribe<Released>(_ =>
        {
            // Without this guard the second event would subscribe Later again.
            if (!isFirst)
                return;
            isFirst = false;
            bus.UnSubscribe<Released>(Note);
            bus.Subscribe<Released>(Later);
        });
        bus.Subscribe<Released>(Note);

        bus.Notify(new Released("Dawn"));
        // Note still hears the event during which it was removed, and Later, added meanwhile,
        // doesn't.
        Assert.Equal(["Dawn"], heard);
        bus.Notify(new Released("Dusk"));
        Assert.Equal(["Dawn", "later Dusk"], heard);

        void Later(Released released) => heard.Add("later " + released.Film);
    }

    [Fact]
    public void An_event_posted_by_a_handler_is_delivered_before_the_next_handler_runs()
    {
        // The inner Notify finishes before it returns, so "hired" comes ahead of the handler that
        // was subscribed last.
        bus.Subscribe<Released>(_ => bus.Notify(new Hired()));
        bus.Subscribe<Hired>(_ => heard.Add("hired"));
        bus.Subscribe<Released>(Note);

        bus.Notify(new Released("Dawn"));

        Assert.Equal(["hired", "Dawn"], heard);
    }

    [Fact]
    public void The_controller_tells_the_whole_program_first_and_the_scene_second()
    {
        using var controller = new MessageBusController(bus);
        // The scene's handler is subscribed first, so hearing the program first is the
        // controller's doing. An event sent straight to the bus reaches the scene alone.
        bus.Subscribe<Released>(released => heard.Add("scene " + released.Film));
        controller.SubscribeToGlobalBus<Released>(released => heard.Add("program " + released.Film));

        controller.Notify(new Released("Dawn"));
        bus.Notify(new Released("Dusk"));

        Assert.Equal(["program Dawn", "scene Dawn", "scene Dusk"], heard);
    }
}
