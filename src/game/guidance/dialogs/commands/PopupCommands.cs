/*
 * Works the dialog popup from a script: its extra image, its message box and its coming and going.
 * Each Process hands one request to the dialog service. Image and box commands then give up a
 * single frame, while the visibility command holds the script until the service calls back.
 */
using System.Collections;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>{IMAGE sprite} or {IMAGE HIDE}.</summary>
public sealed class DialogCommandImage(IDialogService dialogService) : DialogCommandBase
{
    bool hide;
    string imageName = "";

    public override IEnumerator Process()
    {
        if (hide)
            dialogService.HideExtraImage();
        else
            dialogService.ShowExtraImage(imageName);
        yield return null;
    }

    protected override void Parse(ScriptWords words)
    {
        // HIDE counts at any place and in any case. The name stored below is then not used.
        hide = words.Arguments.Contains("HIDE", StringComparer.OrdinalIgnoreCase);
        imageName = words.Arguments[^1];
    }
}

/// <summary>{BOX index}: the message box of the popup's next appearance.</summary>
public sealed class DialogCommandBox(IDialogService dialogService) : DialogCommandBase
{
    int boxType;

    public override IEnumerator Process()
    {
        dialogService.SetBoxData(new DialogBoxData(boxType));
        yield return null;
    }

    /// <summary>
    /// {BOX 2} gives 2; a last word that isn't a whole number gives box 0 without a report.
    /// </summary>
    protected override void Parse(ScriptWords words) => boxType = int.TryParse(words.Arguments[^1], out var index) ? index : 0;
}

/// <summary>{DIALOG SHOW} or {DIALOG HIDE}; it lasts until the popup has come or gone.</summary>
public sealed class DialogCommandVisibility(IDialogService dialogService) : DialogCommandBase
{
    const string SHOW = "SHOW";
    const string HIDE = "HIDE";

    string state = "";

    public override IEnumerator Process()
    {
        var isFinished = false;
        if (state == SHOW)
            dialogService.ShowPopup(() => isFinished = true);
        else
            dialogService.HidePopup(() => isFinished = true);
        // The callback sets a local flag that this wait polls, so a callback that comes at once is
        // not missed.
        yield return Wait.Until(() => isFinished);
    }

    protected override void Parse(ScriptWords words)
    {
        state = words.Required(1).ToUpperInvariant();
        // Refused while parsing, which is why Process can take whatever isn't SHOW for HIDE.
        if (state is not (SHOW or HIDE))
            throw new FormatException($"A dialog can only {SHOW} or {HIDE}.");
    }
}
