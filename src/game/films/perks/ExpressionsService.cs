namespace Orvanta.Kinetra.Modules.Expressions;

/// <summary>Turns the formulas that designers write into something that can be worked out.</summary>
public interface IExpressionsService
{
    Parser CreateParser(string formula);
}

/// <inheritdoc/>
public sealed class ExpressionsService(EngineLog log) : IExpressionsService
{
    public Parser CreateParser(string formula) => new(formula, log);
}
