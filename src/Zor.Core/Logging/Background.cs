namespace Zor.Core;

/// <summary>Runs work in the background. If it fails, that is logged.</summary>
public static class Background
{
    /// <summary>Runs the work on a worker thread.</summary>
    /// <returns>A task that ends when the work does, and never fails itself.</returns>
    public static Task Run(Action work) => Watch(Task.Run(work));

    /// <inheritdoc cref="Run(Action)"/>
    public static Task Run(Func<Task> work) => Watch(Task.Run(work));

    /// <summary>
    /// Begins work in the background whose result the caller needs later. If something else fails before that, the result is not needed,
    /// and then its own failure is ignored.
    /// </summary>
    /// <returns>A task that throws the exception when its result is read.</returns>
    public static Task<T> Ahead<T>(Func<T> work)
    {
        var task = Task.Run(work);
        _ = task.ContinueWith(failed => failed.Exception, TaskContinuationOptions.OnlyOnFaulted);
        return task;
    }

    /// <summary>Logs the failure of a task that is already running.</summary>
    public static async Task Watch(Task task)
    {
        try
        {
            await task.ConfigureAwait(false);
        }
        catch (OperationCanceledException)
        {
            Debug.Log("Background work was cancelled");
        }
        catch (Exception fault)
        {
            Debug.LogException(fault);
        }
    }
}
