using System.Security.Cryptography;
using System.Text;

namespace Orvanta.Saves;

/// <summary>The player's data folder, with the password of the saves in it.</summary>
public sealed record SaveFolder(string Path)
{
    const string Characters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";
    const int PasswordLength = 20;

    /// <summary>The password of the settings, or the one that this folder got with its first save.</summary>
    /// <exception cref="LockedFileException">The password is there, but can't be read.</exception>
    public string GetPassword(SaveSettings settings)
    {
        if (settings.EncodeKey != "")
            return settings.EncodeKey;

        var file = KeyFile(settings);
        if (SafeFile.ReadText(file) is { Length: PasswordLength } known)
            return known;
        var made = RandomNumberGenerator.GetString(Characters, PasswordLength);
        SafeFile.Write(file, Encoding.UTF8.GetBytes(made));
        return made;
    }

    /// <summary>If the folder is deleted while the game runs, the next save brings it back, and the password must come back too.</summary>
    public void KeepPassword(string password, SaveSettings settings, FileWriter files)
    {
        if (password != settings.EncodeKey)
            files.Write(KeyFile(settings), () => Encoding.UTF8.GetBytes(password), _ => { });
    }

    string KeyFile(SaveSettings settings) => Path + settings.localSaveFilePath + ".key";
}
