using System.Numerics;

namespace orvanta.gameeditor;

/// <summary>Recognizes a pointer that is held still for a second. Each press is judged once, when that second is over.</summary>
sealed class LongPress
{
    const float TOGGLE_PRESS_TIME = 1;
    const float MAX_PRESS_DISTANCE_SQR = 4;

    float pressTime;
    Vector2 startPressPosition;
    bool pressHandled;

    /// <returns>True in the frame in which a long press is recognized.</returns>
    public bool Update(FilteredInputModule input, float delta)
    {
        if (!input.IsPointerHeld)
        {
            (pressTime, pressHandled) = (0, false);
            return false;
        }
        if (pressTime == 0)
            startPressPosition = input.Position;
        pressTime += delta;
        if (pressHandled || pressTime < TOGGLE_PRESS_TIME)
            return false;
        pressHandled = true;
        return Vector2.DistanceSquared(input.Position, startPressPosition) < MAX_PRESS_DISTANCE_SQR;
    }
}
