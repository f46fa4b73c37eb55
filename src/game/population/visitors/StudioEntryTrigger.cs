using System.Numerics;

namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>A trigger notifies only its own object, so this passes the event on to the visitor who has stepped in.</summary>
sealed class StudioEntryTrigger : Component, ITriggerListener
{
    public static SceneObject Create()
    {
        var pavement = new BoxCollider { IsTrigger = true, Size = new Vector3(3, 4, 2) };
        var made = new SceneObject("Trigger") { pavement, new StudioEntryTrigger() };
        made.Tag = VisitorPeopleView.STUDIO_ENTRY_TAG;
        return made;
    }

    public void OnTriggerEnter(SceneObject visitor) => visitor.GetInParents<VisitorPeopleView>()?.OnTriggerEnter(Object);

    public void OnTriggerExit(SceneObject visitor) { }
}
