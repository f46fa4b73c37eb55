namespace Orvanta.Kinetra.Server;

/// <summary>The server says no: whatever the command had changed is undone and the game hears the reason.</summary>
sealed class Refusal(int errorCode) : Exception($"Refused with code {errorCode}.")
{
    public int ErrorCode => errorCode;
}
