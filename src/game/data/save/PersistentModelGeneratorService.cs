using Orvanta.Saves;
using Orvanta.Times;

namespace Orvanta.Kinetra.Game;

/// <summary>Gathers the studio's save from its features.</summary>
public sealed class PersistentModelGeneratorService(ITimeService time) : IPersistentModelGeneratorService<GamePersistentModel>
{
    const int PERSISTENT_VERSION = 1;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    public GamePersistentModel CreateNewPersistentModel() => new();

    /// <summary>The record that the game plays on is brought up to date, so what no feature owns stays in it.</summary>
    public GamePersistentModel GeneratePersistentModel()
    {
        var model = SaveService.GetLastSerializedModel<GamePersistentModel>() ?? CreateNewPersistentModel();
        model.version = PERSISTENT_VERSION;
        model.timestamp = time.RealTime;
        return model;
    }
}
