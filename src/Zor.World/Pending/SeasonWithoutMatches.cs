namespace Zor.World;

/// <summary>What a player's value takes from the season until matches are played.</summary>
[Pending("Playing time, form and morale of players: their value is that of a season without matches.")]
public static class SeasonWithoutMatches
{
    public const double GameTimePercentage = 70;
    public const double Form = 7;
    public const float Morale = PlayerData.MoraleStart;
}
