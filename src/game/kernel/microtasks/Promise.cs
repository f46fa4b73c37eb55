namespace Orvanta.Core;

/// <summary>A piece of work that can be given something to do afterwards, and then begins.</summary>
public interface Promise
{
    void Run();

    Promise Then(Action thenAction);
}
