/*
 * Keeps one portrait for each character id, made of a widget and a displayer from two pools.
 * ShowCharacter spawns both only for an id that has no portrait yet, and otherwise gives the
 * present one its new pose. HideCharacter slides a portrait out, and Release then returns both
 * parts. Initialize has to run before the first ShowCharacter, because it makes the pools.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>A place above the message box at which portraits come in or stand.</summary>
public readonly record struct PairAlignmentRect(eCharacterAlignment key, RectTransform value);

/// <summary>The portraits of those who take part in a dialog: they come in, take their places and leave.</summary>
public sealed class DialogPopupCharactersContent : Component
{
    const int PoolSize = 2;

    readonly Dictionary<string, DialogCharacterWidget> activePortraits = [];
    /// <summary>
    /// Inactive, so that displayers lying in it aren't seen; DialogCharacterWidget.Initialize moves
    /// one into its portrait when it is needed.
    /// </summary>
    readonly UIObject displayersContainer = new("Displayers") { IsActive = false };
    readonly UIObject portraitsContainer = new("Portraits", Anchors.Fill);

    /// <summary>
    /// If a portrait were 400 wide, newcomers would start 100 outside the left or right edge, or
    /// 100 lower in the middle, and the places to stand would lie 220 inside the edges.
    /// </summary>
    readonly PairAlignmentRect[] entryPoints = Points(-DialogLook.PortraitWidth / 4, -DialogLook.PortraitWidth / 4);
    readonly PairAlignmentRect[] alignmentPoints = Points(DialogLook.PortraitWidth * .55f, 0);

    InternalPool<DialogCharacterDisplayer>? displayersPool;
    InternalPool<DialogCharacterWidget>? portraitsPool;

    public UIObject Build()
    {
        var area = new UIObject("Characters") { this, displayersContainer, portraitsContainer };
        // The points get the same area as parent that the portraits' container fills, so their
        // anchors and positions can be copied to a portrait unchanged.
        foreach (var point in entryPoints.Concat(alignmentPoints))
            area.Add(point.value.Object);
        return area;
    }

    public void Initialize()
    {
        displayersPool = new(DialogCast.DisplayerTemplate, displayersContainer, PoolSize);
        portraitsPool = new(DialogCharacterWidget.Template, portraitsContainer, PoolSize);
        activePortraits.Clear();
    }

    public void Dispose()
    {
        // Has to come first, since Release still needs both pools to take the portraits back.
        ClearAll();
        displayersPool?.Dispose();
        portraitsPool?.Dispose();
    }

    public void ShowCharacter(DialogCharacterData data)
    {
        if (!activePortraits.TryGetValue(data.characterId, out var portrait))
        {
            portrait = activePortraits[data.characterId] = portraitsPool!.Spawn();
            portrait.Initialize(displayersPool!.Spawn());
            // Only a newcomer is put at the entry point; somebody already present moves on from
            // the current place, and data.entryPoint is ignored.
            portrait.SetOnEntryPoint(Find(entryPoints, data.entryPoint));
        }
        portrait.Refresh(data, Find(alignmentPoints, data.alignment));
    }

    public void HideCharacter(string characterId, eCharacterAlignment exitPoint)
    {
        // The id is freed before the portrait has left, so showing the same character meanwhile
        // spawns a new portrait instead of catching the leaving one. An id without a portrait is
        // ignored.
        if (activePortraits.Remove(characterId, out var portrait))
            portrait.Hide(Find(entryPoints, exitPoint), () => Release(portrait));
    }

    /// <summary>Everybody is gone at once.</summary>
    public void ClearAll()
    {
        foreach (var portrait in activePortraits.Values)
            Release(portrait);
        activePortraits.Clear();
    }

    void Release(DialogCharacterWidget portrait)
    {
        // The displayer goes back first, while the portrait still holds it; after that, either can
        // be spawned for somebody else.
        portrait.Dispose(displayersPool!);
        portraitsPool!.Despawn(portrait);
    }

    /// <summary>
    /// Array.Find would give an empty struct with a null value for a missing key, so Points needs
    /// an entry for each eCharacterAlignment.
    /// </summary>
    static RectTransform Find(PairAlignmentRect[] points, eCharacterAlignment alignment) =>
        Array.Find(points, point => point.key == alignment).value;

    /// <param name="inside">From the sides of the box towards its middle.</param>
    /// <param name="middleHeight">Whoever comes in at the middle rises from behind the box.</param>
    static PairAlignmentRect[] Points(float inside, float middleHeight) =>
    [
        Point(eCharacterAlignment.Left, Anchors.BottomLeft, inside, 0),
        Point(eCharacterAlignment.Right, Anchors.BottomRight, -inside, 0),
        Point(eCharacterAlignment.Center, Anchors.Bottom, 0, middleHeight),
    ];

    static PairAlignmentRect Point(eCharacterAlignment alignment, Anchors anchors, float x, float y) =>
        new(alignment, new UIObject($"{alignment}Point", anchors, position: new Vector2(x, y - DialogLook.PortraitOverlap)).Rect);
}
