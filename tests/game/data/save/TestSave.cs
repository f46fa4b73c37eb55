using Autofac;
using Orvanta.Core;
using Orvanta.Frameworks.Clans;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Data.Save;

/// <summary>A save model that is consistent only if every page has the same number.</summary>
public sealed class TestSave : GamePersistentModelBase
{
    public int[] pages = [];

    /// <summary>A reference to itself makes the model impossible to serialize.</summary>
    public TestSave? sequel;

    public bool IsWhole => pages.Length > 0 && pages.All(page => page == timestamp);

    public static TestSave At(int time, int pages = 10) => new() { timestamp = time, pages = [.. Enumerable.Repeat(time, pages)] };
}

/// <summary>Produces a different save each time, with the next number.</summary>
public sealed class TestSaveGenerator(int pages = 10) : IPersistentModelGeneratorService<TestSave>
{
    public int Time { get; set; }

    public bool IsBroken { get; set; }

    public TestSave GeneratePersistentModel()
    {
        var save = TestSave.At(++Time, pages);
        save.sequel = IsBroken ? save : null;
        return save;
    }

    public TestSave CreateNewPersistentModel() => new();
}

/// <summary>Saves in a folder, with no server there.</summary>
public sealed class LocalSaves : ISaveRemoteService, ISaveTimeReader, ISaveDataEventListener
{
    readonly SaveService<TestSave> service;
    readonly TestSaveGenerator generator = new(pages: 4_000);
    readonly FileWriter files = new(new EngineLog());
    int lastFinished;

    public LocalSaves(string folder)
    {
        var builder = new ContainerBuilder();
        builder.RegisterModule(new SaveCoreInstaller<TestSave>(folder));
        builder.BindInstance(this);
        builder.BindInstance(generator);
        builder.BindInstance(files);
        builder.BindInstance(new SaveSettings());
        builder.BindInstance(new UserModel());
        builder.BindInstance(new EngineLog());
        builder.BindInstance(new MemoryPreferences());
        builder.BindInstance(new JsonSystem(new ClanMemberJsonCreationConverter(() => new ClanMember())));
        service = builder.Build().Resolve<SaveService<TestSave>>();
        service.Initialize();
        service.Load(this);
        generator.Time = Found.timestamp;
    }

    public TestSave Found => service.PersistentModel!;

    /// <summary>Saves twice at once, as a busy game does, and gives the number of the last save that is said to be finished.</summary>
    public int SaveTwice()
    {
        service.Save(this);
        service.Save(this);
        files.Finish();
        return lastFinished;
    }

    void ISaveRemoteService.Save(string dataName, string content, Action onOk, Action<string> onError) => onError("away");

    void ISaveRemoteService.LoadServerCall(string dataName, Action<string> onOk, Action<string> onError) => onError("away");

    void ISaveRemoteService.LoadWebRequest(string dataName, Action<string> onOk, Action<string> onError) => onError("away");

    int ISaveTimeReader.GetCurrentTimestamp() => 0;

    void ISaveDataEventListener.OnSaveDataLoadFinished(GamePersistentModelBase saveModel) { }

    void ISaveDataEventListener.OnSaveDataLoadFailed() { }

    void ISaveDataEventListener.OnSaveDataSaveFinished() => lastFinished = Found.timestamp;

    void ISaveDataEventListener.OnSaveDataSaveFailed() => throw new IOException("The studio could not be saved.");
}
