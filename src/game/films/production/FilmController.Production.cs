/*
 * Carries a planned film through production. SetState stores the new state and then runs its step,
 * which updates set, theme, crew or resources and tells the listener. ResumeProduction picks up a
 * loaded film without those notices, and UnbindFilmReferences clears the marks that binding left.
 * The set has to be assigned before production starts or resumes, because the steps use Local
 * without a null check.
 */
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Films;

/// <content>The way from the building of the set to the release, and whom the film holds meanwhile.</content>
partial class FilmController
{
    public bool IsRecording => model.state == eFilmState.RECORDING;

    public bool HasFinishedProduction => model.state == eFilmState.RELEASE_READY;

    /// <summary>A film never goes back, and the states that it jumps over are left out.</summary>
    public void SetState(eFilmState state)
    {
        if (state <= model.state)
            return;
        // Stored before the step runs, so the step and the listener already see it. Going from
        // BUILDING_SET straight to RELEASE_READY calls EndRecording but not BeginRecording.
        model.state = state;
        switch (state)
        {
            case eFilmState.BUILDING_SET:
                BeginSetBuilding();
                break;
            case eFilmState.RECORDING:
                BeginRecording();
                break;
            case eFilmState.RELEASE_READY:
                EndRecording();
                break;
        }
    }

    /// <summary>Has everything produced at once.</summary>
    public void FinishFilm()
    {
        if (HasFinishedProduction)
            return;
        // The units are credited before the listener hears of the end. If that has already moved
        // the state, SetState does nothing.
        Resources.FinishProduction();
        SetState(eFilmState.RELEASE_READY);
    }

    /// <summary>Frees the crew, the set and the theme for the next film.</summary>
    public void UnbindFilmReferences()
    {
        foreach (var worker in Crew)
        {
            worker.MovieWorkerModel.SetPreselected(false);
            worker.MovieWorkerModel.SetFilmID(FilmModel.NoFilm);
            worker.MovieWorkerModel.SetFilmMainThematic(eThematicType.UNKNOWN);
        }
        // Set and theme are reached through the model, so this has to run before Dispose empties
        // it, or both would keep the film's id.
        AssignLocal(FilmModel.NoFilm, eThematicType.UNKNOWN, eThematicType.UNKNOWN);
        AssignMainTheme(FilmModel.NoFilm, eThematicState.UNLOCKED);
    }

    /// <summary>Goes on after loading. Nobody has to wait for the set a second time.</summary>
    internal void ResumeProduction()
    {
        BindFilmReferences();
        if (HasFinishedProduction)
        {
            Local!.ShowLocalReadyWidget();
            return;
        }
        // Written past SetState: a film saved in BUILDING_SET goes on as RECORDING, but
        // BeginRecording doesn't announce a start to crew and listener.
        model.state = eFilmState.RECORDING;
        Resources.RegisterFilmResourcesForProduction();
        Local!.ShowFilmInProcessWidget();
    }

    void BeginSetBuilding()
    {
        model.productionStartedTimestamp = time.RealTime;
        BindFilmReferences();
        SetFilmCosts();
        Campaigns.UpdateResourcePoints();
        Thematic.StartThematicBuildJob();
        Local!.ShowFilmInProcessWidget();
        listener.OnFilmSetBuildingStarted(this);
    }

    void BeginRecording()
    {
        Resources.RegisterFilmResourcesForProduction();
        SendEventToMovieWorkers(CrewEvents.RecordingStarted);
        Local!.ShowFilmInProcessWidget();
        listener.OnFilmRecordingStarted(this);
    }

    void EndRecording()
    {
        SendEventToMovieWorkers(CrewEvents.RecordingEnded);
        listener.OnFilmRecordingFinished(this);
    }

    void SetFilmCosts()
    {
        Resources.ProductionCost = Resources.GetFilmResourcesProductionCost();
        // Depends on the crew's wages and the set's bonus, and can't fall below 0: a cost of 1000
        // against a discount of 1200 is stored as 0.
        model.filmTotalProductionCost = GetTotalProductionCost();
    }

    void BindFilmReferences()
    {
        AssignLocal(ID, MainThematic, SubThematic);
        BindMovieWorkers();
        AssignMainTheme(ID, eThematicState.FILMING);
    }

    void BindMovieWorkers()
    {
        // Roles left empty are dropped from the model itself, so the list shrinks to the actors
        // who were hired.
        model.actors.RemoveAll(role => role is null);
        foreach (var actor in Actors)
            actor.actorModel.SetPreselected(false);
        foreach (var worker in Crew)
        {
            worker.MovieWorkerModel.SetFilmID(ID);
            worker.MovieWorkerModel.SetFilmMainThematic(MainThematic);
            worker.AssociatedZone.AssociateZone(Local);
        }
    }

    void AssignLocal(int filmID, eThematicType main, eThematicType sub)
    {
        Local?.Model.SetFilmID(filmID);
        Local?.ZoneThematicSet.SetMainThematic(main);
        Local?.ZoneThematicSet.SetSubThematic(sub);
    }

    void AssignMainTheme(int filmID, eThematicState state)
    {
        MainTheme?.SetThematicState(state);
        MainTheme?.Model.SetFilmID(filmID);
    }
}
