namespace Orvanta.Kinetra.Modules.Expressions;

public enum eUnaryOperator { UNKNOWN, SQRT }

public enum eBinaryOperator { UNKNOWN, PRODUCT, DIVISION }

/// <summary>A node in the tree of a parsed formula.</summary>
public abstract class Expression
{
    public abstract float Value { get; }
}

public sealed class ConstantExpression(float constant) : Expression
{
    public override float Value => constant;
}

/// <summary>The formula's one variable: whatever its parser is evaluating.</summary>
public sealed class VariableExpression(Parser parser) : Expression
{
    public override float Value => parser.CurrentInput;
}

public sealed class UnaryOperation(eUnaryOperator op, Expression operand) : Expression
{
    public override float Value => Parser.Evaluate(op, operand.Value);
}

public sealed class BinaryOperation(eBinaryOperator op, Expression a, Expression b) : Expression
{
    public override float Value => Parser.Evaluate(op, a.Value, b.Value);
}
