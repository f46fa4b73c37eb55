/*
 * Shows a handful of workers as thumbnails in a row, with null for a free place. A click comes
 * back through OnWorkerSelected, which moves the mark within this page and then tells the listener
 * given to Initialize.
 */
using Orvanta.Kinetra.Modules.MovieWorkers;

namespace Orvanta.Kinetra.UI;

/// <summary>One page of thumbnails.</summary>
public sealed class ContactListPageWidget : Component, IStaffThumbWidgetEventsListener, IPaginationScrollElementHandler
{
    const float ThumbWidth = 180;

    readonly PooledRows<StaffThumbWidget> thumbs = new(() => new StaffThumbExtendWidget().Build().Wide(ThumbWidth));

    IContactListWidgetEventsListener? listener;

    /// <summary>Null stands for a free place.</summary>
    public IReadOnlyList<MovieWorkerController?> Workers { get; private set; } = [];

    public IEnumerable<StaffThumbWidget> StaffThumbWidgets => thumbs.Shown;

    public UIObject Build() => new Row(align: StackAlign.Stretch) { this, thumbs };

    public void Initialize(IContactListWidgetEventsListener? listener) => this.listener = listener;

    public void Dispose()
    {
        // Reaches just the thumbnails in sight, so it has to run before they are hidden or dealt
        // again.
        foreach (var thumb in StaffThumbWidgets)
            thumb.Dispose();
    }

    public void SetData(IEnumerable<MovieWorkerController?> workers)
    {
        Workers = [.. workers];
        thumbs.Show(Workers, (thumb, worker) =>
        {
            thumb.Initialize();
            thumb.SetData(worker, this);
        });
    }

    public void MarkWorker(MovieWorkerController? worker)
    {
        // The null check is needed: a free place has no worker either, so marking null would
        // otherwise choose all the free places instead of none.
        foreach (var thumb in StaffThumbWidgets)
            thumb.SelectWidget(worker is not null && thumb.WorkerController == worker);
    }

    public void OnWorkerSelected(MovieWorkerController worker)
    {
        MarkWorker(worker);
        listener?.OnStaffThumbClicked(worker);
    }

    public void OnScroll() { }

    public void OnSelect() { }
}
