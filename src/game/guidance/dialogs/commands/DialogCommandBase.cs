using System.Collections;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>What the player may click while a command runs.</summary>
public enum eLockType
{
    /// <summary>Nothing, unless the command frees something itself.</summary>
    Lock,

    /// <summary>The dialog, to read on.</summary>
    Background,

    /// <summary>Whatever the line before has left.</summary>
    None,
}

/// <summary>One line of a script. It is made for that line, parsed once and run once.</summary>
public abstract class DialogCommandBase
{
    public virtual eLockType BlockType => eLockType.Lock;

    /// <summary>The player can't do what the line asks for. The script ends with it, before it speaks of what hasn't happened.</summary>
    public virtual bool IsDeadEnd => false;

    /// <summary>The routine that the script waits for.</summary>
    public abstract IEnumerator Process();

    /// <exception cref="FormatException">An argument is missing or malformed.</exception>
    public virtual void Parse(string line) => Parse(ScriptWords.OfCommand(line));

    /// <summary>The script has ended or was stopped, whether this line has run or not.</summary>
    public virtual void OnFinish() { }

    protected virtual void Parse(ScriptWords words) { }
}
