/*
 * Lets a script act on the game around the dialog: it frees camera and input, adds money, finishes
 * a research and sets the dark mask. Parse stores the words of the line, and Process acts on them
 * later. Process is an iterator, so none of its effects happen before it is advanced.
 */
using System.Collections;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>{UNLOCK_INPUT}: gives the player the game back.</summary>
public sealed class DialogCommandUnlock(ICameraService camera, IInputService inputService) : DialogCommandBase
{
    public override eLockType BlockType => eLockType.None;

    public override IEnumerator Process()
    {
        camera.Unlock();
        inputService.UnlockInput();
        yield break;
    }
}

/// <summary>{ADD_MONEY amount}.</summary>
public sealed class DialogCommandAddMoney(ICurrencyService currencies) : DialogCommandBase
{
    int amount;

    public override void Parse(string line)
    {
        // Word 1 is the first after the command's name, so {ADD_MONEY 50} gives 50. A word that
        // isn't a whole number is logged and leaves amount at 0, since TryParse writes 0 when it
        // fails.
        if (!int.TryParse(ScriptWords.OfCommand(line).Required(1), out amount))
            Debug.LogError("Money couldn't be parsed. Line= " + line);
    }

    public override IEnumerator Process()
    {
        currencies.AddMoney(amount, "Tutorial", eCurrencyConcept.UNKNOWN);
        yield break;
    }
}

/// <summary>{CUSTOM name}: does what only one tutorial needs.</summary>
public sealed class DialogCommandCustomMethod(IInvestigationsService investigations, EngineLog log) : DialogCommandBase
{
    public const string GhostInvestigationId = "I_UNLOCK_GHOST_LVL_1";

    string method = "";

    public override IEnumerator Process()
    {
        // The script's word is compared with the method's name, case included, so renaming the
        // method also changes what scripts must write.
        if (method == nameof(T6_FinishInvestigation))
            T6_FinishInvestigation();
        else
            log.Error($"#Dialog# There is no custom action named {method}.");
        yield break;
    }

    protected override void Parse(ScriptWords words) => method = words.Required(1);

    /// <summary>The first research doesn't keep the player waiting.</summary>
    void T6_FinishInvestigation()
    {
        // A research that is missing or not being levelled is passed over silently, and the script
        // goes on.
        if (investigations.Find(GhostInvestigationId) is { Model.IsLeveling: true } ghosts)
            investigations.FinishInvestigation(ghosts);
    }
}

/// <summary>{FOCUS name} darkens all of the screen but that object, until {FOCUS HIDE}.</summary>
public sealed class DialogCommandFocus(FocusObject focusMask) : DialogCommandTargetable
{
    public override IEnumerator Process()
    {
        // Checked before the search, because HIDE names no object. The case counts: "hide" would
        // be looked for as a target.
        if (TargetName == "HIDE")
        {
            focusMask.Hide();
            yield break;
        }
        yield return AwaitTarget();
        // Target is still null when the wait ran out of time. AwaitTarget has reported that
        // already, so the script just goes on without a mask.
        if (Target is not null)
            focusMask.Focus(TargetName);
    }

    protected override void Parse(ScriptWords words) => TargetName = words.Required(1);
}
