namespace Orvanta.Kinetra.Modules.Support;

/// <summary>Answers players who need help.</summary>
public interface IHelpSystem
{
    /// <summary>Opens the questions that are asked most.</summary>
    void ShowFAQS();
}
