namespace Orvanta.Core;

/// <summary>A component that can tell the player that the start has broken off with an exception, and offer a way on.</summary>
public interface IStartFailureListener
{
    void OnStartFailed();
}
