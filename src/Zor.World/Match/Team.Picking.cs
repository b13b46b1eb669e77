namespace Zor.World;

/// <remarks>
/// Picking a side sets the career's random numbers to a seed of the day. Picks for a fixture leave them so, because the rest of the
/// preparation depends on it. All other picks restore them.
/// </remarks>
public sealed partial class Team
{
    internal const int PoorFitness = 69;

    public bool PickBestTeamIgnoreAvailability(Club club)
    {
        if (!CanSetBestTeamIgnoringAvailability(club.squad.players))
            return false;
        aim = AimWin;
        teamID = club.ID;
        formationid = club.TeamFormation;
        PickClubTeam(formationid, PickStrongest, -1, -1, false, true);
        return true;
    }

    /// <summary>Whether a club has a keeper and enough outfield players for a full side with substitutes.</summary>
    public static bool CanSetBestTeamIgnoringAvailability(List<int> clubPlayers)
    {
        int keepers = clubPlayers.Count(id => Game.playerData(id).IsGoalKeeper);
        return keepers > 0 && clubPlayers.Count - keepers >= FixtureClub.NumPlayers;
    }

    public void PickClubTeam(int formationid, int strength) => PickClubTeam(formationid, strength, -1, -1, false, false);

    /// <param name="tired">With how much fitness players are left out; less if they can still rest before the match.</param>
    public void PickClubTeam(
        int formationid,
        int strength,
        int compType,
        int compID,
        bool justFirstTeam,
        bool ignoreAvailability,
        int tired = PoorFitness
    )
    {
        int seed = Chance.GetSeed();
        PickFromClub(formationid, strength, compType, compID, justFirstTeam, ignoreAvailability, tired);
        Chance.SetSeed(seed);
    }

    /// <inheritdoc cref="PickClubTeam(int, int, int, int, bool, bool, int)"/>
    public static void PickInternationalTeam(
        Team team,
        int formationid,
        int strength,
        int compType,
        int compID,
        bool ignoreAvailability,
        int tired = PoorFitness
    )
    {
        int seed = Chance.GetSeed();
        PickFromNation(team, formationid, strength, compType, compID, ignoreAvailability, tired);
        Chance.SetSeed(seed);
    }

    /// <summary>Picks a side from any players, in the side's own formation. With few players the line-up gets shorter.</summary>
    public void PickTeamFromPlayerList(List<int> players)
    {
        lineup = new int[Math.Min(FixtureClub.NumPlayers, players.Count)];
        PickTeamFromPlayerList(players, formationid, PickStrongest, false, []);
    }

    public void PickTeamFromPlayerList(List<int> players, int formationId, int strength, bool restKeeper, List<int> unfitPlayers)
    {
        int seed = Chance.GetSeed();
        Pick(players.ConvertAll(Game.playerData), formationId, strength, restKeeper, unfitPlayers);
        Chance.SetSeed(seed);
    }

    private static RNG Chance => Game.GetInstance().Random;

    private void PickFromClub(
        int formationid,
        int strength,
        int compType,
        int compID,
        bool justFirstTeam,
        bool ignoreAvailability,
        int tired = PoorFitness
    )
    {
        var candidates = Candidates(compType, compID, justFirstTeam, ignoreAvailability);
        List<int> unfit = [];
        // Only the user's players can get this tired.
        if (!ignoreAvailability && Game.IsUserClub(teamID))
            foreach (var player in candidates)
                if (player.Fitness <= tired)
                    unfit.Add(player.Id);
        Pick(candidates, formationid, strength, compType == (int)CompetitionType.Cup || strength == PickRestAll, unfit);
    }

    private List<PlayerData> Candidates(int compType, int compID, bool justFirstTeam, bool ignoreAvailability)
    {
        var players = Squad.playerData;
        if (justFirstTeam)
            players.RemoveAll(player => !player.GetFirstTeam());
        if (!ignoreAvailability)
            players.RemoveAll(player => player.AbsenceFrom(compType, compID) != null);
        return players;
    }

    private static void PickFromNation(
        Team team,
        int formationid,
        int strength,
        int compType,
        int compID,
        bool ignoreAvailability,
        int tired = PoorFitness
    )
    {
        var candidates = Game.GetInternationalTeam(team.teamID)!.Squad.playerData;
        List<int> unfit = [];
        if (!ignoreAvailability)
        {
            candidates.RemoveAll(player => player.AbsenceFrom(compType, compID) != null);
            var nation = Game.GetInstance().InternationalController.PlayerController;
            foreach (var player in candidates)
                if (nation.CreateOrGetPlayer(player).Fitness <= tired)
                    unfit.Add(player.Id);
        }
        team.Pick(candidates, formationid, strength, strength == PickRestAll, unfit);
    }

    private void Pick(List<PlayerData> candidates, int formationId, int strength, bool restKeeper, List<int> unfitPlayers)
    {
        Array.Clear(lineup);
        Array.Clear(plyrating);
        new LineupPicker(
            candidates,
            FormationHelperFactory.GetFormationHelper((byte)formationId).formationPositions,
            lineup,
            plyrating
        ).Pick(strength, restKeeper, unfitPlayers);
    }
}
