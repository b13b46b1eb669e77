namespace Zor.World;

/// <remarks>
/// Keeps the user able to play: two keepers, 22 players of his own and a first team of 22. Players who will be back for the next match
/// count.
/// </remarks>
public partial class PlayerSquad
{
    private const int FirstTeamSize = 22;

    public void HealthCheck()
    {
        var next = FixtureListHelpers.GetNextFixtureForTeam(ClubId, GameMode.Club)?.fixture;
        var members = playerData;
        var available = members.FindAll(player => player.IsBackFor(next));
        var spare = available.Where(player => !player.GetFirstTeam()).OrderByDescending(player => player.RatingQuick).ToList();
        int firstTeam = available.Count - spare.Count;
        int firstTeamKeepers = available.Count(player => player.IsGoalKeeper && player.GetFirstTeam());
        int loaned = members.Count(player => player.IsOnLoan);
        int ownKeepers = available.Count(player => player.IsGoalKeeper) - members.Count(player => player.IsOnLoan && player.IsGoalKeeper);
        int own = members.Count - loaned;

        if (ownKeepers <= 1)
        {
            AddNewcomer(PlayerPosition.GK, new(SquadGapKind.Keepers, ownKeepers, RequiredMinKeepers));
            own++;
        }
        for (; firstTeamKeepers <= 1 && spare.Find(player => player.IsGoalKeeper) is { } keeper; firstTeamKeepers++)
        {
            // The best men may have filled the first team, and keepers are often weaker. No keeper makes way for another one.
            if (members.Count(player => player.IsFirstTeam) == Constants.NumFirstTeamPlayers)
                members.Where(player => player.IsFirstTeam && !player.IsGoalKeeper).MinBy(player => player.Rating)?.SetReserveTeam();
            keeper.SetFirstTeam();
            spare.Remove(keeper);
            firstTeam++;
        }
        for (; own < MinSquadSize; own++)
            AddNewcomer(
                (PlayerPosition)Constants.outfieldPos[Random.GetRand() % Constants.outfieldPos.Length],
                new(SquadGapKind.OwnPlayers, own, MinSquadSize)
            );
        foreach (var player in spare.Take(FirstTeamSize - firstTeam))
            player.SetFirstTeam();

        void AddNewcomer(PlayerPosition position, SquadGap gap)
        {
            if (GetNewcomer(position, gap) is not 0 and var id)
                spare.Add(Game.playerData(id));
        }
    }

    /// <summary>Signs a newcomer for a player who retires and can't be spared.</summary>
    public void PlayerRetiredFromUserClub(PlayerData retiringPlayerData)
    {
        if (retiringPlayerData.IsGoalKeeper && GoalkeeperCount < RequiredMinKeepers)
            GetNewcomer(PlayerPosition.GK, new(SquadGapKind.Keepers, GoalkeeperCount, RequiredMinKeepers));
        else if (IsSquadTooSmall)
            GetNewcomer((PlayerPosition)Helpers.GetPlayerBasicPositionMask(retiringPlayerData.FavouredPosition()), OwnGap(leaving: 1));
    }

    /// <param name="leaving">How many players of the squad are about to leave.</param>
    internal SquadGap OwnGap(int leaving = 0) =>
        new(SquadGapKind.OwnPlayers, playerData.Count(player => !player.IsOnLoan) - leaving, MinSquadSize);

    private int GetNewcomer(PlayerPosition position, SquadGap gap) =>
        PlayerRespawnController.GiveRespawnToManagedClub(ClubId, (int)position, gap);
}
