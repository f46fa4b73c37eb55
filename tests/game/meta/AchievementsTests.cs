/*
 * Runs the achievement system against a test studio and checks both what it remembers and which
 * events it announces. SignIn supplies a signed-in system for the first two tests, and the third
 * replaces the account with a substitute to control each reply. Event recorders are set up before
 * the action, since they have to be listening when it happens. Play carries out an action together
 * with the work it sets off.
 */
using Autofac;
using NSubstitute;
using orvanta.authentication;
using orvanta.game.Achievements;
using Orvanta.Frameworks.Achievements;

namespace Orvanta.Game.Tests.Meta;

public sealed class AchievementsTests
{
    const string Id = "ACHIEVEMENT_01";

    /// <summary>
    /// The same two steps of 60 lead to different ends: Android adds them and stops at 100, which
    /// unlocks, while iOS takes each as the new total and stays at 60.
    /// </summary>
    [Theory]
    [InlineData(false, 100, 1)]
    [InlineData(true, 60, 0)]
    public void Progress_adds_up_to_an_unlock_on_Android_and_is_absolute_on_iOS(bool iOS, double progress, int unlocks)
    {
        using var studio = new TestStudio(
            services: builder => builder.RegisterModule(new DiAchievementSystemInstallerExampe { TargetsiOS = iOS }));
        var achievements = SignIn(studio);
        var (advanced, unlocked) = (studio.Record<AchievementProgressUpdatedEvent>(), studio.Record<AchievementUnlockedEvent>());

        studio.Play(() => Assert.True(achievements.AddProgress(Id, 60)));
        // After one step both platforms agree, so the difference below comes from the second step
        // alone.
        Assert.Equal((60, false), (achievements.GetProgress(Id), achievements.IsUnlocked(Id)));
        studio.Play(() => achievements.AddProgress(Id, 60));

        var nativeId = studio.Get<IAchievementsContainer>().GetAchivementNativeId(Id);
        // The event carries the amount passed in, 60 both times, and not the total reached.
        Assert.Equal(Enumerable.Repeat(new AchievementProgressUpdatedEvent(Id, nativeId, 60), 2), advanced);
        Assert.Equal(Enumerable.Repeat(new AchievementUnlockedEvent(Id, nativeId), unlocks), unlocked);
        Assert.Equal((progress, unlocks > 0), (achievements.GetProgress(Id), achievements.IsUnlocked(Id)));
    }

    [Fact]
    public void Nothing_is_reported_or_known_without_a_sign_in_or_a_native_id()
    {
        using var studio = new TestStudio();
        var achievements = SignIn(studio);
        // Null, empty and unknown ids are refused by both operations; the second is tried because
        // the first returns false.
        Assert.All([null, "", "OTHER"], id => Assert.False(achievements.Unlock(id) || achievements.AddProgress(id, 1)));
        studio.Play(() => achievements.Unlock(Id));
        // Proves that the unlock was known before signing out, so the answers below are due to the
        // missing sign-in.
        Assert.True(achievements.IsUnlocked(Id));

        studio.Get<IGamesAccount>().SignOut();

        Assert.Equal((false, false, 0), (achievements.Unlock(Id), achievements.IsUnlocked(Id), achievements.GetProgress(Id)));
    }

    [Fact]
    public void A_failed_report_is_not_announced_and_a_failed_load_keeps_what_is_known()
    {
        var nativeId = new AndroidAchievementsContainer().GetAchivementNativeId(Id);
        // The first load brings a progress of 30 and the second fails with null. A third would
        // throw, because the queue is empty.
        var loads = new Queue<GamesAchievement[]?>([[new(nativeId, 30)], null]);
        var account = Substitute.For<IGamesAccount>();
        account.IsAuthenticated.Returns(true);
        // Answers during the call itself, so the test needs no Play.
        account.LoadAchievements(Arg.Do<Action<GamesAchievement[]?>>(onLoaded => onLoaded(loads.Dequeue())));
        // The full report fails while the increment below succeeds, which separates the two
        // outcomes.
        account.ReportProgress(nativeId, 100, Arg.Invoke(false));
        account.IncrementAchievement(nativeId, 5, Arg.Invoke(true));
        using var studio = new TestStudio(services: builder => builder.RegisterInstance(account));
        var (achievements, unlocked) = (studio.Get<IAchievementSystem>(), studio.Record<AchievementUnlockedEvent>());

        // True although the report fails: the result says that the request was made, not that it
        // succeeded.
        Assert.True(achievements.Unlock(Id));
        Assert.True(achievements.AddProgress(Id, 5));

        // No unlock was announced, both loads were used, and the failed second one left the 30 in
        // place.
        Assert.Equal((0, 0, 30), (unlocked.Count, loads.Count, achievements.GetProgress(Id)));
    }

    static IAchievementSystem SignIn(TestStudio studio)
    {
        studio.Get<IGamesAccount>().SignIn((_, _) => { });
        return studio.Get<IAchievementSystem>();
    }
}
