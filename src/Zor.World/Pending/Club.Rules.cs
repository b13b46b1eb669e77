namespace Zor.World;

/// <summary>What the rules of players ask of a club. Each member goes when the club's own rule comes.</summary>
public partial class Club
{
    public byte AverageRating => (byte)Math.Round(AverageRatingPrecise);

    public float AverageRatingPrecise =>
        squad.playerData.Select(player => (float)player.RatingQuick).OrderDescending().Take(11).DefaultIfEmpty().Average();

    public int FanbaseSize => CurrentFanbase;
    public bool IsTransferWindowOpen => false;
    public bool IsLastDayOfTransferWindow => false;
    public TransferTier TransferTier => TransfersController.GetInstance().TransferTierList.list[transferTier];
    public bool IsClubForTopRespawns => League.IsTopDivision;
    public byte RandomRespawnPotential => TransferTier.RandomPotential;
    public int NumberOfLeagueGamesPlayed => -1;
    public int ClubPerformanceInLeague => 0;

    public int RatingInSquad(PlayerData playerData) => squad.players.Contains(playerData.Id)
        ? squad.playerData.Count(other => other.RatingQuick > playerData.RatingQuick)
        : -1;

    public bool EnsureSquadAdequatePosition(int playerPos, bool addRespawn) => squad.Count < 18;

    public bool CheckMaxFirstTeam() => squad.playerData.Count(player => player.IsFirstTeam) < Constants.NumFirstTeamPlayers;

    public bool CheckMinFirstTeam() => squad.playerData.Count(player => player.IsFirstTeam) > Constants.MinNumFirstTeamPlayers;

    public bool WillBuyPlayers(DateTime oneWeekAgo) => false;

    public void RebuildTransferDecisions()
    {
    }

    public void SetSquadNoAvailability(byte squadNo, bool available) => SetSquadNoAvailablity(ID, squadNo, available);

    public void RemovePlayer(int playerId, eSquadAction action) => squad.RemovePlayer(playerId, action);

    public void PlayerLeftClub(PlayerData playerData, eType type, bool refreshClub) => SetSquadNoAvailability(playerData.SquadNo, true);

    public void SignedPlayer(TransferPlayer transferPlayer) => transferPlayer.playerData.Contract.CreateNew(transferPlayer.ContractInfo);

    public void SoldPlayer(TransferPlayer transferPlayer)
    {
    }

    public void RetirePlayer(PlayerData playerData)
    {
        transferlist.Remove(playerData.Id);
        squad.RemovePlayer(playerData.Id, eSquadAction.Retired);
        SetSquadNoAvailability(playerData.SquadNo, true);
    }

    public void PlayerLeaveFromLoan(PlayerData playerData)
    {
        RemovePlayer(playerData.Id, eSquadAction.LoanComplete);
        PlayerLeftClub(playerData, eType.LoanReturn, true);
    }

    public void PlayerReturnFromLoan(PlayerData playerData) => squad.AddPlayer(playerData.Id, eSquadAction.LoanedIn);

    public void ProcessUnmanagedClubContracts(PlayerContractHelper helper)
    {
        if (IsUserManaged)
            return;
        helper.SetupClub(PlayerData.GetTeamRatingMultiplier(AverageRating), AverageRating);
        foreach (var player in squad.playerData.Where(player => !player.IsOnLoan))
            player.TryGiveUnmanagedClubPlayerNewContract(helper);
    }
}
