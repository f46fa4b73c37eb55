using System.Numerics;

namespace Orvanta.Engine;

/// <summary>
/// Dispatches the window's input to the interface, with the mouse acting as a touch. A filter can restrict input to a single object,
/// for tutorial steps and while menus move.
/// </summary>
public sealed class FilteredInputModule
{
    /// <summary>Matches no object's name, so that nothing is clickable.</summary>
    public const string LockMarker = "INPUT_LOCKED_000_X";

    /// <summary>How far the pointer goes, in pixels, before it pulls what can be dragged.</summary>
    const float DragStart = 6;

    /// <summary>How far it may slip during a click, in inches, where there is nothing to drag.</summary>
    const float LongestSlip = .5f;

    /// <summary>
    /// Seconds after a click in which another one at its place belongs to it. With the time that a click takes, that is the usual half
    /// second; whoever has seen the next button and clicks it needs longer.
    /// </summary>
    const double DoubleClick = .4;

    readonly GameEngine engine;
    readonly Queue<Action> arrived = new();
    readonly HashSet<Key> keysDown = [];
    readonly HashSet<PointerButton> buttonsUp = [];
    readonly List<SceneObject> under = [];
    PointerEvent? pointer;
    SceneObject? pressed;
    SceneObject? hovered;
    SceneObject? dragged;
    ITyped? keyboardOwner;
    Vector2 lastClick;
    double lastClickEnd = double.NegativeInfinity;

    /// <summary>Where the second half of a double click holds the screen: if the finger moves on, it pulls after all.</summary>
    Vector2? ignoredPress;

    bool hasScreenChanged;
    bool isDragging;
    bool isHoverStale;

    internal FilteredInputModule(GameEngine engine)
    {
        this.engine = engine;
        Gestures = new Gestures(this, engine.Screen);
    }

    /// <summary>The name of the only object that may be clicked; nothing or empty means all.</summary>
    public string? clickableObject { get; set; }

    /// <summary>Names of objects that may be pressed as well, but whose click does nothing then.</summary>
    public string[]? clickableWithoutCallbackObjects { get; set; }

    /// <summary>A press reached a clickable object while the filter was set.</summary>
    public Action? onTouchHandled { get; set; }

    /// <summary>A press was turned away by the filter.</summary>
    public Action? onTouchUnhandled { get; set; }

    public bool isFilterEnabled => !string.IsNullOrEmpty(clickableObject);

    public Gestures Gestures { get; }

    /// <summary>Where the pointer is, in pixels.</summary>
    public Vector2 Position { get; private set; }

    public bool IsPointerHeld => pointer is not null;

    /// <summary>
    /// Whether the last press was the second half of a double click: what the first half has brought under the finger wasn't meant. Of many
    /// quick clicks it is every other one, so whoever goes on clicking gets through.
    /// </summary>
    public bool IsDoubleClick { get; private set; }

    /// <summary>The finger came down in this frame.</summary>
    public bool HasPressed { get; private set; }

    /// <summary>The finger came down or went up in this frame.</summary>
    public bool HasTouched { get; private set; }

    /// <summary>In pixels: a press that goes farther is a drag.</summary>
    float ClickRange => dragged is null ? engine.Screen.DotsPerInch * LongestSlip : DragStart;

    /// <summary>Whether any part of the interface lies at this pixel of the window.</summary>
    public bool IsOverInterfaceAt(Vector2 pixel) => engine.Interface.Pick(pixel) is not null;

    /// <summary>While menus come and go.</summary>
    public void Lock() => (clickableObject, hasScreenChanged) = (LockMarker, true);

    public void Unlock() => clickableObject = null;

    /// <summary>Whether a click on this object does what it is there for.</summary>
    public bool RunsCallbackOf(SceneObject target) => !IsFiltered(target) || target.Name == clickableObject;

    public bool IsKeyDown(Key key) => keysDown.Contains(key);

    /// <summary>Whether the button was released in this frame.</summary>
    public bool IsButtonUp(PointerButton button) => buttonsUp.Contains(button);

    /// <summary>Sets or clears the keyboard focus.</summary>
    public void GiveKeyboard(ITyped? owner)
    {
        if (keyboardOwner == owner)
            return;
        var before = keyboardOwner;
        keyboardOwner = owner;
        before?.OnKeyboardLost();
    }

    // Input is queued here, and dispatched in order in the next frame.

    public void PointerDown(Vector2 pixel) => arrived.Enqueue(() => Press(pixel));

    public void PointerMove(Vector2 pixel) => arrived.Enqueue(() => Move(pixel));

    public void PointerUp(Vector2 pixel) => arrived.Enqueue(() => Release(pixel));

    /// <summary>The release of the middle or right button; the left one comes through <see cref="PointerUp"/>.</summary>
    public void ButtonUp(PointerButton button) => arrived.Enqueue(() => buttonsUp.Add(button));

    public void Wheel(Vector2 pixel, float steps) => arrived.Enqueue(() => Turn(pixel, steps));

    /// <summary>Whoever has the keyboard hears it alone: the escape that ends a title must not close the menu around it.</summary>
    public void KeyDown(Key key) => arrived.Enqueue(() =>
    {
        if (keyboardOwner is not null && key != Key.F1)
            keyboardOwner.OnKey(key);
        else
            keysDown.Add(key);
    });

    public void Type(char letter) => arrived.Enqueue(() => keyboardOwner?.OnTyped(letter));

    internal void Update()
    {
        for (var left = arrived.Count; left > 0; left--)
        {
            try
            {
                arrived.Dequeue()();
            }
            catch (Exception error)
            {
                engine.Log.Exception(error);
            }
        }
        if (isHoverStale && pointer is null)
            Hover();
    }

    internal void EndFrame()
    {
        keysDown.Clear();
        buttonsUp.Clear();
        HasTouched = HasPressed = false;
    }

    /// <summary>Sends the exit event to an object that is being deactivated, while it can still react.</summary>
    internal void Leave(SceneObject leaving)
    {
        if (pointer is not null && under.Remove(leaving))
            Notify<IPointerExit>(leaving, listener => listener.OnPointerExit(pointer.Renew()));
        if (hovered == leaving)
            HoverOver(null);
        if (pressed == leaving)
            pressed = null;
        if (dragged == leaving)
            dragged = null;
        if (keyboardOwner is Component field && field.Object == leaving)
            GiveKeyboard(null);
    }

    /// <param name="isPull">Whether it drags something, and clicks nothing.</param>
    void Press(Vector2 pixel, bool isPull = false)
    {
        HasTouched = HasPressed = true;
        (Position, ignoredPress) = (pixel, null);
        var followsClick = engine.Time.RealTimeSinceStart < lastClickEnd + DoubleClick && Gestures.IsTap(lastClick, pixel);
        // Some people double-click everything. When the first half has opened or closed a menu, the second was meant for what is gone.
        if (followsClick && hasScreenChanged && !isPull)
        {
            ignoredPress = pixel;
            return;
        }
        var target = engine.Interface.Pick(pixel);
        if (keyboardOwner is Component field && target?.GetInParents<ITyped>() != field)
            GiveKeyboard(null);
        pointer = new PointerEvent { PressPosition = pixel, Position = pixel, Pressed = target };
        isDragging = false;
        Gestures.Press(pixel);

        var listener = isPull ? null : FindListener(target);
        if (IsFiltered(target) && !MayPress(listener))
        {
            onTouchUnhandled?.Invoke();
            return;
        }
        IsDoubleClick = followsClick && !IsDoubleClick;
        (lastClick, hasScreenChanged) = (pixel, false);
        EnterWhatLiesUnder(target);
        pressed = listener;
        dragged = (target?.GetInParents<IDragged>() as Component)?.Object;
        Notify<IPointerDown>(pressed, down => down.OnPointerDown(pointer.Renew()));
    }

    void Move(Vector2 pixel)
    {
        // What moves can't be pulled, nor what lies behind it.
        if (ignoredPress is { } start && !Gestures.IsTap(start, pixel) && clickableObject != LockMarker)
            Press(start, isPull: true);
        var before = Position;
        Position = pixel;
        isHoverStale = true;
        if (pointer is null)
            return;
        pointer.Position = pixel;
        pointer.Delta = pixel - before;
        if (pressed is not null || under.Count > 0)
            EnterWhatLiesUnder(engine.Interface.Pick(pixel));
        if (!isDragging && Vector2.Distance(pixel, pointer.PressPosition) >= ClickRange)
        {
            isDragging = true;
            Notify<IDragged>(dragged, drag => drag.OnDragStarted(pointer.Renew()));
        }
        if (isDragging)
            Notify<IDragged>(dragged, drag => drag.OnDragged(pointer.Renew()));
        Gestures.Move(pixel);
    }

    void Release(Vector2 pixel)
    {
        ignoredPress = null;
        if (pointer is null)
            return;
        HasTouched = true;
        buttonsUp.Add(PointerButton.Left);
        if (pixel != Position)
            Move(pixel);
        var target = pressed;
        var isClick = target is not null && under.Contains(target) && !isDragging;
        Notify<IPointerUp>(target, up => up.OnPointerUp(pointer.Renew()));
        if (isDragging)
            Notify<IDragged>(dragged, drag => drag.OnDragEnded(pointer.Renew()));
        if (isClick && target!.IsAlive && RunsCallbackOf(target))
            Notify<IPointerClick>(target, click => click.OnPointerClick(pointer.Renew()));
        if (target is not null && IsFiltered(target))
            onTouchHandled?.Invoke();
        EnterWhatLiesUnder(null);
        lastClickEnd = isDragging ? double.NegativeInfinity : engine.Time.RealTimeSinceStart;
        (pointer, pressed, dragged, isHoverStale) = (null, null, null, true);
        Gestures.Release(pixel);
    }

    void Turn(Vector2 pixel, float steps)
    {
        Position = pixel;
        if (engine.Interface.Pick(pixel) is { } target)
            target.GetInParents<IWheelTurned>()?.OnWheelTurned(steps);
        else
            Gestures.Turn(steps);
    }

    bool IsFiltered(SceneObject? target) => isFilterEnabled && target?.GetInParents<Unfiltered>() is null;

    /// <summary>Without a filter everything may be pressed; with one, only what it names.</summary>
    bool MayPress(SceneObject? target) =>
        !IsFiltered(target)
        || target is not null && (target.Name == clickableObject || clickableWithoutCallbackObjects?.Contains(target.Name) == true);

    /// <summary>The nearest ancestor with a press listener.</summary>
    static SceneObject? FindListener(SceneObject? target)
    {
        for (var at = target; at is not null; at = at.Parent)
            if (at.Get<IPointerDown>() is not null || at.Get<IPointerClick>() is not null)
                return at;
        return null;
    }

    void Hover()
    {
        isHoverStale = false;
        var target = engine.Interface.Pick(Position);
        HoverOver(FindListener(target));
        Gestures.HoverOver(target is null ? Position : null);
    }

    void HoverOver(SceneObject? target)
    {
        if (!MayPress(target))
            target = null;
        if (target == hovered)
            return;
        var before = hovered;
        hovered = target;
        Notify<IHovered>(before, listener => listener.OnHoverChanged(false));
        Notify<IHovered>(target, listener => listener.OnHoverChanged(true));
    }

    void EnterWhatLiesUnder(SceneObject? target)
    {
        for (var i = under.Count - 1; i >= 0; i--)
        {
            if (i >= under.Count || target is not null && IsWithin(target, under[i]))
                continue;
            var left = under[i];
            under.RemoveAt(i);
            Notify<IPointerExit>(left, exit => exit.OnPointerExit(pointer!.Renew()));
        }
        for (var at = target; at is not null; at = at.Parent)
        {
            if (under.Contains(at))
                continue;
            under.Add(at);
            Notify<IPointerEnter>(at, enter => enter.OnPointerEnter(pointer!.Renew()));
        }
    }

    static bool IsWithin(SceneObject target, SceneObject outer)
    {
        for (var at = target; at is not null; at = at.Parent)
            if (at == outer)
                return true;
        return false;
    }

    /// <summary>A listener's exception is logged, so that the other listeners still get the release.</summary>
    void Notify<T>(SceneObject? target, Action<T> notify) where T : class
    {
        if (target is null)
            return;
        foreach (var component in target.Components.ToArray())
        {
            if (component is not T listener || !component.IsActiveAndEnabled)
                continue;
            try
            {
                notify(listener);
            }
            catch (Exception error)
            {
                engine.Log.Exception(error);
            }
        }
    }
}
