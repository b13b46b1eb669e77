namespace Zor.Desktop;

/// <summary>Does what the buttons of a player's profile offer. Other pages with the same buttons use it too.</summary>
public static class PlayerProfileHelpers
{
    private const int TalksToClub = PlayerData.PlayerTalkToClubRequiredScore;

    private static TransfersController Market => TransfersController.GetInstance();

    public static void Do(PlayerActions action, PlayerData player)
    {
        switch (action)
        {
            case PlayerActions.AddToTransferList:
                AddToTransferList(player);
                break;
            case PlayerActions.RemoveFromTransferList:
                RemoveFromTransferList(player);
                break;
            case PlayerActions.AddToLoanList:
                AddToLoanList(player);
                break;
            case PlayerActions.RemoveFromLoanList:
                RemoveFromLoanList(player);
                break;
            case PlayerActions.ReleasePlayer when player.ReleaseBlocked():
                Refuse("chairman-blocks-release", player);
                break;
            case PlayerActions.ReleasePlayer:
                Player.ReleasePlayer(player);
                break;
            case PlayerActions.AddToShortlist:
                player.AddToShortList();
                Tell("added-to-shortlist", player);
                break;
            case PlayerActions.RemoveFromShortlist:
                player.RemoveFromShortList();
                Tell("removed-from-shortlist", player);
                break;
            case PlayerActions.MakeContractOffer or PlayerActions.OfferNewContract:
                OfferContract(player);
                break;
            case PlayerActions.MakeTransferBid:
                MakeTransferBid(player);
                break;
            case PlayerActions.MakeLoanBid:
                LoanOfferModal.Open(player);
                break;
            case PlayerActions.MoveToReserve:
                MoveToReserves(player);
                break;
            case PlayerActions.MoveToFirst:
                Player.MoveToFirstTeamNewPlayer(player.Id);
                Refresh();
                break;
            case PlayerActions.RespondToBid:
                RespondToBid(player);
                break;
            case PlayerActions.WithdrawBid:
                WithdrawBid(player);
                break;
            case PlayerActions.WithdrawContract:
                Market.TransferBidManager.WithdrawTransferBid(player.Id, 1);
                Tell("renew-contract-withdrawn", player);
                break;
            case PlayerActions.RecallFromLoan or PlayerActions.TerminateLoan:
                LoanTerminationModal.EndLoanForPlayer(player);
                break;
            case PlayerActions.InternationalCallUp:
                CallUp(player);
                break;
        }
    }

    /// <summary>Redraws the open page and the bars, which may lie behind dialogs, after the career has changed.</summary>
    public static void Refresh()
    {
        UI.Current?.RedrawPage();
        UI.Current?.WhenFree(UI.Current.Frame.Refresh);
    }

    /// <summary>Opens a player's page at his contract, and there at once the talks when the user has promised him a new one.</summary>
    public static void ShowContract(int playerID, bool offersNew)
    {
        UI.GetInstance().ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, new PlayerTerms(playerID), forceRedraw: true);
        if (offersNew)
            OfferContract(Game.playerData(playerID));
    }

    /// <summary>Opens the contract talks, or tells the user why the player refuses them.</summary>
    public static void OfferContract(PlayerData player)
    {
        bool isOwn = player.IsOwnedByManagedClub;
        if (player.SignsNowhere)
            Refuse("player-retire-end-season", player);
        else if (player.RatingForClub(Game.GetCurrentUserClubID()) < TalksToClub)
            Refuse(player.IsFreeAgent ? "free-agent-wants-better-club" : "msg-transfer-contract-rejected-title", player);
        else if (
            isOwn && !player.CanExtendContract
            || player.IsAtUserClub && !player.WillPlayerRenewContract()
            || ContractTalks.Open(player) is not { } talks
        )
            Refuse(WhyNoTalks(player), player);
        else
            OfferContractModal.Open(player, talks);
    }

    /// <summary>The text that tells what has to change before he talks about a new contract.</summary>
    public static TextKey WhyNoTalks(PlayerData player) =>
        player.FindStatusInfo()?.Concerns switch
        {
            _ when player.IsOwnedByManagedClub && !player.CanExtendContract => "player-contract-is-longest",
            { PlayerGameTime.IsConcerned: true } => "player-wants-matches-before-contract",
            { ManagerRelationship.IsConcerned: true } => "player-wants-trust-before-contract",
            { ContractSquadStatusExtra: { IsConcerned: true, ConcernReason: ConcernReasonType.SquadStatusTransferListed } } =>
                "player-for-sale-before-contract",
            { ContractSquadStatusExtra: { IsConcerned: true, ConcernReason: not ConcernReasonType.GameTimeHighForSquadStatus } } =>
                "player-wants-standing-before-contract",
            _ when player.Concerns.ClubStatus.IsConcerned => "player-wants-bigger-club",
            _ => "player-will-not-discuss-contract",
        };

    public static void MakeTransferBid(PlayerData player)
    {
        switch (player.CanMakeTransferBidFor)
        {
            case CanTransferBid.Allowed or CanTransferBid.TooImportant:
                TransferBidsModal.Open(player);
                break;
            case CanTransferBid.RetiringSoon or CanTransferBid.TransferBanned or CanTransferBid.CantSpare:
                TransferUnavailableModal.Open(player);
                break;
        }
    }

    /// <summary>Opens the other clubs' bids for one of the user's players, or a club's request to borrow him.</summary>
    public static void RespondToBid(PlayerData player)
    {
        if (Market.TransferBidManager.HasUnprocessedBid(player.Id))
            TransferBidsReceivedModal.Open(player);
        else if (Market.LoanManager.LoanBidToClubForPlayer(Game.GetCurrentUserClubID(), player.Id) is { } bid)
            LoanResponseModal.Open(player, bid);
    }

    public static string WhenHeCanMove(PlayerData player) =>
        Translation.GetText("can-move-again", ("Date", TimeDateHelpers.Write(player.CanMoveAgainOn, "d MMMM yyyy")));

    /// <summary>Why hardly any club bids for the user's players; null while his squad is large enough.</summary>
    public static string? WhyFewBid() =>
        Game.CurrentUserClubData!.squad.Count >= TransfersController.SquadOfUserThatSells
            ? null
            : Translation.GetText("clubs-want-larger-squad", ("Number", $"{TransfersController.SquadOfUserThatSells}"));

    private static void AddToTransferList(PlayerData player)
    {
        if (!player.AddToTransferList())
        {
            if (player.IsRetiring)
                Refuse("player-transfer-retiring", player);
            else
                Helpers.ShowToast(Written.Sentences(Words("player-transfer-banned", player), WhenHeCanMove(player)), ToastKind.Bad);
            return;
        }
        player.TransferListedMoraleEffect();
        CheckSquadStatus();
        if (WhyFewBid() is not { } reason)
        {
            Tell("added-to-transfer-list", player);
            return;
        }
        Helpers.ShowToast(Written.Sentences(Words("added-to-transfer-list", player), reason));
        Refresh();
    }

    private static void RemoveFromTransferList(PlayerData player)
    {
        Market.TransferListManager.RemovePlayerFromTransferList(player.Id);
        CheckSquadStatus();
        Tell("removed-from-transfer-list", player);
    }

    private static void AddToLoanList(PlayerData player)
    {
        if (player.SignsNowhere)
        {
            Refuse("player-retire-end-season", player);
            return;
        }
        if (!player.AddToLoanList())
            return;
        Helpers.ShowToast(Written.Sentences(Words("added-to-loan-list", player), WhenClubsAskFor(player)), ToastKind.Good);
        Refresh();
    }

    /// <summary>What has to pass before clubs ask for a player on the loan list; nothing for most.</summary>
    private static string WhenClubsAskFor(PlayerData player) =>
        !player.Contract.AllowsLoan ? Translation.GetText("loan-after-renewal")
        : Game.GetInstance().CurrentDate.Date < player.WantedOnLoanFrom
            ? Translation.GetText("loan-asked-from", ("Date", TimeDateHelpers.Write(player.WantedOnLoanFrom, "d MMMM yyyy")))
        : "";

    private static void RemoveFromLoanList(PlayerData player)
    {
        if (Market.LoanManager.RemovePlayerFromLoanList(player.Id))
            Tell("removed-from-loan-list", player);
    }

    private static void WithdrawBid(PlayerData player)
    {
        if (Market.TransferBidManager.HasUnprocessedBidFromClub(player.Id, Game.GetCurrentUserClubID()))
        {
            // The button stands beside the one for the talks.
            if (PlayerActionRules.CanTalk(player))
                ModalController.Instance.ShowConfirmModal(
                    Translation.GetText("withdraw-bid"),
                    Translation.GetText("withdraw-accepted-bid"),
                    () =>
                    {
                        ModalController.Instance.CloseModal();
                        Withdraw();
                    },
                    Translation.GetText("withdraw-bid"),
                    isDanger: true
                );
            else
                Withdraw();
        }
        else if (Market.LoanManager.HasMadeLoanBid(player.Id, Game.GetCurrentUserClubID()))
        {
            Market.LoanManager.WithdrawLoanBid(player.Id, Game.GetCurrentUserClubID(), 1);
            Tell("loan-bid-withdrawn", player);
        }

        void Withdraw()
        {
            Market.TransferBidManager.WithdrawTransferBid(player.Id, 1);
            Refresh();
        }
    }

    /// <summary>Moves a player to the reserves, unless he is in the line-up.</summary>
    /// <returns>Whether the player is in the reserves now.</returns>
    public static bool MoveToReserves(PlayerData player)
    {
        if (player.IsFirstTeam && Game.CurrentUserClub!.currentTactics.lineUp.Contains(player.Id))
        {
            Refuse("player-in-starting-lineup", player);
            return false;
        }
        if (player.IsFirstTeam && !player.SetReserveTeam())
            return false;
        Tell("sent-to-reserveteam", player);
        return true;
    }

    private static void CallUp(PlayerData player)
    {
        var answer = InternationalController.Instance.TryAddPlayerToTeam(player);
        if (answer == SquadErrorCode.OK)
            Tell("called-up", player);
        else
            Helpers.ShowToast(NationTexts.Reason(answer), ToastKind.Bad);
    }

    private static void CheckSquadStatus() =>
        PlayerConcernsScheduler.Instance.ForceConcernCheckForClubs(ConcernType.SquadStatus, [Game.GetCurrentUserClubID()]);

    private static void Tell(TextKey key, PlayerData player)
    {
        Helpers.ShowToast(Words(key, player), ToastKind.Good);
        Refresh();
    }

    private static void Refuse(TextKey key, PlayerData player) => Helpers.ShowToast(Words(key, player), ToastKind.Bad);

    private static string Words(TextKey key, PlayerData player) =>
        Translation.GetText(
            key,
            ("Player Name", player.ShortName),
            ("Club From Name", Club.GetName(Game.GetCurrentUserClubID(), false, false)),
            ("Parent Club Name", Club.GetName(player.ClubId, false, false))
        );
}
