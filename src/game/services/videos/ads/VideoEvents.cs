using Orvanta.Messaging;

namespace Orvanta.Core.VideoAds;

/// <summary>Posted twice for each video: with "Rewarded Video" when its screen opens, with "Video" when it begins to play.</summary>
public readonly record struct StartedVideo(string type) : IMessageBusEvent;

public readonly record struct ClosedVideo(string type) : IMessageBusEvent;

public readonly record struct OpenedVideo : IMessageBusEvent;

public readonly record struct RewardedVideo : IMessageBusEvent;

public readonly record struct EndedVideo : IMessageBusEvent;

public readonly record struct FailedVideo : IMessageBusEvent;
