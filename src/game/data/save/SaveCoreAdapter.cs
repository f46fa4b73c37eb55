/*
 * Builds a SaveController from the injected services, with an encoder chosen for the local file
 * only.
 */
namespace Orvanta.Saves;

public enum eSaveEncodeType { PLAIN, AESEncryption }

/// <summary>Puts together what moves saves to their places.</summary>
public sealed class SaveCoreAdapter(
    ISaveRemoteService remoteService, ISaveTimeReader timeReader, IPreferences preferences, FileWriter files)
{
    /// <summary>
    /// Read at each GetSaveController call, so it must be injected before the first.
    /// </summary>
    [Inject]
    ISaveEventListener SaveEventListener { get; set; } = null!;

    public SaveController GetSaveController(eSaveEncodeType localSaveEncode, int minServerDelay, string encodePassword) =>
        new(GetEncoder(localSaveEncode, encodePassword), SaveEventListener, remoteService, timeReader, preferences, files, minServerDelay);

    /// <summary>
    /// Any value but AESEncryption gives plain text and ignores the password.
    /// </summary>
    public static ISaveDataEncoder GetEncoder(eSaveEncodeType encodeType, string encodePassword) =>
        encodeType == eSaveEncodeType.AESEncryption ? new AESDataEncoder(encodePassword) : new PlainDataEncoder();
}
