namespace Zor.World;

/// <summary>
/// The composition of a club's squad, now and at the start of the career. The club tries to replace what it has lost since.
/// </summary>
public sealed class TransferProfile
{
    public const int BandingsRetirementYearsCutoff = 1;

    private const int Grown = 21;
    private const double LastYear = 365;

    /// <summary>The hour and the squad for which <see cref="RequiredBands"/> were found, because clubs ask several times on a day of trade.</summary>
    private (DateTime Time, int Version) known;

    public Under21Profile Under21Profile { get; } = new();

    public TransferProfileData OriginalProfile { get; } = new();

    /// <summary>The squad when it was last counted.</summary>
    public TransferProfileData ActiveProfile { get; } = new();

    /// <summary>The players that the club lacks; null before they were first worked out.</summary>
    public RatingBandingGroup? RequiredBands { get; private set; }

    /// <summary>By how many players the squad has shrunk; below 0 when it has grown.</summary>
    public int SquadSizeDifference => OriginalProfile.NumPlayers - ActiveProfile.NumPlayers;

    /// <summary>
    /// Counts the squad before a transfer window. For the user's club it also notes which players will retire, and takes them off the
    /// transfer list.
    /// </summary>
    public void Update(Club clubData, bool setOriginalRatings)
    {
        known = default;
        Count(clubData);
        foreach (var player in clubData.squad.AllPlayersData)
        {
            if (setOriginalRatings)
                AddToOriginal(player);
            if (clubData.IsUserManaged && PlaysLastSeason(player, clubData) && player.StatusInfo is { } status)
            {
                status.RetirementWarned = true;
                TransfersController.GetInstance().TransferListManager.RemovePlayerFromTransferList(player.Id);
            }
        }
        OriginalProfile.CheckGoalkeepers();
    }

    /// <summary>Whether a player of the user's club says, when a transfer window opens, that this is his last season.</summary>
    public static bool PlaysLastSeason(PlayerData player, Club owner) =>
        player.YearsToRetirement <= BandingsRetirementYearsCutoff
        && (
            player.Contract.RemainingDays < LastYear
            || player.DateOfBirth.AddYears(player.RetirementAge) <= Association.NextFarewell(owner.AssociationID)
        );

    /// <summary>Works out which players the club lacks. The squad is counted again first, since ratings have changed.</summary>
    public void CalculateRequiredRatingBands(Club clubData)
    {
        var asked = (Game.GetInstance().CurrentDate, clubData.squad.Version);
        if (known == asked && !clubData.IsUserManaged)
            return;
        known = asked;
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
