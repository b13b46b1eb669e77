namespace Zor.World;

/// <remarks>What cards cost in the matches of clubs.</remarks>
public partial class Fixture
{
    public const byte SuspensionMatchesTwoYellows = 1;
    public const byte SuspensionMatchesRedCard = 3;
    public const byte SuspensionMatchesCollectedYellows = 1;

    /// <summary>Every so many yellow cards of a league's season cost a match.</summary>
    public const byte CollectedYellowsForSuspension = 5;

    /// <summary>Who missed this match because of a ban. Players ask about a match in the hour after it, so this is not kept.</summary>
    public IReadOnlyList<int> Banned { get; private set; } = [];

    private OrderedDictionary<int, int>? Bans => MatchBans.Of(competitiontype, CompetitionID, countryid);

    /// <summary>One match served by everybody of both clubs who is banned.</summary>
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

    /// <param name="managedClubIndex">The side of the user's club, -1 when it does not play; his players are then unknown.</param>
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

    /// <summary>This match is not counted yet. Who was sent off in it has his ban already.</summary>
    private bool HasCollectedTooMany(GameEvent card)
    {
        if (competitiontype != (int)CompetitionType.League || red.Exists(sentOff => sentOff.playerid == card.playerid))
            return false;
        var player = Game.playerData(card.playerid);
        int before = player.HasCareerStats ? player.CareerStats.CurrentLeagueStats(CompetitionID)?.GetStat(StatType.Yellows) ?? 0 : 0;
        return (before + 1) % CollectedYellowsForSuspension == 0;
    }
}
