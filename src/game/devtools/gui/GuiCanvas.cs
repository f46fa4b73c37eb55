using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.DevTools;

/// <summary>
/// Keeps the objects behind an immediate-mode overlay. A pass reuses those of the pass before by their type, name and parent, creates
/// the missing ones and destroys the rest, so an overlay that doesn't change costs no layout and no repaint.
/// </summary>
sealed class GuiCanvas : UIObject
{
    /// <summary>Above the game's menus and its start screen.</summary>
    const int LowestOrder = 2000;

    [ThreadStatic]
    static GuiCanvas? drawing;

    readonly Stack<Group> open = new();

    public GuiCanvas(GuiSkin skin, int order) : base("Gui", Anchors.BottomLeft)
    {
        Skin = skin;
        Add(new Canvas { SortingLayer = "Top", Order = LowestOrder + order });
        Add(new Unfiltered());
    }

    public static GuiCanvas Current => drawing ?? throw new InvalidOperationException("Controls can only be drawn in OnGUI.");

    public GuiSkin Skin { get; }

    /// <summary>Whether the next control stands beside its siblings.</summary>
    public bool IsInRow => open.Peek().Parent is UI.Row;

    public float ToUnits(float pixels) => pixels * TextStyles.Strong.Size / Skin.FontSize;

    public void Draw(Action pass)
    {
        drawing = this;
        Begin(this);
        try
        {
            pass();
        }
        finally
        {
            while (open.Count > 0)
                End();
            drawing = null;
        }
        Canvas!.PixelsPerUnit = 1 / ToUnits(1);
        Rect.SizeDelta = new Vector2(ToUnits(Engine.Screen.Width), ToUnits(Engine.Screen.Height));
    }

    /// <summary>The next object of the open group.</summary>
    public T Next<T>(string name, Func<T> make) where T : UIObject
    {
        var group = open.Peek();
        var next = group.Parent.Children.Skip(group.Used).OfType<T>().FirstOrDefault(child => child.Name == name);
        if (next is null)
        {
            next = make();
            next.Name = name;
            group.Parent.Add(next);
        }
        if (next.SiblingIndex != group.Used)
            next.MoveTo(group.Used);
        group.Used++;
        return next;
    }

    public void Begin(UIObject parent) => open.Push(new Group(parent));

    public void End()
    {
        var group = open.Pop();
        while (group.Parent.Children.Count > group.Used)
            group.Parent.Children[^1].Destroy();
    }

    sealed class Group(UIObject parent)
    {
        public UIObject Parent => parent;

        /// <summary>How many of the children this pass has drawn so far.</summary>
        public int Used { get; set; }
    }
}
