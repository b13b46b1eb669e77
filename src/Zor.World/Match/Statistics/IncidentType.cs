namespace Zor.World;

/// <summary>The punishment for the player who committed a foul.</summary>
public enum IncidentType
{
    None,
    Warning,
    YellowCard,
    SecondYellowCard,
    RedCard,
}
