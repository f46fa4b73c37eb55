using System.Security.Cryptography;
using System.Text;

namespace Orvanta.Kinetra.Server;

/// <summary>The secret that the game and its server share: it proves where a call comes from and whose session it carries.</summary>
sealed class ServerSecret(string text)
{
    const string FileName = "server.secret";

    public string Text => text;

    /// <summary>The part of the cloud's address that can't be guessed. It tells nothing about the secret.</summary>
    public string BucketName => Seal("bucket")[..32];

    /// <exception cref="ServerStartException">A new secret can't be kept in the data folder.</exception>
    public static ServerSecret From(GameServerOptions options)
    {
        try
        {
            return new ServerSecret(Find(options) ?? Make(options.DataFolder));
        }
        catch (Exception refused) when (refused is IOException or UnauthorizedAccessException)
        {
            throw ServerStartException.CannotStoreIn(options.DataFolder, refused);
        }
    }

    /// <summary>The secret of the settings, or the one that a server has left in the data folder.</summary>
    public static string? Find(GameServerOptions options)
    {
        if (!string.IsNullOrEmpty(options.Secret))
            return options.Secret;
        var path = Path.Combine(options.DataFolder, FileName);
        PlayerStore.WaitUntilFree(path);
        return File.Exists(path) && File.ReadAllText(path) is { Length: > 0 } kept ? kept : null;
    }

    /// <summary>Whether <paramref name="signature"/> is the lower-case MD5 of the data followed by the secret.</summary>
    public bool HasSigned(string data, string signature)
        => CryptographicOperations.FixedTimeEquals(
            Encoding.UTF8.GetBytes(Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(data + text)))),
            Encoding.UTF8.GetBytes(signature));

    /// <summary>Sessions are never stored: each carries its account and a seal, so older ones of the same player stay good.</summary>
    public string OpenSession(string accountId)
    {
        var opened = $"{accountId}:{RandomNumberGenerator.GetHexString(16, lowercase: true)}";
        return $"{opened}:{Seal(opened)}";
    }

    public string? FindAccount(string session)
    {
        var end = session.LastIndexOf(':');
        if (end < 0 || !CryptographicOperations.FixedTimeEquals(
            Encoding.UTF8.GetBytes(Seal(session[..end])), Encoding.UTF8.GetBytes(session[(end + 1)..])))
            return null;
        return session[..session.IndexOf(':')];
    }

    string Seal(string opened)
        => Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(text), Encoding.UTF8.GetBytes(opened)));

    static string Make(string folder)
    {
        OwnersOnly.CreateFolder(folder);
        var made = RandomNumberGenerator.GetHexString(64, lowercase: true);
        var path = Path.Combine(folder, FileName);
        var written = path + ".new";
        File.Delete(written);
        using (var file = OwnersOnly.CreateFile(written))
            file.Write(Encoding.UTF8.GetBytes(made));
        File.Move(written, path, overwrite: true);
        return made;
    }
}
