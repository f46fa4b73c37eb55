using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using orvanta.security;
using Orvanta.Core;
using Orvanta.Kinetra.Game;

namespace Orvanta.Saves;

/// <summary>The account that holds the studio's gems, as the save names it for a player who loses the preferences.</summary>
public interface ISavedAccount
{
    /// <summary>The player's account, signed for the save.</summary>
    string Sign();

    /// <summary>The id out of the latest save on this computer that names an account of this server; empty when none does.</summary>
    /// <exception cref="LockedFileException">There is a save that can't be opened.</exception>
    string Find();
}

/// <inheritdoc cref="ISavedAccount"/>
/// <remarks>
/// All servers count their accounts from the same number, so the name is signed with the server's secret: a save from elsewhere opens
/// nobody's account.
/// </remarks>
public sealed class SavedAccount(GameOptions options, SaveSettings settings, UserModel user, ISecuritySigner signer) : ISavedAccount
{
    public string Sign() => $"{user.id_user}:{signer.Sign(user.id_user)}";

    public string Find()
    {
        var folder = new SaveFolder(options.DataFolder);
        var encoder = new AESDataEncoder(folder.GetPassword(settings));
        return SafeFile.Copies(folder.Path + settings.localSaveFilePath)
            .Select(copy => FindIn(SaveFile.Read(copy, encoder) ?? ""))
            .FirstOrDefault(id => id != "", "");
    }

    string FindIn(string save)
    {
        try
        {
            return JObject.Parse(save)[nameof(GamePersistentModel.account)] is JValue { Value: string signed }
                && signed.Split(':') is [var id, var signature] && signer.Check(id, signature) ? id : "";
        }
        catch (JsonException)
        {
            return "";
        }
    }
}
