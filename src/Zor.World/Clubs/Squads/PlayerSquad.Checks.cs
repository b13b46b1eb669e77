namespace Zor.World;

public partial class PlayerSquad
{
    private const int GiantReputation = 20;
    private const int GoodReputation = 13;
    private const int NoSuchGroup = 9999;

    public bool IsSquadTooSmall => Count < MinSquadSize;

    /// <summary>Below 0 when there are more players than the club's tier holds.</summary>
    public int CapacityForTransferTier => Club.TransferTier.MaximumSquadSize - Count;

    /// <summary>Whether a match side with a keeper can be named for the next match.</summary>
    public bool CanSelectTeam(bool justFirstTeam)
    {
        var next = FixtureListHelpers.GetNextFixtureForTeam(ClubId, GameMode.Club)?.fixture;
        var available = playerData.FindAll(player => player.AbsenceFrom(next) == null && (!justFirstTeam || player.GetFirstTeam()));
        return available.Count >= FixtureClub.NumPlayers && available.Exists(player => player.IsGoalKeeper);
    }

    public int PlayersAvailableForNextMatchInternational(Fixture fixture) =>
        playerData.Count(player => player.AbsenceFromCountry(fixture) == null);

    /// <summary>Whether the squad can do without this player: it is large enough, or has enough others for his position.</summary>
    public bool HasEnoughPlayers(PlayerData player) =>
        !IsSquadTooSmall
        || (PlayerPosition)player.Position switch
        {
            var places when (places & PlayerPosition.GK) != 0 => NumKeepers >= 3,
            var places when (places & PlayerPosition.AnyDef) != 0 => NumDefenders >= 6,
            var places when (places & PlayerPosition.AnyMid) != 0 => NumMidfielders >= 8,
            var places when (places & PlayerPosition.AnyFwd) != 0 => NumForwards >= 5,
            _ => false,
        };

    public bool CheckCanSparePlayer(PlayerData player) =>
        Count > MinSquadSize && !(player.IsGoalKeeper && GoalkeeperCount <= RequiredMinKeepers);

    public int NumberOfPlayersRequiredForPosition(PlayerPosition positionMask, int reputation)
    {
        int[] required = reputation switch
        {
            GiantReputation => [3, 8, 9, 6],
            >= GoodReputation => [2, 7, 7, 4],
            _ => [1, 4, 4, 2],
        };
        return positionMask switch
        {
            PlayerPosition.GK => required[0],
            PlayerPosition.AnyDef => required[1],
            PlayerPosition.AnyMid => required[2],
            PlayerPosition.AnyFwd => required[3],
            _ => NoSuchGroup,
        };
    }

    public bool CheckCanSparePlayerFromPosition(PlayerPosition playerPosition, int reputation) =>
        CountPlayersByPos((int)playerPosition) > NumberOfPlayersRequiredForPosition(playerPosition, reputation);

    public bool NeedsPosition(ePlayerPosition primaryPosition) =>
        primaryPosition switch
        {
            ePlayerPosition.Goalkeeper => NumKeepers < RequiredMinKeepers,
            ePlayerPosition.Defender => NumDefenders < RequiredMinDefenders,
            ePlayerPosition.Midfielder => NumMidfielders < RequiredMinMidfielders,
            ePlayerPosition.Attacker => NumForwards < RequiredMinForwards,
            _ => throw new ArgumentException("Invalid position"),
        };
}
