using Orvanta.Core;

namespace Orvanta.Saves;

/// <summary>Turns saves into text and back.</summary>
public sealed class GameSaveSerializerService<T>(IJsonSystem json, EngineLog log) where T : GamePersistentModelBase, new()
{
    /// <summary>Empty when something in the save can't be written, or would not be read back: the last good save then stays.</summary>
    public string Serialize(T saveModel)
    {
        try
        {
            var text = json.SerializeObject(saveModel);
            SaveCheck.ThrowIfUnplayable(saveModel);
            return text;
        }
        catch (Exception error)
        {
            log.Error("Failed to serialize save model.");
            log.Exception(error);
            return "";
        }
    }

    /// <summary>Null when the text can't be read to its end or played: half a studio must not replace a whole one.</summary>
    public T? Deserialize(string serializedContent)
    {
        try
        {
            var saveModel = new T();
            json.PopulateObject(serializedContent, saveModel);
            SaveCheck.ThrowIfUnplayable(saveModel);
            return saveModel;
        }
        catch (Exception error)
        {
            log.Warning("Failed to deserialize save model.\n" + error);
            return null;
        }
    }
}
