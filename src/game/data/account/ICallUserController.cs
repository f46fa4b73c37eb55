namespace Orvanta.Core;

/// <summary>What the player can ask of the server for their account. A failure brings the server's result and code.</summary>
public interface ICallUserController
{
    void Register(Action actionRegisterCompleted, Action<int, int> actionRegisterFailed, GeoIpResult geoData);

    void Login(Action actionLoginCompleted, Action<int, int> actionLoginFailed, GeoIpResult geoData);
}
