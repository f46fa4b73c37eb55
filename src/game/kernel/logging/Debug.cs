using System.Diagnostics;
using System.Numerics;

namespace Orvanta;

/// <summary>
/// The features' own checks and notes. Calls and their arguments are compiled out of a release, which lacks the symbol KINETRA_CHATTER.
/// What must always be logged goes to the <see cref="EngineLog"/> directly.
/// </summary>
public static class Debug
{
    const string Chatter = "KINETRA_CHATTER";

    static readonly EngineLog fallback = new();
    static readonly AsyncLocal<EngineLog?> current = new();

    /// <summary>
    /// Where the lines go: the log of the engine on which the game plays. Async-local, so that games in one process keep their own.
    /// </summary>
    public static EngineLog EngineLog
    {
        get => current.Value ?? fallback;
        set => current.Value = value;
    }

    /// <summary>A line in the world for the window's debug view: from, to and color.</summary>
    public static event Action<Vector3, Vector3, Vector4>? LineDrawn;

    public static void EnableLogs() => EngineLog.IsEnabled = true;

    public static void DisableLogs() => EngineLog.IsEnabled = false;

    [Conditional(Chatter)]
    public static void Log(object? message, object? sender = null) => EngineLog.Info($"{message}");

    [Conditional(Chatter)]
    public static void LogFormat(string message, object? sender = null) => EngineLog.Info(string.Format(message, sender));

    [Conditional(Chatter)]
    public static void LogWarning(object? message, object? sender = null) => EngineLog.Warning($"{message}");

    [Conditional(Chatter)]
    public static void LogWarningFormat(string message, object? sender = null) => EngineLog.Warning(string.Format(message, sender));

    [Conditional(Chatter)]
    public static void LogError(object? message, object? sender = null) => EngineLog.Error($"{message}");

    [Conditional(Chatter)]
    public static void LogErrorFormat(string message, object? sender = null) => EngineLog.Error(string.Format(message, sender));

    [Conditional(Chatter)]
    public static void LogException(Exception exception, object? sender = null) => EngineLog.Exception(exception);

    [Conditional(Chatter)]
    public static void Assert(object? message, object? sender = null) { }

    [Conditional(Chatter)]
    public static void AssertFormat(string message, object? sender = null) { }

    [Conditional(Chatter)]
    public static void Break() { }

    [Conditional(Chatter)]
    public static void DrawRay(Vector3 a, Vector3 b, Vector4 color = default, float distance = 0) { }

    public static void DrawLine(Vector3 a, Vector3 b) => DrawLine(a, b, Vector4.One);

    /// <param name="distance">Changes nothing.</param>
    public static void DrawLine(Vector3 a, Vector3 b, Vector4 color, float distance = 0) => LineDrawn?.Invoke(a, b, color);

    /// <summary>Cuts a text into pieces of at most <paramref name="length"/> characters.</summary>
    public static string[] Chop(string value, int length) => [.. value.Chunk(length).Select(piece => new string(piece))];
}
