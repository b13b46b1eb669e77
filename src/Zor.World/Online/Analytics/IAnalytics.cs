namespace Zor.World;

/// <summary>Writes down what users do.</summary>
public interface IAnalytics
{
    /// <param name="parameters">In this order; a function is a value that is worked out now.</param>
    void Log(string eventName, ReadOnlySpan<(string Name, object? Value)> parameters);
}
