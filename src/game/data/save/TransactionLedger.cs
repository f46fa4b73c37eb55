using Orvanta.Core.Server.Calls;
using Orvanta.Kinetra.Game;

namespace Orvanta.Saves;

/// <summary>
/// A write-ahead log in the save. A transaction is entered before the server hears of it, and leaves in the same save that holds its
/// outcome. So whatever is still entered after a crash or a silent server has had no effect on the studio, and can be taken up again.
/// </summary>
public sealed class TransactionLedger(IKinetraSaveService saveService, FileWriter files)
{
    readonly HashSet<Transaction> inProgress = [];

    public TransactionsPersistentModel Model => saveService.GetPersistentModel<GamePersistentModel>()!.transactions;

    /// <summary>The caller closes or postpones it.</summary>
    public Transaction Open(eTransactionKind kind, TierPrize? prize = null)
    {
        var transaction = new Transaction { kind = kind, prize = prize };
        Model.open.Add(transaction);
        inProgress.Add(transaction);
        saveService.Save();
        return transaction;
    }

    /// <summary>
    /// Sends the command of an entry. If that can't be saved, because the disk is full for example, the command isn't sent and counts as
    /// refused: after a crash nobody would know what the server has taken or given.
    /// </summary>
    /// <inheritdoc cref="CallBase.CallAsPayment"/>
    public void Send(CallTransaction command, Action onPaid, Action onRefused, Action onUnknown) => WhenSaved(isSaved =>
    {
        if (isSaved)
            command.CallAsPayment(onPaid, onRefused, onUnknown);
        else
            onRefused();
    });

    /// <summary>
    /// Tells in a later frame whether all that has been saved by now is on this computer's disk. A save that has failed before is tried
    /// once more.
    /// </summary>
    public void WhenSaved(Action<bool> tell)
    {
        if (saveService.HasSaveFailed)
            saveService.Save();
        files.WhenDone(() => tell(!saveService.HasSaveFailed));
    }

    /// <param name="applyOutcome">Changes the studio, such as by giving what was paid for.</param>
    public void Close(Transaction transaction, Action? applyOutcome = null)
    {
        Model.open.Remove(transaction);
        inProgress.Remove(transaction);
        applyOutcome?.Invoke();
        saveService.Save();
    }

    /// <summary>Saves once, after a change that saves by itself and the transactions that it earns, so that no crash parts them.</summary>
    public void InOneSave(Action changeAndOpen)
    {
        saveService.DisableSave();
        try
        {
            changeAndOpen();
        }
        finally
        {
            saveService.EnableSave();
        }
        saveService.Save();
    }

    /// <summary>Leaves it to a later try, after the others that wait.</summary>
    public void Postpone(Transaction transaction)
    {
        if (Model.open.Remove(transaction))
            Model.open.Add(transaction);
        inProgress.Remove(transaction);
    }

    /// <summary>
    /// The next one that was postponed or cut short, or null. The caller closes or postpones it. What a newer version of the game has
    /// begun is left to that.
    /// </summary>
    public Transaction? Resume()
    {
        foreach (var transaction in Model.open)
        {
            if (Enum.IsDefined(transaction.kind) && inProgress.Add(transaction))
                return transaction;
        }
        return null;
    }
}
