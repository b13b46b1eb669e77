namespace Zor.World;

public partial class PlayerData
{
    /// <summary>Makes him a player of another club, or of none. To buyers, his season stays what it was.</summary>
    public void MoveTo(short clubId)
    {
        int before = LeagueMatches - MatchesBeforeHeCame;
        ClubId = clubId;
        MatchesBeforeHeCame = (short)(LeagueMatches - before);
    }

    /// <summary>Updates his own data after a transfer.</summary>
    public void TransferedToClub()
    {
        ResetConcerns();
        // Whoever has lost his club stays on it, since the user can sign him now.
        if (HasClub)
            RemoveFromShortList();
        Status = ePlayerStatus.NORMAL;
        TakeNewSquadNo();
        if (!IsOwnedByManagedClub && !IsAtUserClub)
            LeaveUsersRecords();
        // The user may have asked for a loan before he bought him.
        if (IsAtUserClub)
            Market.LoanManager.ForgetOpenBidsForPlayer(Id);
    }

    /// <summary>Notes which club owns him. He already plays for the borrower.</summary>
    public void LeaveOnLoan(Club clubFrom)
    {
        Debug.Assert(ClubId != clubFrom.ID, "A player on loan must have left his club.");
        LoanParentClubId = clubFrom.ID;
        if (!IsAtUserClub && Contract.IsLessThanDays(DaysInYear))
            ExtendNonUserManagedPlayerContract();
    }

    public void ReturnFromLoan(short clubId)
    {
        Debug.Assert(clubId == LoanParentClubId, "A player returns to the club that owns him.");
        MoveTo(clubId);
        LoanParentClubId = 0;
        SquadStatus = ePlayerSquadStatus.None;
        LastTransferDate = DateTime.MinValue;
    }

    /// <summary>Releases one of the user's players; false when the board forbids it.</summary>
    public bool CanReleasePlayer(bool forceRelease)
    {
        if (!forceRelease && ReleaseBlocked())
            return false;
        var game = Game.GetInstance();
        var club = Game.CurrentUserClubData!;
        club.squad.RemovePlayer(Id, eSquadAction.FreeOut);
        SquadActivitiesController.Activity(this, club, null, 0, eType.FreeAgent);
        MoveTo(0);
        Contract.Expire();
        var release = new Transfer
        {
            Type = eType.FreeAgent,
            ClubBidToId = club.ID,
            PlayerId = Id,
            Date = game.CurrentDate,
            SeasonId = game.g_season.SeasonID,
        };
        Market.ReleasePlayer(release, true);
        club.profile.Update(club, false);
        TransferTrackingManager.PlayerReleased(Id);
        LeaveUsersRecords();
        return true;
    }

    public bool ReleaseBlocked() =>
        Game.CurrentUserClubData is not { } club
        || !club.squad.HasEnoughPlayers(this)
        || RatingQuick > ReleaseOnFreeMaximumRating
        || PendingTransferExists
        || Market.TransferBidManager.UnprocessedBidCountForPlayer(Id) > 0;

    /// <summary>
    /// Removes what the user's club kept about him, and what he or others still wanted of the user. Otherwise it would still decide whether
    /// he is absent or retires.
    /// </summary>
    private void LeaveUsersRecords()
    {
        if (FindStatusInfo() != null)
        {
            Game.GetInstance().eventSystemController.CleanUpEventsForInvalidPlayers();
            Market.LoanManager.ForgetOpenBidsForPlayer(Id);
            Messages.DeleteOffersReceivedForPlayer(Id);
        }
        Game.CurrentUserClub?.PlayerStatus.Remove(Id);
        Market.TransferBidManager.ForgetNewContract(Id);
    }

    private void TakeNewSquadNo()
    {
        SquadNo = 0;
        if (!IsAtUserClub)
            SquadNo = SetSquadNo(null);
    }
}
