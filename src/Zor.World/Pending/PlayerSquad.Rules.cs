/*
 * Answers questions on the size and make-up of a squad by counting its players anew at each call,
 * and has the first contracts of all its players generated.
 */
namespace Zor.World;

/// <summary>What the rules of players ask of a squad. Each member goes when the squad's own rule comes.</summary>
public partial class PlayerSquad
{
    public bool IsSquadTooSmall => Count < MinSquadSize;
    public int GoalkeeperCount => playerData.Count(player => player.IsGoalKeeper);
    /// <summary>
    /// The age limits are strict: a player of 23 is not counted here, nor one of 30 below.
    /// </summary>
    public int Under23Count => playerData.Count(player => player.Age < 23);
    public int Over30Count => playerData.Count(player => player.Age > 30);
    public int Under21ActualCount => playerData.Count(player => player.Age < 21);
    /// <summary>
    /// Falls below zero in an overfull squad: a maximum of 30 and 32 players give -2.
    /// </summary>
    public int CapacityForTransferTier => Club.TransferTier.MaximumSquadSize - Count;

    /// <summary>
    /// One player is about to go, so the count must exceed the minimum: with a minimum of 18, 18
    /// players give false and 19 true. A goalkeeper also needs more keepers than
    /// RequiredMinKeepers.
    /// </summary>
    public bool CheckCanSparePlayer(PlayerData player) => Count > MinSquadSize && !(player.IsGoalKeeper && GoalkeeperCount <= RequiredMinKeepers);

    public bool CheckCanSparePlayerFromPosition(PlayerPosition playerPosition, int reputation) => !IsSquadTooSmall;

    public bool HasEnoughPlayers(PlayerData player) => !IsSquadTooSmall;

    public void Process()
    {
    }

    public void GeneratePlayerContracts(PlayerContractHelper playerContractHelper, int leagueStartYear)
    {
        foreach (var player in playerData)
        {
            // One helper serves the whole squad, so it must be set to this player before his
            // contract is generated.
            playerContractHelper.PlayerData = player;
            player.Contract.GenerateInitial(playerContractHelper, leagueStartYear);
        }
    }
}
