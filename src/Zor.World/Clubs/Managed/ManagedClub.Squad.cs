namespace Zor.World;

public sealed partial class ManagedClub
{
    /// <param name="isTransfer">Whether he has signed, and not only come back from a loan.</param>
    /// <param name="tells">Whether the user is told if he has to wait in the reserves.</param>
    public void AddPlayer(PlayerData playerData, bool isTransfer, bool tells = true)
    {
        PlayerStatusInfo.Init(PlayerStatus, playerData, 0, isTransfer);
        // While a man of the first team was on loan, another may have taken his place.
        bool joinsFirstTeam = isTransfer || playerData.IsFirstTeam;
        playerData.IsFirstTeam = false;
        if (joinsFirstTeam && !playerData.SetFirstTeam() && tells)
            Helpers.ShowToast(Translation.GetText("waits-in-reserves", ("Player Name", playerData.ShortName)));
        if (isTransfer)
            EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.TransferIn);
        playerData.RemoveFromShortList();
        Scouting.CallBackFrom(playerData.Id);
    }

    /// <summary>
    /// Whom the first team would miss least: the weakest man outside the line-up. For a keeper it is another keeper, who may sit on the
    /// bench, since the second one always does.
    /// </summary>
    public PlayerData? LeastNeeded(bool isKeeper)
    {
        var needed = isKeeper ? currentTactics.lineUp.Take(Team.Starters) : currentTactics.lineUp;
        return Club
            .squad.playerData.Where(player => player.IsFirstTeam && player.IsGoalKeeper == isKeeper && !needed.Contains(player.Id))
            .MinBy(player => player.DisplayRating);
    }

    /// <summary>Pays for a player whom the club has bought. He has already joined the squad.</summary>
    public void BoughtPlayer(PlayerData playerData, int amount, int signingFee)
    {
        PayPlayerTransferFee(amount, signingFee);
        CheckPositionWarningFlags(playerData.Position);
    }

    public void SoldPlayer(PlayerData playerData, int amount)
    {
        playerData.RemoveInvalidPlayersFromClubLineup();
        CheckPositionWarningFlags(playerData.Position);
        if (amount > 0)
            AddTransferInAmount(amount);
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.TransferOut);
    }

    public void PlayerGoOnLoan(PlayerData playerData)
    {
        playerData.RemoveInvalidPlayersFromClubLineup();
        Game.GetInstance().eventSystemController.CleanUpEventsForInvalidPlayers();
        ScoutsWarned(playerData.Position, false);
        var training = Game.GetInstance().g_trainingManager;
        // His last loan may still be in the report.
        training.RemoveLoanReport(playerData.Id);
        training.StartLoanReport(playerData.Id);
    }

    public void PlayerInOnLoan(ContractInfo contract) => DeductSigningFeeAmount(contract.SigningFee);

    /// <summary>Keeps players content with their wages until their contracts end, whatever others are offered meanwhile.</summary>
    public void KeepContracts()
    {
        foreach (var (id, status) in PlayerStatus)
            status.Concerns.PauseConcernUntil(ConcernType.ContractWage, Game.playerData(id).Contract.ExpiryDate);
    }

    /// <summary>Fills the place of a player who leaves the line-up.</summary>
    /// <param name="GK">
    /// The player who fills the place when no other fits; 0 to sign a newcomer. A keeper gets the place of another one on the bench, even if
    /// there are better ones in the reserves, because the first team may have no room for both.
    /// </param>
    public void SwapDepartingPlayerFromLineup(PlayerData playerData, bool createMsg, int GK)
    {
        int place = Array.IndexOf(currentTactics.lineUp, playerData.Id);
        if (place < 0)
            return;
        FillPlace(place, playerData, createMsg, GK);
        TacticsController.PassOnDuties(currentTactics, Club.squad, place);
    }

    private void FillPlace(int place, PlayerData playerData, bool createMsg, int GK)
    {
        int[] lineUp = currentTactics.lineUp;
        bool isForKeeper = GK != 0 && place >= Team.Starters && playerData.IsGoalKeeper && Game.playerData(GK).IsGoalKeeper;
        int replacement = isForKeeper ? GK : Team.PickBestReplacementPlayer(playerData);
        if (replacement > 0)
        {
            if (createMsg)
                MessageManager.TransferCausedLineupChange(playerData.Id);
        }
        else if (GK != 0)
        {
            replacement = GK;
        }
        else
        {
            lineUp[place] = PlayerRespawnController.GiveRespawnToManagedClub(ClubID, playerData.Position);
            if (lineUp[place] != 0)
                Game.playerData(lineUp[place]).SetFirstTeam();
            return;
        }
        lineUp[place] = replacement;
        var player = Game.playerData(replacement);
        player.SetFirstTeam();
        Team.replaceSubstitutePlayer(player, playerData);
    }

    public void RemoveFromShortlist(int playerDataId) => PlayerShortlist.Remove(playerDataId);

    public bool MaxSquadSizeReached() => Club.squad.Count == PlayerSquad.MaxSquadSize;

    /// <summary>A new player in a position lets the scouts warn again about that position.</summary>
    public void CheckPositionWarningFlags(int pos)
    {
        if (ScoutKeepersWarned || ScoutDefendersWarned || ScoutMidfieldersWarned || ScoutForwardsWarned)
            ScoutsWarned(pos, false);
    }

    public void ScoutsWarned(int pos, bool warn)
    {
        if (Holds(PlayerPosition.GK))
            ScoutKeepersWarned = warn;
        if (Holds(PlayerPosition.AnyDef))
            ScoutDefendersWarned = warn;
        if (Holds(PlayerPosition.AnyMid))
            ScoutMidfieldersWarned = warn;
        if (Holds(PlayerPosition.AnyFwd))
            ScoutForwardsWarned = warn;

        bool Holds(PlayerPosition group) => (pos & (int)group) != 0;
    }
}
