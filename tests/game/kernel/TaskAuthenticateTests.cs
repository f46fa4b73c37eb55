/*
 * Checks TaskAuthenticate, which asks a social network to sign the player in at start-up and links
 * the account once the game's own login is done. The test plays the network itself: it keeps the
 * success callback and calls it when a test chooses. The task runs in a graph on the lasting
 * scene, and LogIn sends the event that the linking waits for.
 */
using Autofac;
using orvanta.authentication;
using Orvanta.Core;
using Orvanta.Core.Events;
using Orvanta.Messaging;

namespace Orvanta.Game.Tests.Kernel;

public sealed class TaskAuthenticateTests : IDisposable, IAuthenticationSystem
{
    readonly TestStudio studio;
    readonly TaskAuthenticate task = new();
    readonly TaskGraph graph;
    Action<string>? succeed;
    int asked;

    public TaskAuthenticateTests()
    {
        studio = new TestStudio(services: builder =>
        {
            // ExternallyOwned keeps the container from disposing the test, which would dispose the
            // studio a second time.
            builder.RegisterInstance<IAuthenticationSystem>(this).ExternallyOwned();
            builder.RegisterInstance(new TaskManagerSettings());
        });
        var scene = studio.Get<Scenes>().Lasting;
        // Set before the graph is added, so that the scene has an injector when the task arrives.
        scene.Injector = studio.Get<IInjector>();
        scene.Add(graph = new TaskGraph("Start").Boot(task));
    }

    string IAuthenticationSystem.SocialNetworkName => "Games";

    public void Dispose() => studio.Dispose();

    void IAuthenticationSystem.Authenticate(Action<string>? onSucceed, Action<string>? onError) =>
        (succeed, asked) = (onSucceed, asked + 1);

    /// <summary>
    /// True as soon as the task has asked, since the callback is kept from then on, even before it
    /// is called.
    /// </summary>
    bool IAuthenticationSystem.IsAuthenticated() => succeed is not null;

    string? IAuthenticationSystem.GetUserId() => "g7";

    void IAuthenticationSystem.SignOff() { }

    void LogIn() => studio.Play(() => studio.Get<IMessageBusGlobalSubscriber>().Notify(new LoginOkEvent()));

    [Fact]
    public void A_player_who_signs_in_has_his_account_linked_after_the_login()
    {
        // The check is answered with an error, and the update request follows it.
        studio.Web.Answer = question =>
            new(false, 200, question == "User/CheckLink" ? """{"result":2,"errorCode":1902}""" : """{"result":1}""");
        graph.Manager.StartTasks();
        Assert.False(task.IsCompleted);
        succeed!("g7");
        Assert.True(task.IsCompleted);

        LogIn();
        // The second login sends no requests, so the account is linked once.
        LogIn();
        Assert.Equal(["User/CheckLink", "User/UpdateLink"], studio.Web.Asked);
    }

    [Fact]
    public void Nobody_waits_for_long_and_a_late_answer_changes_nothing()
    {
        graph.Manager.StartTasks();
        // The task gives up waiting between 4.9 and 5.1 seconds and completes, so the start isn't
        // held up.
        studio.Step(4.9f);
        Assert.False(task.IsCompleted);
        studio.Step(.2f);
        Assert.True(task.IsCompleted);
        // The sign-in arrives after the task has given up, so the login that follows links
        // nothing.
        succeed!("g7");
        LogIn();
        Assert.Empty(studio.Web.Asked);

        // A second start completes at once without asking the network again.
        graph.Manager.StartTasks();
        Assert.True(task.IsCompleted);
        Assert.Equal(1, asked);
    }
}
