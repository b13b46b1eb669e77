namespace Zor.World;

/// <summary>The shape of a club's squad, now and when the career began: what it has lost it wants back.</summary>
public sealed class TransferProfile
{
    public const int BandingsRetirementYearsCutoff = 1;

    private const int Grown = 21;
    private const double LastYear = 365;

    public Under21Profile Under21Profile { get; } = new();

    public TransferProfileData OriginalProfile { get; } = new();

    /// <summary>The squad when somebody last asked what it lacks.</summary>
    public TransferProfileData ActiveProfile { get; } = new();

    /// <summary>Missing until somebody has asked.</summary>
    public RatingBandingGroup? RequiredBands { get; private set; }

    /// <summary>Above 0 when the squad has become smaller.</summary>
    public int SquadSizeDifference => OriginalProfile.NumPlayers - ActiveProfile.NumPlayers;

    /// <summary>The review before a window. The user hears of his men who will retire, and nobody buys them any more.</summary>
    public void Update(Club clubData, bool setOriginalRatings)
    {
        Count(clubData);
        var farewell = Association.NextFarewell(clubData.AssociationID);
        foreach (var player in clubData.squad.AllPlayersData)
        {
            if (setOriginalRatings)
                AddToOriginal(player);
            if (
                clubData.IsUserManaged
                && player.YearsToRetirement <= BandingsRetirementYearsCutoff
                && (player.Contract.RemainingDays < LastYear || player.DateOfBirth.AddYears(player.RetirementAge) <= farewell)
                && player.StatusInfo is { } status
            )
            {
                status.RetirementWarned = true;
                TransfersController.GetInstance().TransferListManager.RemovePlayerFromTransferList(player.Id);
            }
        }
        OriginalProfile.CheckGoalkeepers();
    }

    /// <summary>Counts the squad first: ratings have moved since the last time, and players with them from band to band.</summary>
    public void CalculateRequiredRatingBands(Club clubData)
    {
        Count(clubData);
        RequiredBands = ActiveProfile.RatingBandingGroup.Differences(OriginalProfile.RatingBandingGroup);
    }

    private void Count(Club club)
    {
        ActiveProfile.Reset();
        foreach (var player in club.squad.AllPlayersData)
            ActiveProfile.AddPlayer(player);
    }

    private void AddToOriginal(PlayerData player)
    {
        OriginalProfile.AddPlayer(player);
        if (player.Age < Grown)
            Under21Profile.PlayerCount++;
    }
}
