/*
 * Turns the raw lines of one script into commands, in their order. Each call of ProcessLines makes
 * a fresh CommonCommandModel, which the script's character and talk commands share. Create picks
 * the command by the line's first character, and the command then parses the line itself.
 */
using Autofac.Features.Indexed;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Turns the lines of a script into commands. A line that can't be understood is reported and left out.</summary>
/// <param name="boundCommands">Makes a new command for a command word.</param>
public sealed class DialogTextProcessorSubController(
    IDialogService dialogService, IIndex<string, DialogCommandBase> boundCommands, EngineLog log)
{
    public List<DialogCommandBase> ProcessLines(string[] lines)
    {
        var model = new CommonCommandModel();
        // The blank check has to come first, as line[0] would throw on an empty line.
        return [.. lines.Where(line => !string.IsNullOrWhiteSpace(line) && line[0] != '#').Select(Parse).OfType<DialogCommandBase>()];

        DialogCommandBase? Parse(string line)
        {
            // A FormatException costs only its own line: the null is dropped by OfType, and the
            // other lines go on.
            try
            {
                var command = Create(line, model);
                command?.Parse(line);
                return command;
            }
            catch (FormatException error)
            {
                log.Error($"#Dialog# {error.Message} Command {line}");
                return null;
            }
        }
    }

    DialogCommandBase? Create(string line, CommonCommandModel model)
    {
        if (line[0] == '[')
            return new DialogCommandCharacter(model, dialogService);
        if (line[0] != '{')
            return new DialogCommandSay(model, dialogService);
        if (boundCommands.TryGetValue(ScriptWords.OfCommand(line).Required(0).ToUpperInvariant(), out var command))
            return command;
        log.Error("Not recognized command on dialog. Command " + line);
        return null;
    }
}
