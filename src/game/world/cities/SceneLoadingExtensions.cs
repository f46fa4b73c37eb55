using System.Collections;

namespace Orvanta.Cities;

public static class SceneLoadingExtensions
{
    /// <summary>Ends when the scene is in, or gone; it is looked for every so many seconds.</summary>
    public static Task Finish(this SceneLoading loading, Routines routines, double secondsBetweenLooks)
    {
        var end = new TaskCompletionSource();
        routines.Start(Watch());
        return end.Task;

        IEnumerator Watch()
        {
            while (!loading.IsDone)
                yield return Wait.Seconds(secondsBetweenLooks);
            if (loading.HasFailed)
                end.SetException(new InvalidOperationException("The scene can't be built."));
            else
                end.SetResult();
        }
    }
}
