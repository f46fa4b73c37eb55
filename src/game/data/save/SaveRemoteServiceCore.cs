using orvanta.coreserver.controllers;
using Orvanta.Core;
using Orvanta.Core.Server;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Saves;

/// <summary>The copies of a save outside this computer: the server's own, and the one that can be read without a session.</summary>
public interface ISaveRemoteService
{
    /// <summary>The error of a load that finds nothing playable, and would find nothing the next time either.</summary>
    const string NoSave = "DESERIALIZATION_ERROR";

    void Save(string dataName, string contentToSave, Action OnSaveSuccessFull, Action<string> OnSaveError);

    void LoadServerCall(string dataName, Action<string> OnLoadSuccessFull, Action<string> OnLoadError);

    void LoadWebRequest(string dataName, Action<string> OnLoadSuccess, Action<string> OnLoadError);
}

public sealed class SaveRemoteServiceCore(
    CallFactory callFactory, ITimeProvider serverTime, CoreServerSettings serverSettings, UserModel userModel, IWebClient web)
    : ISaveRemoteService
{
    public void Save(string dataName, string contentToSave, Action OnSaveSuccessFull, Action<string> OnSaveError)
    {
        var call = callFactory.Create<CallSaveData>();
        call.dataTime = serverTime.Time;
        call.dataName = dataName;
        call.body = ZipWrapper.CompressString(contentToSave);
        call.Call(_ => OnSaveSuccessFull(), _ => OnSaveError("#Save# SAVE CALL ERROR CODE: " + call.errorCode));
    }

    public void LoadServerCall(string dataName, Action<string> OnLoadSuccessFull, Action<string> OnLoadError)
    {
        var call = callFactory.Create<CallLoadData>();
        call.dataName = dataName;
        call.Call(OnOk, OnFail);

        // A reply without a body has lost it on the way, and says nothing about the copy.
        void OnOk(CallBase _)
        {
            if (call.body is { Length: > 0 } body)
                OnLoadSuccessFull(ZipWrapper.DecompressToString(body));
            else
                OnFail(call);
        }

        void OnFail(CallBase _) => OnLoadError(
            call.errorCode == ErrorCodes.UnableToLoadUser ? ISaveRemoteService.NoSave : "#Save# LOAD CALL ERROR CODE: " + call.errorCode);
    }

    public void LoadWebRequest(string dataName, Action<string> OnLoadSuccess, Action<string> OnLoadError)
    {
        string address;
        try
        {
            address = GetCloudAddress(dataName);
        }
        catch (ArgumentOutOfRangeException tooShortId)
        {
            OnLoadError(tooShortId.Message);
            return;
        }

        web.Get(address, reply =>
        {
            if (reply.IsSuccess)
                OnLoadSuccess(ZipWrapper.DecompressToString(reply.Text));
            else
                OnLoadError(reply.IsNetworkFailure ? reply.Text : $"HTTP status {reply.Status}");
        });
    }

    /// <summary>Copies lie in folders that are named by the first digits of the account, one more in each.</summary>
    string GetCloudAddress(string dataName)
    {
        var folder = serverSettings.isDebugBuild ? "test_user_data" : "user_data";
        var account = userModel.id_user[serverSettings.EntryPoint.Length..];
        return $"{serverSettings.S3URL}{serverSettings.EntryPoint}/{folder}/"
            + $"{account[..1]}/{account[..2]}/{account[..3]}/{account[..4]}/{userModel.id_user}/{dataName}";
    }
}
