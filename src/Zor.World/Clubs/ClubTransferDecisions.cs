namespace Zor.World;

/// <summary>The places of its squad that a club wants to fill.</summary>
public sealed class ClubTransferDecisions
{
    private const int WantedAge = 22;
    private const int OldAge = 32;

    public List<TransferTarget> RequiredPositions { get; } = [];

    public Team? FirstTeam { get; private set; }

    /// <summary>The players outside the first team, including those who are out on loan.</summary>
    public List<PlayerData> PlayerSquadExcludingFirstTeam { get; private set; } = [];

    /// <summary>
    /// Works out which places the club wants to fill. The user decides for himself, and clubs whose league is not played need no plans.
    /// </summary>
    public void BuildList(Club clubData)
    {
        if (!clubData.IsClubPlayable || clubData.IsUserManaged)
            return;
        RequiredPositions.Clear();
        FirstTeam = new Team(clubData.ID);
        if (!FirstTeam.IsPicked)
            return;
        PlayerSquadExcludingFirstTeam = clubData.squad.AllPlayersData.Except(FirstTeam.teamPlayers).ToList();
        CheckForFormationRequirements(clubData);
        AddOldestAndWeakest(FirstTeam);
        AddRetiring(FirstTeam.teamPlayers);
        AddRetiring(PlayerSquadExcludingFirstTeam);
    }

    /// <summary>Restores a place to fill from a save.</summary>
    public void AddRequirement(ClubTransferRequirementsRec clubTransferRequirementsRec) =>
        RequiredPositions.Add(
            new TransferTarget
            {
                PlayerToReplace = Game.GetInstance().g_PlayerData.GetValueOrDefault(clubTransferRequirementsRec.PlayerToReplace),
                AdjustedRating = clubTransferRequirementsRec.Rating,
                Age = clubTransferRequirementsRec.Age,
                PositionInFormation = clubTransferRequirementsRec.PositionInFormation,
                Reason = (eTargetReason)clubTransferRequirementsRec.Reason,
            }
        );

    private void CheckForFormationRequirements(Club club)
    {
        foreach (var (position, count) in FormationData.Formations[club.TeamFormation].SquadPositions.RequiredSquadPositions)
            if (club.squad.CountPlayersInPositionInTop25(position) < count)
                RequiredPositions.Add(new TransferTarget { Age = WantedAge, Reason = eTargetReason.EmptyPosition });
    }

    private void AddOldestAndWeakest(Team team)
    {
        var weakest = TeamPlayerStrengthsRating.WeakestPlayer(team, team.FormationHelper, false);
        RequiredPositions.Add(weakest);
        var oldest = TeamPlayerStrengthsAge.OldestPlayer(team, team.FormationHelper, false);
        if (
            oldest.Age >= OldAge
            && oldest.PlayerToReplace != weakest.PlayerToReplace
            && oldest.PlayerToReplace != TeamPlayerStrengthsRating.StrongestPlayer(team, team.FormationHelper).PlayerToReplace
        )
            RequiredPositions.Add(oldest);
    }

    private void AddRetiring(List<PlayerData> players)
    {
        foreach (var player in players)
            if (player.IsRetiring)
                RequiredPositions.Add(
                    new TransferTarget
                    {
                        PlayerToReplace = player,
                        AdjustedRating = player.CacheRating,
                        Age = WantedAge,
                        PositionInFormation = player.Position,
                        Reason = eTargetReason.Retiring,
                    }
                );
    }
}
