namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Events of the films that tutorials and their dialogs wait for.</summary>
public static class TutorialConstants
{
    public const string StepFilmCompleted = "FILM_COMPLETED_EVENT";
    public const string MENU_ANIMATION_FINISHED = "MENU_ANIMATION_FINISHED";
}
