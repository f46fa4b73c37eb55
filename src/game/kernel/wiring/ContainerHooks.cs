namespace Orvanta.Core;

/// <summary>A service that begins its work once all installers have run.</summary>
public interface IInitializable
{
    void Initialize();
}

/// <summary>A service that does something in every frame.</summary>
public interface ITickable
{
    void Tick();
}
