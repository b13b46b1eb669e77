namespace Zor.World;

/// <summary>What rules take from the season until matches are played.</summary>
[Pending("Matches: no club has played one, and nobody has played a minute.")]
public static class SeasonWithoutMatches
{
    public static int RecentMinutesPlayed(PlayerData player, DateTime since) => 0;
}
