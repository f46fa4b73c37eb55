namespace Orvanta.Core;

/// <summary>
/// A component that is told of a long absence before the game restarts. Nobody announces that the computer goes to sleep, so this is the
/// last chance to keep what came before.
/// </summary>
public interface IAbsenceListener
{
    void OnAbsence();
}
