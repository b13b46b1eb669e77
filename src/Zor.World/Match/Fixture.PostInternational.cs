namespace Zor.World;

/// <remarks>What a match of national teams changes.</remarks>
public partial class Fixture
{
    private const int LeastOfASquad = 19;

    public void PostMatchInternational()
    {
        InternationalManagerController.AdjustIntManagerConfidence(this);
        ProcessInternationalInjuries();
        bool counts = competitiontype != (int)CompetitionType.InternationalFriendly;
        if (counts)
        {
            ReduceInternationalMatchBans();
            ProcessInternationalSuspensions();
            InternationalPlayerCareerStatsManager.Instance.RecordAllPlayerStats(this);
        }
        if (!isPlayed)
            isPlayed = true;
        if (IsUserTeamInvolved)
            Game.GetInstance().NumGamesPlayedThisSave++;
        if (!counts)
            return;
        Competition.ProcessInternationalCompetitionFixture(this);
        TellOfInternationalBans();
    }

    /// <summary>Stores the injuries. A country with hardly enough players for its next match gets none, so that it can play.</summary>
    public void ProcessInternationalInjuries()
    {
        foreach (var entry in injury)
        {
            var player = Game.playerData(entry.playerid);
            if (Game.GetInternationalTeam(player.CountryDataID) is not { } team)
                continue;
            var next = FixtureListHelpers.GetNextFixtureForTeam(team.AssociationID, GameMode.International)?.fixture;
            if (next is not null && team.Squad.PlayersAvailableForNextMatchInternational(next) < LeastOfASquad)
                continue;
            Game.GetInstance().g_injuredPlayers.AddPlayerInjury(entry.playerid, Time, Time.AddDays(entry.length), entry.type);
            if (player.IsAtUserClub)
                player.ReduceFitnessForInjury(entry.length);
            if (player.IsAtUserClub || team.IsUserManaged)
                MessageManager.PlayerInjuredWithCountry(entry.playerid, entry, OpponentId(team.AssociationID));
        }
    }

    public void ReduceInternationalMatchBans()
    {
        var suspensions = Game.GetInstance().g_competitions[CompetitionID].Suspensions;
        suspensions.ReduceMatchBans(HomeInternationalTeam!.Squad.players);
        suspensions.ReduceMatchBans(AwayInternationalTeam!.Squad.players);
    }

    /// <summary>
    /// Tells the user which of his players are banned from his country's next match, as long as it has one in the tournament.
    /// </summary>
    private void TellOfInternationalBans()
    {
        var suspensions = Game.GetInstance().g_competitions[CompetitionID].Suspensions;
        foreach (int id in red.Concat(yellow).Select(card => card.playerid).Distinct().Where(suspensions.IsPlayerSuspended))
            if (Game.GetInternationalTeam(Game.playerData(id).CountryDataID) is { IsUserManaged: true, HasMatchesLeft: true } team)
                MessageManager.PlayerBannedWithCountry(
                    id,
                    suspensions.MatchBanCount(id),
                    CompetitionID,
                    OpponentId(team.AssociationID),
                    hasCollectedYellows: !WasPlayerSentOff(id)
                );
    }

    /// <summary>Sets the bans. The yellow cards of a player who was sent off don't count towards a further ban.</summary>
    public void ProcessInternationalSuspensions()
    {
        var suspensions = Game.GetInstance().g_competitions[CompetitionID].Suspensions;
        foreach (var card in red)
            if (countYellowForPlayer(card.playerid) > 0)
                suspensions.AddTwoYellowCardInMatchBan(card.playerid);
            else
                suspensions.AddRedCardBan(card.playerid);
        foreach (var card in yellow)
            if (!WasPlayerSentOff(card.playerid))
                suspensions.AddYellowCard(card.playerid);
    }
}
