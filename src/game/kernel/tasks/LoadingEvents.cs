using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>A task graph has started; times are in seconds since the program's start.</summary>
public readonly record struct LoadingStartEvent(float startTime) : IMessageBusEvent;

/// <summary>All boot tasks of a task graph are done.</summary>
public readonly record struct LoadingEndEvent(float endTime, float delta, string scene) : IMessageBusEvent;
