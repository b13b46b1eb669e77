namespace Zor.Core;

/// <summary>Waits for asynchronous work where the caller cannot.</summary>
public static class AsyncHelper
{
    /// <summary>
    /// Runs the work on the thread pool and waits for it. The interface thread may not wait here:
    /// answers reach it as posted messages, and it would never read the one that it waits for.
    /// </summary>
    public static void RunSync(Func<Task> func)
    {
        RefuseInterfaceThread();
        Task.Run(func).GetAwaiter().GetResult();
    }

    /// <inheritdoc cref="RunSync(Func{Task})"/>
    public static T RunSync<T>(Func<Task<T>> func)
    {
        RefuseInterfaceThread();
        return Task.Run(func).GetAwaiter().GetResult();
    }

    private static void RefuseInterfaceThread()
    {
        if (SynchronizationContext.Current != null)
            throw new InvalidOperationException(
                "RunSync would block the interface thread, on which the answer may arrive; await the work instead."
            );
    }
}
