/*
 * Picks a language code and loads its texts, logging a failure instead of passing it on, so that
 * the start-up steps behind this one still run.
 */
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Game;

namespace Orvanta.Core;

/// <summary>Sets the language, once. On any failure the game keeps its current language.</summary>
public sealed class TaskInitLocale : Task
{
    [Inject]
    KernelSettings KernelSettings { get; set; } = null!;

    [Inject]
    GameOptions Options { get; set; } = null!;

    protected override void DoStart()
    {
        // Set before the attempt, so a failed one isn't repeated either: Task completes later
        // starts without calling DoStart.
        dontRunAgain = true;
        try
        {
            if (!Engine.Texts.SetLanguage(ChooseLanguage()))
                Engine.Log.Error("Local localization loading failed");
        }
        catch (Exception error)
        {
            Engine.Log.Error("Local localization loading exception: " + error.Message);
        }
        Complete();
    }

    string ChooseLanguage()
    {
        var forced = KernelSettings.forcedLanguage;
        // A forced language counts only in development; otherwise, or when it is DISABLED, the
        // device's language decides.
        return Options.IsDevelopment && forced != KernelSettings.LANGUAGE_CODE.DISABLED
            ? forced.ToString()
            : LanguageUtil.GetLanguageCode(Engine.DeviceLanguage);
    }
}
