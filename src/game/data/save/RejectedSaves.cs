using System.Security.Cryptography;
using System.Text;

namespace Orvanta.Saves;

/// <summary>The saves that the game has failed on and the player has given up, known by their hashes across restarts.</summary>
public sealed class RejectedSaves(IPreferences preferences)
{
    const string Key = "REJECTED_SAVES";

    public void Add(string text) => preferences.SetString(Key, $"{preferences.GetString(Key)} {Hash(text)}");

    public bool Contains(string text) => preferences.Has(Key) && preferences.GetString(Key).Contains(Hash(text));

    public void Forget() => preferences.Delete(Key);

    static string Hash(string text) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)));
}
