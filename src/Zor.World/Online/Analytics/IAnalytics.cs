namespace Zor.World;

/// <summary>Records what users do.</summary>
public interface IAnalytics
{
    /// <param name="parameters">
    /// Values with their names, in the order in which they are recorded. A function is called for its value.
    /// </param>
    void Log(string eventName, ReadOnlySpan<(string Name, object? Value)> parameters);
}
