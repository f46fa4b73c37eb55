using System.Numerics;

namespace Orvanta.Kinetra.UI;

/// <summary>Takes the room that is left, and shows a picture in its middle as large as fits there.</summary>
public sealed class Proportioned : UIObject
{
    /// <param name="aspect">The picture's width by its height.</param>
    /// <param name="inTall">Room kept free around the picture in a tall window, for what hangs on it.</param>
    /// <param name="inWide">The same in a wide window.</param>
    public Proportioned(UIObject picture, float aspect, Padding inTall = default, Padding inWide = default) : base("Proportioned")
    {
        Add(new FitLayout(picture, aspect, inTall, inWide));
        Add(picture);
        this.Grow();
    }

    sealed class FitLayout(UIObject picture, float aspect, Padding inTall, Padding inWide) : Component, ILayout
    {
        public Vector2 Measure(UIObject parent, float availableWidth) => Vector2.Zero;

        public void Arrange(UIObject parent)
        {
            var margin = Engine.Screen.IsLandscape ? inWide : inTall;
            var room = Vector2.Max(Vector2.Zero, parent.Rect.Size - new Vector2(margin.Width, margin.Height));
            var size = new Vector2(aspect, 1) * Math.Min(room.Y, room.X / aspect);
            LayoutPass.Place(picture, new Vector2(margin.Left, margin.Top) + (room - size) / 2, size);
        }
    }
}
