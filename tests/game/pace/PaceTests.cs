using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Quests;

namespace Orvanta.Game.Tests.Pace;

/// <summary>Plays the first twelve hours of a new studio by clicks, and holds them against the pace that the game data aims at.</summary>
/// <remarks>The table and all that was done, minute by minute, are written to artifacts/pace.txt.</remarks>
public sealed class PaceTests
{
    /// <summary>A figure may be so many times larger or smaller than its aim: any change to the game changes the player's luck.</summary>
    const double Leeway = 2;

    static readonly TimeSpan evening = TimeSpan.FromHours(12);

    static readonly (int Minute, int Films, int IncomePerMinute, int Reputation)[] aims =
    [
        (15, 9, 9_000, 45),
        (30, 19, 37_000, 180),
        (60, 36, 53_000, 530),
        (120, 59, 89_000, 1_400),
        (240, 108, 240_000, 3_900),
        (360, 142, 490_000, 6_700),
        (480, 164, 860_000, 9_100),
        (600, 182, 1_200_000, 12_000),
        (720, 198, 1_700_000, 15_000),
    ];

    static readonly (eFilmLengthType Length, int Minute)[] arrivals =
        [(eFilmLengthType.SHORT, 9), (eFilmLengthType.REGULAR, 50), (eFilmLengthType.LONG, 180), (eFilmLengthType.AAA, 390)];

    [Fact]
    public void Twelve_hours_without_gems_or_videos_keep_the_pace_and_always_have_a_next_goal()
    {
        using var studio = new OpenedStudio();
        var complaints = new List<string>();
        studio.Game.Engine.Log.Written += entry =>
        {
            if (entry.Level != LogLevel.Info)
                complaints.Add(entry.Message);
        };
        var player = new EagerPlayer(studio);
        var diary = player.Diary;
        var quests = studio.Game.Get<IKinetraQuestSystem>().GetQuestGroup(KinetraQuestSystem.ACTIVE_QUEST_GROUP)!.TotalQuests;

        player.PlayUntil(evening);
        while (diary.Claims.Count < quests && diary.Premieres[^1].Time < 1.5 * evening)
            player.PlayUntil(diary.Premieres[^1].Time + TimeSpan.FromMinutes(1));

        var table = aims.Select((aim, row) => diary.Between(row == 0 ? 0 : aims[row - 1].Minute, aim.Minute)).ToList();
        var variety = aims.Select((aim, row) => diary.VarietyBetween(row == 0 ? 0 : aims[row - 1].Minute, aim.Minute))
            .Append(diary.VarietyBetween(0, aims[^1].Minute)).ToList();
        var firsts = arrivals.Select(aim => $"first {aim.Length} at {diary.MinuteOfFirst(aim.Length):0} min");
        var folder = Directory.CreateDirectory(Path.Combine(Repository.Root, "artifacts")).FullName;
        File.WriteAllLines(
            Path.Combine(folder, PlayedGame.Luck == "1" ? "pace.txt" : $"pace-{PlayedGame.Luck}.txt"),
            [.. table.Select(row => $"{row}"), .. firsts, "", .. variety.Select(row => $"{row}"), "", .. diary.Timeline]);

        Assert.Empty(complaints);
        Assert.Empty(studio.Game.Errors);
        Assert.Empty(studio.Server.Log);
        Assert.DoesNotContain(studio.Server.Received, command => command.Contains("UsePremium") || command.Contains("Video"));
        AssertPace(diary, table);
        AssertGoals(diary, quests);
        AssertRewards(diary, studio.Game.Get<KinetraGameStaticModel>());
        AssertVariety(variety[^1]);
    }

    /// <summary>Somebody who tries everything as soon as it is there runs ahead of the quests, but not of most.</summary>
    [Fact]
    public void A_curious_player_too_has_most_goals_still_ahead()
    {
        using var studio = new OpenedStudio();
        var player = new EagerPlayer(studio, isCurious: true);

        player.PlayUntil(TimeSpan.FromHours(1));

        var hour = player.Diary.VarietyBetween(0, 60);
        Assert.InRange(hour.Quests, 30, 50);
        Assert.InRange(hour.Late, 0, hour.Quests / 3);
    }

    static void AssertPace(Diary diary, List<Stretch> table)
    {
        Assert.All(aims.Zip(table), row =>
        {
            var (aim, played) = row;
            Assert.InRange(played.Films, .75 * aim.Films, 1.25 * aim.Films);
            AssertNear(aim.IncomePerMinute, played.IncomePerMinute);
            AssertNear(aim.Reputation, played.Reputation);
        });
        Assert.All(arrivals, aim => AssertNear(aim.Minute, diary.MinuteOfFirst(aim.Length)));
        Assert.InRange(table[0].Score, 4, 7);
        Assert.InRange(diary.Premieres.Average(film => film.Score), 7, 9);
        Assert.InRange(table[^1].Researches, 80, 101);
        // As long as one department alone needs for all of a short film.
        Assert.InRange(diary.LongestWait(until: TimeSpan.FromMinutes(30)).TotalSeconds, 0, 75);
        Assert.InRange(diary.LongestWait(until: evening).TotalMinutes, 0, 5);
    }

    /// <summary>No quest holds the player up for hours; the last few are still open after the evening, and can be reached too.</summary>
    static void AssertGoals(Diary diary, int quests)
    {
        var moments = diary.Claims.ConvertAll(claim => claim.Time);
        Assert.Equal(quests, moments.Count);
        Assert.InRange(moments.Count(moment => moment > evening), 0, 6);
        Assert.All(moments.Zip(moments.Skip(1)), pair => Assert.InRange((pair.Second - pair.First).TotalHours, 0, 3));
    }

    /// <summary>At no hour is the money for a goal small change beside what the last film has taken.</summary>
    static void AssertRewards(Diary diary, KinetraGameStaticModel design) => Assert.All(diary.Claims, claim =>
    {
        var quest = design.GetQuest(claim.Quest)!;
        if (quest.reward_resource[0] == "gold" && diary.Premieres.FindLast(film => film.Time < claim.Time) is { } last)
            Assert.InRange(quest.reward_amount[0], last.Takings / 10, int.MaxValue);
    });

    /// <summary>Goals lead to ever other films, and these want ever other people.</summary>
    static void AssertVariety(Variety evening)
    {
        Assert.InRange(evening.Late, 0, evening.Quests / 5);
        Assert.InRange(evening.Run, 1, 10);
        Assert.InRange(evening.LossWithUsualCast, .1, .6);
        Assert.InRange(evening.LossWithWorstCast, .5, 1.5);
    }

    static void AssertNear(double aim, double played) => Assert.InRange(played, aim / Leeway, aim * Leeway);
}
