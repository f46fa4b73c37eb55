/*
 * Answers the navigation events of one test unit: a completed walk or an error sends it to a new
 * random point, the error being logged first, and a completed segment turns it towards the next.
 */
using System.Numerics;
using Orvanta.UnitWalk;

namespace Orvanta.Walk.Tests;

/// <summary>Keeps a test unit walking for ever.</summary>
public sealed class WalkTestEventListener(WalkTestUnitController unitController) : INavigationEventsListener
{
    public void OnNavigationCompleted() => unitController.GoToRandomPoint();

    public void OnNavigationSegmentCompleted(Vector3 directionNextPoint) => unitController.LookAt(directionNextPoint);

    public void OnNavigationError(string errorMessage)
    {
        unitController.Engine.Log.Error("Navigation error -> " + errorMessage);
        unitController.GoToRandomPoint();
    }
}
