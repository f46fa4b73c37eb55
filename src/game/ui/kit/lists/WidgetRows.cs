/*
 * Gives pooled rows a life cycle: each is initialized before it is filled, and disposed before it
 * is filled again or hidden.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Rows that are widgets: they live only while they show something.</summary>
public static class WidgetRows
{
    extension<TRow>(PooledRows<TRow> rows) where TRow : BaseWidget
    {
        public void Renew<T>(IEnumerable<T> things, Action<TRow, T> fill)
        {
            foreach (var row in rows.Shown)
                row.Dispose();
            rows.Show(things, (row, thing) =>
            {
                row.Initialize();
                fill(row, thing);
            });
        }

        public void Clear()
        {
            // Must come before HideAll, since Shown yields only active rows.
            foreach (var row in rows.Shown)
                row.Dispose();
            rows.HideAll();
        }
    }
}
