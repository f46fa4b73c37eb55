/*
 * Spreads the contacts over pages of five slots and pads them with nulls up to the capacity.
 * Refresh lets the old pages go, deals new ones and brings the label, scroll and dots up to date.
 * A click runs from thumbnail to page to the listener; OnStaffThumbClicked carries the mark to all
 * pages. SetData must come before Refresh, because that is where the pages receive the listener.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.UI;

/// <summary>The contacts as small pictures on pages that are turned, followed by the places that are still free.</summary>
public sealed class PaginationStaffListWidget : BaseWidget, IPaginationScrollHandler
{
    const int SlotsOnAPage = 5;
    const float Width = 968, Height = 250;

    readonly PooledRows<ContactListPageWidget> pages = new(() => new ContactListPageWidget().Build().Wide(Width));
    readonly PaginationDotsWidget dots = new();

    PaginationScroll paginationScroll = null!;
    Label listLabel = null!;
    IContactListWidgetEventsListener? listener;

    public IEnumerable<ContactListPageWidget> Widgets => pages.Shown;

    /// <summary>Whoever is in the first slot of the first page.</summary>
    public MovieWorkerController? FirstWidget => Widgets.FirstOrDefault()?.Workers[0];

    [Inject]
    IContactListService ContactList { get; set; } = null!;

    public UIObject Build() => new Column(0)
    {
        this,
        Text.Head().As(out listLabel),
        new Carousel("StaffPages", gap: 32).Of(pages).As(out paginationScroll).Grow(0).High(Height),
        dots.Build(),
    }.Wide(Width);

    public void SetData(IContactListWidgetEventsListener listener) => this.listener = listener;

    public int GetMaxCurrentContacts() => ContactList.MaxCurrentContacts;

    /// <param name="peopleType">UNKNOWN for everybody.</param>
    public void Refresh(eKinetraPeopleType peopleType)
    {
        MovieWorkerController[] staff =
            [.. peopleType == eKinetraPeopleType.UNKNOWN ? ContactList.Contacts : ContactList.GetAllWorkersOfType(peopleType)];
        // With 7 contacts and a capacity of 12 there are 12 slots, 5 of them null, on pages of 5,
        // 5 and 2. Math.Max keeps everybody in sight should there be more contacts than places.
        var slots = Enumerable.Range(0, Math.Max(staff.Length, GetMaxCurrentContacts())).Select(staff.ElementAtOrDefault);
        DespawnPages();
        pages.Show(slots.Chunk(SlotsOnAPage), (page, workers) =>
        {
            page.Initialize(listener);
            page.SetData(workers);
        });
        listLabel.Text = $"{Engine.Texts.Get("UI_CONTACT_LIST")}   <color=#495EB0>{staff.Length}</color>/{GetMaxCurrentContacts()}";
        paginationScroll.Refresh();
        dots.SetNumDots(Widgets.Count());
    }

    public void OnStaffThumbClicked(MovieWorkerController? worker)
    {
        // Every page is told, so a mark on another page goes out when a worker here is chosen.
        foreach (var page in Widgets)
            page.MarkWorker(worker);
    }

    /// <summary>
    /// If the first slot is free, or there are no pages, this passes null and clears all marks.
    /// </summary>
    public void SelectFirstWidget() => OnStaffThumbClicked(FirstWidget);

    public void OnSelect(int index) => dots.SelectDot(index);

    public void OnScroll() { }

    protected override void InitializeInternal() => paginationScroll.SetHandler(this);

    protected override void DisposeInternal() => DespawnPages();

    void DespawnPages()
    {
        // Disposing comes before hiding, since Widgets lists just the pages in sight. It takes the
        // click handlers off the thumbnails before the pool hands them out again.
        foreach (var page in Widgets)
            page.Dispose();
        pages.HideAll();
    }
}
