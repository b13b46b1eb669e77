namespace Zor.World;

/// <summary>What a foul cost the man who committed it.</summary>
public enum IncidentType
{
    None,
    Warning,
    YellowCard,
    SecondYellowCard,
    RedCard,
}
