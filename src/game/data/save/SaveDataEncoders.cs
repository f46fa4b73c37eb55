using System.Security.Cryptography;
using System.Text;

namespace Orvanta.Saves;

/// <summary>Decides how a save looks in its file.</summary>
public interface ISaveDataEncoder
{
    byte[] EncodeData(string serializedData);

    string DecodeData(byte[] encodedData);
}

/// <summary>Locks saves with a password. The same text always gives the same file.</summary>
public sealed class AESDataEncoder : ISaveDataEncoder
{
    const int KeySize = 32;
    const int BlockSize = 16;

    /// <summary>One plain file in some thousands happens to have a valid padding; what it deciphers to is no text.</summary>
    static readonly UTF8Encoding strictUtf8 = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    readonly byte[] key;
    readonly byte[] initialVector;

    public AESDataEncoder(string password)
    {
        var derived = Rfc2898DeriveBytes.Pbkdf2(
            SHA256.HashData(Encoding.UTF8.GetBytes(password)), "CameraSet"u8, 1000, HashAlgorithmName.SHA1, KeySize + BlockSize);
        (key, initialVector) = (derived[..KeySize], derived[KeySize..]);
    }

    public byte[] EncodeData(string serializedData)
    {
        using var cipher = CreateCipher();
        return cipher.EncryptCbc(Encoding.UTF8.GetBytes(serializedData), initialVector);
    }

    public string DecodeData(byte[] encodedData)
    {
        using var cipher = CreateCipher();
        return strictUtf8.GetString(cipher.DecryptCbc(encodedData, initialVector));
    }

    Aes CreateCipher()
    {
        var cipher = Aes.Create();
        cipher.Key = key;
        return cipher;
    }
}

/// <summary>Reads the text of a save file, whichever way it was written.</summary>
public static class SaveFile
{
    /// <summary>What can't be deciphered was written as plain text.</summary>
    /// <returns>Null when there is no such file.</returns>
    /// <exception cref="LockedFileException">It can't be opened.</exception>
    public static string? Read(string path, ISaveDataEncoder encoder)
    {
        if (SafeFile.Read(path) is not { } bytes)
            return null;
        try
        {
            return encoder.DecodeData(bytes);
        }
        catch (Exception)
        {
            return SafeFile.ReadText(path);
        }
    }
}

/// <summary>Leaves saves readable.</summary>
public sealed class PlainDataEncoder : ISaveDataEncoder
{
    public byte[] EncodeData(string serializedData) => Encoding.UTF8.GetBytes(serializedData);

    public string DecodeData(byte[] encodedData) => Encoding.UTF8.GetString(encodedData);
}
