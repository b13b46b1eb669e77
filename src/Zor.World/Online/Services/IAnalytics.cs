namespace Zor.World;

/// <summary>Writes down what users do.</summary>
public interface IAnalytics
{
    void Log(string eventName, string details);
}
