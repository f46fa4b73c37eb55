using Orvanta.Core.Audio;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>A face that somebody can make.</summary>
/// <param name="visual">What shows it, for a drawn figure.</param>
/// <param name="audioClips">Names of sounds; one of them is heard when the speaker makes that face.</param>
public sealed record CharacterExpressionData(string key, SceneObject? visual, IReadOnlyList<string> audioClips);

/// <summary>Somebody who can appear in dialogs, under the name that scripts use.</summary>
public abstract class DialogCharacter : Component
{
    public required string id { get; init; }

    public required IReadOnlyList<CharacterExpressionData> expressions { get; init; }

    [Inject]
    ISoundService Sounds { get; set; } = null!;

    public void Show(string expressionId, bool focus)
    {
        Object.IsActive = true;
        foreach (var expression in expressions)
        {
            if (expression.key == expressionId)
                ShowExpression(expression, focus);
            else
                HideExpression(expression);
        }
    }

    public void Hide()
    {
        foreach (var expression in expressions)
            HideExpression(expression);
        Object.IsActive = false;
    }

    protected virtual void ShowExpression(CharacterExpressionData expression, bool focus)
    {
        if (focus && expression.audioClips is { Count: > 0 } clips)
            Sounds.PlaySound(clips[Engine.Random.Next(clips.Count)]);
    }

    protected virtual void HideExpression(CharacterExpressionData expression) { }
}

/// <summary>A drawn figure, with one object for each expression.</summary>
public sealed class DialogCharacter2D : DialogCharacter
{
    protected override void ShowExpression(CharacterExpressionData expression, bool focus)
    {
        expression.visual?.IsActive = true;
        base.ShowExpression(expression, focus);
    }

    protected override void HideExpression(CharacterExpressionData expression) => expression.visual?.IsActive = false;
}

/// <summary>An animated figure, whose states are named like its expressions.</summary>
public sealed class DialogCharacter3D(Animator animator) : DialogCharacter
{
    protected override void ShowExpression(CharacterExpressionData expression, bool focus)
    {
        animator.Play(expression.key);
        base.ShowExpression(expression, focus);
    }
}
