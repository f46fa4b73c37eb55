namespace orvanta.records;

/// <summary>The outcome of an operation of the rules that game and server share. A refusal is reported here, not thrown.</summary>
public class OperationRecord
{
    /// <summary>The rules' time when the operation ran, in whole seconds.</summary>
    public int time;

    public bool success;

    /// <summary>Why the operation was refused; null after a success.</summary>
    public string? message;

    /// <summary>One of <see cref="ErrorCodes"/>. A success has the first code of its feature's block, never 0.</summary>
    public int errorCode;
}
