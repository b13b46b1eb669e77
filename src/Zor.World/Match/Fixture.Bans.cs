namespace Zor.World;

/// <remarks>Bans after cards in matches of clubs.</remarks>
public partial class Fixture
{
    public const byte SuspensionMatchesTwoYellows = 1;
    public const byte SuspensionMatchesRedCard = 3;
    public const byte SuspensionMatchesCollectedYellows = 1;

    /// <summary>After this many yellow cards in a league season, a player is banned for a match.</summary>
    public const byte CollectedYellowsForSuspension = 5;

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
        foreach (var card in red)
            Ban(card.playerid, countYellowForPlayer(card.playerid) >= 2 ? SuspensionMatchesTwoYellows : SuspensionMatchesRedCard, false);
        foreach (var card in yellow.FindAll(HasCollectedTooMany))
            Ban(card.playerid, SuspensionMatchesCollectedYellows, true);

        void Ban(int player, int matches, bool hasCollectedYellows)
        {
            if (competitiontype != (int)CompetitionType.PreSeasonComp && Bans is { } bans)
                bans[player] = matches;
            if (managedClubIndex >= 0 && managedClubPlayerList!.Contains(player) && IsRecent(fixtureTime))
                MessageManager.PlayerBannedFromLastMatch(
                    player,
                    matches,
                    CompetitionID,
                    competitiontype,
                    OpponentId(managedClubId),
                    hasCollectedYellows
                );
        }
    }

    /// <summary>
    /// Whether a yellow card is one too many in a season. This match is not in the statistics yet. A player who was sent off already has
    /// his ban.
    /// </summary>
    private bool HasCollectedTooMany(GameEvent card)
    {
        if (competitiontype != (int)CompetitionType.League || red.Exists(sentOff => sentOff.playerid == card.playerid))
            return false;
        var player = Game.playerData(card.playerid);
        int before = player.HasCareerStats ? player.CareerStats.CurrentLeagueStats(CompetitionID)?.GetStat(StatType.Yellows) ?? 0 : 0;
        return (before + 1) % CollectedYellowsForSuspension == 0;
    }
}
