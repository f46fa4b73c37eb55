using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Game;

namespace Orvanta.Core;

/// <summary>Lets the game speak the player's language, once; whatever goes wrong, it goes on in the language that it has.</summary>
public sealed class TaskInitLocale : Task
{
    [Inject]
    KernelSettings KernelSettings { get; set; } = null!;

    [Inject]
    GameOptions Options { get; set; } = null!;

    protected override void DoStart()
    {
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
        return Options.IsDevelopment && forced != KernelSettings.LANGUAGE_CODE.DISABLED
            ? forced.ToString()
            : LanguageUtil.GetLanguageCode(Engine.DeviceLanguage);
    }
}
