namespace Orvanta.Core.Server.Calls;

public interface ICallCreator
{
    CallBase CreateCall();
}

/// <summary>Makes commands of one class, with all that they need. It offers itself to the <see cref="CallFactory"/>.</summary>
public sealed class CallCreator<T> : ICallCreator where T : CallBase
{
    readonly Func<T> create;

    public CallCreator(CallFactory callFactory, Func<T> create)
    {
        this.create = create;
        callFactory.Add(typeof(T), this, ignoreOverwrite: false);
    }

    public CallBase CreateCall() => create();
}

/// <summary>Lets a game send its own kind of command wherever the original is asked for.</summary>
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
