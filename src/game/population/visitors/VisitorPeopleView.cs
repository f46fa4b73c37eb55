/*
 * Passes a touch of the gate on to one listener, and ignores triggers with any other tag.
 */
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Visitors;

public interface IVisitorColliderListener
{
    void OnStudioEntryEntered();
}

/// <summary>The figure of a visitor, which notices the studio's gate.</summary>
public sealed class VisitorPeopleView : KinetraPeopleView
{
    public const string STUDIO_ENTRY_TAG = "StudioEntry";

    IVisitorColliderListener? listener;

    public void SetListener(IVisitorColliderListener colliderListener) => listener = colliderListener;

    /// <summary>
    /// StudioEntryTrigger calls this with its own object, the gate, and not with the visitor's.
    /// </summary>
    public void OnTriggerEnter(SceneObject trigger)
    {
        if (trigger.Tag == STUDIO_ENTRY_TAG)
            listener?.OnStudioEntryEntered();
    }
}
