namespace Zor.World;

/// <summary>Carries out a transfer that has been agreed.</summary>
public partial class TransferPlayer : TransferBase
{
    private const int UndisclosedChance = 15;

    public TransferPlayer() { }

    public TransferPlayer(TransferBase transferBase, ContractInfo contractInfoInfo)
    {
        Copy(transferBase);
        ContractInfo = contractInfoInfo;
    }

    /// <summary>The contract that the player signs.</summary>
    public ContractInfo ContractInfo { get; set; } = new();

    /// <summary>Whether the player still belongs to the selling club and is not on loan elsewhere.</summary>
    public bool CanComplete => playerData.ClubId == ClubBidToId && !IsOnLoanElsewhere;

    private bool IsOnLoanElsewhere => playerData.IsOnLoan && Type is not (eType.Loan or eType.Respawn or eType.FreeAgent);

    public bool CompletePossibleUndisclosedDeal(bool refreshClub)
    {
        IsUndisclosed = Game.GetInstance().Random.GetRand(0, 100) < UndisclosedChance;
        return CompleteDeal(refreshClub);
    }

    /// <summary>Carries out the transfer; false, without any change, when the player is no longer at the selling club.</summary>
    public bool CompleteDeal(bool refreshClub)
    {
        Debug.Assert(Type != eType.LoanReturn, "Players return from loans another way");
        var player = playerData;
        if (player.ClubId != ClubBidToId)
            return false;
        Debug.Assert(ClubBidFromId != ClubBidToId, "Transferring to same club");
        if (IsOnLoanElsewhere)
        {
            Market.TransferBidManager.RejectAllBidsForPlayer(ClubBidToId, PlayerId, Type);
            return false;
        }
        var (taker, giver) = (ClubBidFromData, ClubBidToData);
        Market.HistoryManager.AddTransfer(this);
        player.MoveTo(ClubBidFromId);
        giver?.RemovePlayer(PlayerId, LeavingAction(Type));
        if (taker != null)
            ProcessToClub(taker, giver);
        else if (Type == eType.FreeAgent)
            ReleasePlayer();
        giver?.PlayerLeftClub(player, Type, refreshClub);
        if (IsManagedClubBidFrom)
        {
            // Of a player who signs, the letter, dialog or note about it says so. One whom the club had to sign because it had too few
            // players plays at once, wherever he trains.
            Game.CurrentUserClub!.AddPlayer(player, true, tells: Type == eType.Loan);
            player.AgreeContractSquadStatus(ContractInfo.SquadStatus);
        }
        Market.RemoveFromTransferAvailabilityLists(PlayerId);
        if (IsManagedClubBidTo)
            Game.CurrentUserClub!.SwapDepartingPlayerFromLineup(player, true, 0);
        if (
            taker != null
            && giver != null
            && giver.AssociationID == Game.CurrentUserClubAssociationID
            && taker.AssociationID != giver.AssociationID
        )
            Game.GetInstance().g_injuredPlayers.Recovered(PlayerId);
        player.TransferedToClub();
        PlayerSquad.SquadStatusManager.RefreshAfterTransfer(ClubBidFromId, ClubBidToId);
        SquadActivitiesController.Activity(player, giver, taker, Amount, Type);
        Game.CurrentUserClub?.RemoveTransferRejectionMessagesForPlayer(player);
        giver?.RebuildTransferDecisions();
        taker?.RebuildTransferDecisions();
        if (IsManagedClubInvolved())
            AnalyticsController.TrackPlayerTransfer(this);
        return true;
    }

    /// <summary>The same for a transfer with a fee, which the user's club pays or receives now, even if it was agreed long ago.</summary>
    /// <remarks>The transfer itself changes the budgets of both clubs. This also changes the balance of the user's club.</remarks>
    public bool CompletePaidDeal(bool refreshClub)
    {
        if (!CompleteDeal(refreshClub))
            return false;
        if (IsManagedClubBidTo)
            Game.CurrentUserClub!.SoldPlayer(playerData, Amount);
        if (IsManagedClubBidFrom)
            Game.CurrentUserClub!.BoughtPlayer(playerData, Amount, ContractInfo.SigningFee);
        return true;
    }

    /// <summary>Lets a club that the user does not manage sign a player without a club.</summary>
    public void MakeUnmanagedClubOfferForFreeAgent(int playerId)
    {
        PlayerId = playerId;
        Debug.Assert(playerData.IsFreeAgent, "Only a free agent can be signed at once");
        ContractInfo = playerData.GenerateNewContractForUnmanagedClub(ClubBidFromData!);
        CompleteDeal(true);
    }

    /// <summary>Lets a newly created player join his first club.</summary>
    public void TransferRespawnToClub(short clubId)
    {
        Type = eType.Respawn;
        ClubBidFromId = clubId;
        ContractInfo.GenerateContractFromUnmanagedClub(this);
        CompleteDeal(true);
    }

    private void ProcessToClub(Club taker, Club? giver)
    {
        var player = playerData;
        taker.squad.AddPlayer(PlayerId, JoiningAction(Type));
        switch (Type)
        {
            case eType.Transfer:
                Date = Game.GetInstance().CurrentDate;
                taker.SignedPlayer(this);
                giver?.SoldPlayer(this);
                HandleUserBuyPlayerActions();
                player.PreviousClubs.Add(ClubBidToId);
                break;
            case eType.Loan:
                Debug.Assert(Market.LoanManager.ReturnManager.getPlayersLoanEnd(PlayerId) != null, "No loan return date");
                player.LeaveOnLoan(giver!);
                break;
            case eType.Respawn or eType.FreeAgent:
                taker.SignedPlayer(this);
                Market.UnattachedPlayerManager.RemovePlayer(PlayerId);
                if (Type == eType.FreeAgent)
                    HandleSignYoungPlayer(player.Age);
                break;
            default:
                Debug.Assert(false, "Why?");
                break;
        }
    }

    /// <summary>Updates the user's transfer records and the board's objectives.</summary>
    private void HandleUserBuyPlayerActions()
    {
        var profile = Game.GetInstance().ManagedClubProfile;
        if (IsManagedClubBidFrom)
        {
            HandleSignYoungPlayer(playerData.Age);
            profile.CheckRecordSigning(Amount, PlayerId);
            DebugZor.Log($"Signed Player {PlayerId}");
        }
        if (IsManagedClubBidTo)
        {
            profile.CheckRecordSigningReceived(Amount, PlayerId);
            DebugZor.Log($"Sold Player {PlayerId}");
        }
    }

    private void HandleSignYoungPlayer(int age)
    {
        if (age <= PlayerData.YouthPlayerMaxAge && IsManagedClubBidFrom)
            Game.GetInstance().ManagedClubProfile.CheckSignPlayersObjectives();
    }

    private void ReleasePlayer()
    {
        playerData.Contract.Expire();
        playerData.LoanParentClubId = 0;
        Market.ReleasePlayer(new Transfer(this), false);
        if (IsManagedClubBidTo)
            MessageManager.PlayerReleased(PlayerId);
        else if (playerData.IsOnShortList)
            MessageManager.PlayerLeavesFreeAgent(PlayerId);
    }

    internal static eSquadAction LeavingAction(eType type) =>
        type switch
        {
            eType.Transfer => eSquadAction.Sold,
            eType.Loan => eSquadAction.LoanedOut,
            eType.Retired => eSquadAction.Retired,
            _ => eSquadAction.FreeOut,
        };

    internal static eSquadAction JoiningAction(eType type) =>
        type switch
        {
            eType.Transfer => eSquadAction.Bought,
            eType.Loan => eSquadAction.LoanedIn,
            eType.Respawn => eSquadAction.Respawned,
            eType.Retired => eSquadAction.Retired,
            eType.FreeAgent => eSquadAction.FreeIn,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "Nobody joins a squad this way."),
        };
}
