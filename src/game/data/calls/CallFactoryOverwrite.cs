namespace Orvanta.Core.Server.Calls;

/// <summary>Lets a game send its own kind of command wherever the original is asked for. It is enough to make one.</summary>
public sealed class CallFactoryOverwrite<ORIGINAL_CALL, T> : ICallCreator
    where ORIGINAL_CALL : CallBase
    where T : ORIGINAL_CALL
{
    readonly Func<T> create;

    public CallFactoryOverwrite(CallFactory callFactory, Func<T> create)
    {
        this.create = create;
        callFactory.Add(typeof(ORIGINAL_CALL), this, ignoreOverwrite: true);
    }

    public CallBase CreateCall() => create();
}
