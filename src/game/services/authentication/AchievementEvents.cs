using Orvanta.Messaging;

namespace Orvanta.Frameworks.Achievements;

/// <summary>The games account has confirmed a change of an achievement.</summary>
/// <param name="Id">The game's id of the achievement.</param>
/// <param name="NativeId">The games account's id of it.</param>
public abstract record AchievementEvent(string Id, string NativeId) : IMessageBusEvent;

public sealed record AchievementUnlockedEvent(string Id, string NativeId) : AchievementEvent(Id, NativeId);

public sealed record AchievementProgressUpdatedEvent(string Id, string NativeId, int ProgressDelta) : AchievementEvent(Id, NativeId);
