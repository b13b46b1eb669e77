namespace Zor.Core;

/// <summary>Waits for asynchronous work where the caller cannot.</summary>
public static class AsyncHelper
{
    /// <summary>
    /// Runs the work on the thread pool and waits for it. Never call it on the interface thread: the result may reach that thread as a
    /// message, which it could not read while it is waiting.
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
