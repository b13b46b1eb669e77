namespace Zor.World;

/// <remarks>Bans after cards in matches of clubs.</remarks>
public partial class Fixture
{
    public const byte SuspensionMatchesTwoYellows = 1;
    public const byte SuspensionMatchesRedCard = 3;

    /// <summary>
    /// The players who missed this match because of a ban. Players only talk about it in the hour after the match, so it is not saved.
    /// </summary>
    public IReadOnlyList<int> Banned { get; private set; } = [];

    private OrderedDictionary<int, int>? Bans => MatchBans.Of(competitiontype, CompetitionID, countryid);

    /// <summary>Takes one match off the bans of all players of both clubs.</summary>
    public void ReduceMatchBans()
    {
        if (
            (CompetitionType)competitiontype is CompetitionType.Friendly or CompetitionType.PreSeasonComp
            || Bans is not { Count: > 0 } bans
        )
            return;
        if (UserSide >= 0)
            Banned = [.. bans.Keys];
        ReduceMatchBan(bans, Club.GetPlayers(HomeTeamID).players);
        ReduceMatchBan(bans, Club.GetPlayers(AwayTeamID).players);
    }

    public static void ReduceMatchBan(OrderedDictionary<int, int> bans, List<int> players) =>
        players.ForEach(player => MatchBans.Serve(bans, player));

    /// <param name="managedClubIndex">The side of the user's club; -1 when it does not play. His list of players is null then.</param>
    public void ProcessSuspensions(DateTime fixtureTime, int managedClubIndex, short managedClubId, List<int>? managedClubPlayerList)
    {
        foreach (int player in red.Select(card => card.playerid))
        {
            int matches = countYellowForPlayer(player) >= 2 ? SuspensionMatchesTwoYellows : SuspensionMatchesRedCard;
            if (competitiontype != (int)CompetitionType.PreSeasonComp && Bans is { } bans)
                bans[player] = matches;
            if (managedClubIndex >= 0 && managedClubPlayerList!.Contains(player) && IsRecent(fixtureTime))
                MessageManager.PlayerBannedFromLastMatch(player, matches, CompetitionID, competitiontype, OpponentId(managedClubId));
        }
    }
}
