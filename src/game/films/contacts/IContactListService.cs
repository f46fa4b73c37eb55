namespace Orvanta.Kinetra.Modules.ContactList;

/// <summary>The directors and actors whom the studio can call.</summary>
public interface IContactListService : IUnbuilt
{
    bool Contains(int workerId);
}
