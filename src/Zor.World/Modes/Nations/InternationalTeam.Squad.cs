namespace Zor.World;

/// <remarks>Whom a country calls up.</remarks>
public partial class InternationalTeam
{
    public Fixture? NextFixure => Game.GetInstance().g_season.Schedule.GetNextFixtureForInternationalTeam(AssociationID);

    public bool IsUserManaged => Game.IsUserCountry(AssociationID);

    public bool IsCompatriot(PlayerData player) => player.CountryDataID == AssociationID;

    /// <summary>Names the squad before a break. The calendar stops for the user's team; the others decide at once.</summary>
    public void NameSquad()
    {
        if (IsUserManaged)
            InternationalController.Instance.RequestSquadConfirmation();
        else
            BuildSquad();
    }

    /// <summary>
    /// What the team is worth when tournaments choose their entrants. Other countries name a new squad before each break, but the user may
    /// confirm the same men for years, so what counts is the squad that he could name. Who is hurt today counts too, as in other squads.
    /// </summary>
    public int RatingAtBest =>
        IsUserManaged
            ? Math.Max(
                Rating,
                (int)ChooseSquad(ignoreAvailability: true).Select(id => (int)Game.playerData(id).RatingQuick).DefaultIfEmpty().Average()
            )
            : Rating;

    public void BuildSquad()
    {
        var called = ChooseSquad(ignoreAvailability: false);
        foreach (int id in Squad.players.Except(called).ToList())
            Squad.RemovePlayer(id, eSquadAction.Ignore);
        foreach (int id in called.Except(Squad.players).ToList())
        {
            Squad.AddPlayer(id, eSquadAction.Ignore);
            InternationalController.Instance.PlayerController.CreateOrGetPlayer(Game.playerData(id));
        }
    }

    /// <summary>
    /// Chooses the best for each position of the formation, then adds the best of the rest. Absent players only come in need.
    /// </summary>
    private List<int> ChooseSquad(bool ignoreAvailability)
    {
        var next = NextFixure;
        var called = new InternationalPlayerIdList();
        var available = PlayerList.AvailablePlayersForAssoc(AssociationID, next, ignoreAvailability);
        foreach (var (position, count) in FormationData.Formations[FormationID].SquadPositions.RequiredSquadPositions)
            called.AddRange(available.Where(player => ((PlayerPosition)player.Position & position) != 0).Take(count));
        called.AddRange(available);
        if (called.RequiresPlayers)
            called.AddRange(PlayerList.AvailablePlayersForAssoc(AssociationID, next, ignoreAvailability: true));
        return called.List;
    }

    public void BuildSquadIfNeeded()
    {
        if (!IsUserManaged && Squad.Count < MaxSquadSize)
            BuildSquad();
    }

    /// <summary>Chooses the squad again when injuries and bans have left too few players for the match.</summary>
    public void BuildSquadIfNeeded(Fixture fixture)
    {
        BuildSquadIfNeeded();
        if (!IsUserManaged && !HasEnoughPlayersAvailableForMatch(fixture))
            BuildSquad();
    }

    public bool HasEnoughPlayersAvailableForMatch(Fixture fixture) =>
        Squad.PlayersAvailableForNextMatchInternational(fixture) >= MinSquadSize;
}
