namespace Zor.Core;

/// <summary>Starts work that nobody waits for, so that its failure still reaches the log.</summary>
public static class Background
{
    /// <summary>Runs the work on a worker thread.</summary>
    /// <returns>A task that ends with the work and never fails.</returns>
    public static Task Run(Action work) => Watch(Task.Run(work));

    /// <inheritdoc cref="Run(Action)"/>
    public static Task Run(Func<Task> work) => Watch(Task.Run(work));

    /// <summary>Begins something whose result the caller needs in a moment, and does not once anything else has failed.</summary>
    /// <returns>A task that tells its failure only to the one who asks for the result.</returns>
    public static Task<T> Ahead<T>(Func<T> work)
    {
        var task = Task.Run(work);
        _ = task.ContinueWith(failed => failed.Exception, TaskContinuationOptions.OnlyOnFaulted);
        return task;
    }

    /// <summary>Looks after a task that has been started already.</summary>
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
