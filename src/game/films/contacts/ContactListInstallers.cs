/*
 * Registers the contact list with Autofac in two modules, one for the list and its persistence,
 * the other for what ties it to the game. ContactListService takes its bonus service from the
 * second, so both are needed to build it.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.ContactList;

public sealed class ContactListModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IContactListService, ContactListService>();
        builder.BindSingle<IContactListPersistenceService, ContactListPersistenceService>();
    }
}

public sealed class ContactListGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IContactListEventsListener, ContactListEventsListener>();
        builder.BindSingle<IContactListBonusService, ContactListBonusService>();
        builder.BindSingle<UIContactListAdapter>();
    }
}
