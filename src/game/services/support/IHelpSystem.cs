namespace Orvanta.Kinetra.Modules.Support;

/// <summary>Answers players who need help.</summary>
public interface IHelpSystem
{
    void ShowConversation();

    /// <summary>Opens the questions that are asked most.</summary>
    void ShowFAQS();
}

/// <summary>The adapter of one support service.</summary>
public interface IHelpProviderService
{
    void ShowConversation();

    void ShowFAQS();
}

/// <summary>Keeps the menus from knowing which service answers.</summary>
public sealed class SupportSystem(IHelpProviderService provider) : IHelpSystem
{
    public void ShowConversation() => provider.ShowConversation();

    public void ShowFAQS() => provider.ShowFAQS();
}

/// <summary>For a game without a support service, in which asking for help is a programming error.</summary>
public sealed class DummyProviderService : IHelpProviderService
{
    public void ShowConversation() => throw new NotImplementedException("This game has no support service.");

    public void ShowFAQS() => ShowConversation();
}
