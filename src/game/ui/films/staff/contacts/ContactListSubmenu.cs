using Orvanta.Core;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.UI;

/// <summary>The tab with everybody whom the studio can call; a click offers to let them go.</summary>
public sealed class ContactListSubmenu : NavigationSubsection
{
    readonly ContactListWidget contactListWidget = new();

    protected override IEnumerable<IWidget> Widgets => [contactListWidget];

    [Inject]
    RemoveContactPopupController RemovePopup { get; set; } = null!;

    public UIObject Build() => new PageRoot(this)
    {
        contactListWidget.Build(),
        new Remark("MINA", "UI_CONTACTS_ADVICE"),
    };

    public override void Refresh() => contactListWidget.Refresh();

    protected override void InitializeInternal() => contactListWidget.SetData(eKinetraPeopleType.UNKNOWN, RemovePopup.Show);
}
