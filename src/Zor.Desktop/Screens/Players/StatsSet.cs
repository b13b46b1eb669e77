namespace Zor.Desktop;

/// <summary>Which figures of a career are shown.</summary>
public enum StatsSet
{
    General,
    Attacking,
    Defending,
}
