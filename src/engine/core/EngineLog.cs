namespace Orvanta.Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>One line of the engine's log.</summary>
public readonly record struct LogEntry(LogLevel Level, string Message);

/// <summary>The engine's log. The console and tests subscribe to <see cref="Written"/>.</summary>
public sealed class EngineLog
{
    public event Action<LogEntry>? Written;

    /// <summary>Off, nothing is written.</summary>
    public bool IsEnabled { get; set; } = true;

    public void Info(string message) => Write(LogLevel.Info, message);

    public void Warning(string message) => Write(LogLevel.Warning, message);

    public void Error(string message) => Write(LogLevel.Error, message);

    public void Exception(Exception error) => Write(LogLevel.Error, error.ToString());

    /// <summary>Logs the exception of a task that nobody awaits, which would otherwise be lost.</summary>
    public void Watch(Task task) => _ = LogFailure(task);

    async Task LogFailure(Task task)
    {
        try
        {
            await task;
        }
        catch (Exception error)
        {
            Exception(error);
        }
    }

    void Write(LogLevel level, string message)
    {
        if (IsEnabled)
            Written?.Invoke(new LogEntry(level, message));
    }
}
