namespace Orvanta.Engine;

/// <summary>Small values that the client keeps between two starts: volumes, the last account, the chosen film length.</summary>
public interface IPreferences
{
    bool Has(string key);

    int GetInt(string key, int fallback = 0);

    float GetFloat(string key, float fallback = 0);

    string GetString(string key, string fallback = "");

    void SetInt(string key, int value);

    void SetFloat(string key, float value);

    void SetString(string key, string value);

    void Delete(string key);

    /// <summary>Persists the changes; the engine calls it at the end of each frame.</summary>
    void Save();
}
