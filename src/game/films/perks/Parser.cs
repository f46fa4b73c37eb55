using System.Globalization;

namespace Orvanta.Kinetra.Modules.Expressions;

/// <summary>
/// A designer's formula in one variable, such as "sqrt * 2.5": a chain of "value", "sqrt" (the root of the value) and numbers,
/// joined by "*" and "/" and worked out from left to right. A number runs up to the next white space.
/// </summary>
public sealed class Parser
{
    const string ValueWord = "value";
    const string RootWord = "sqrt";

    readonly string formula;
    readonly EngineLog? log;

    int position;
    eBinaryOperator pending;
    Expression? root;

    /// <param name="log">Told of each evaluation of an invalid formula; not needed to check a text.</param>
    public Parser(string? formula, EngineLog? log = null)
    {
        this.formula = formula ?? "";
        this.log = log;
        Valid = ParseFormula();
    }

    /// <summary>What the variable stands for in the running evaluation.</summary>
    public float CurrentInput { get; private set; }

    public bool Valid { get; }

    public static float Evaluate(eUnaryOperator op, float a) => op == eUnaryOperator.SQRT ? MathF.Sqrt(a) : a;

    public static float Evaluate(eBinaryOperator op, float a, float b) => op switch
    {
        eBinaryOperator.PRODUCT => a * b,
        eBinaryOperator.DIVISION => a / b,
        _ => a,
    };

    /// <summary>An invalid formula leaves the input as it is.</summary>
    public float Evaluate(float input)
    {
        CurrentInput = input;
        if (Valid && root is not null)
            return root.Value;

        log?.Error("Formula is not valid");
        return input;
    }

    bool ParseFormula()
    {
        while (position < formula.Length)
        {
            if (!ParseToken())
                return false;
        }

        return root is not null && pending == eBinaryOperator.UNKNOWN;
    }

    bool ParseToken()
    {
        if (char.IsWhiteSpace(formula[position]))
            position++;
        else if (Take("*"))
            pending = eBinaryOperator.PRODUCT;
        else if (Take("/"))
            pending = eBinaryOperator.DIVISION;
        else if (Take(ValueWord))
            return AddExpression(new VariableExpression(this));
        else if (Take(RootWord))
            return AddExpression(new UnaryOperation(eUnaryOperator.SQRT, new VariableExpression(this)));
        else
            return formula[position] is '.' or (>= '0' and <= '9') && ParseNumberToken();
        return true;
    }

    bool ParseNumberToken()
    {
        var token = string.Concat(formula.Skip(position).TakeWhile(character => !char.IsWhiteSpace(character)));
        position += token.Length;
        return float.TryParse(token, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            && float.IsFinite(number)
            && AddExpression(new ConstantExpression(number));
    }

    /// <summary>Without an operator before it an operand replaces all that came earlier; an operator needs something to its left.</summary>
    bool AddExpression(Expression operand)
    {
        if (pending == eBinaryOperator.UNKNOWN)
            root = operand;
        else if (root is not null)
            root = new BinaryOperation(pending, root, operand);

        pending = eBinaryOperator.UNKNOWN;
        return root is not null;
    }

    bool Take(string word)
    {
        if (!formula.AsSpan(position).StartsWith(word))
            return false;

        position += word.Length;
        return true;
    }
}
