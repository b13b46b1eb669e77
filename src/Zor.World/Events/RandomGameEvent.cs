namespace Zor.World;

/// <summary>Something that happens at the user's club and on which he decides.</summary>
public partial class RandomGameEvent
{
    /// <summary>The moments at which such things begin or go on.</summary>
    public enum TriggerPoint
    {
        Instant = 0,
        NewDay = 1,
        PreMatch = 2,
        PostMatch = 3,
        SeasonStart = 4,
        SeasonEnd = 5,
        ConcernChange = 6,
        TransferIn = 7,
        TransferOut = 8,
        TransferWindowStart = 9,
        TransferWindowEnd = 10,
        WinCompetition = 11,
        MonthlyAwards = 12,
        CupKnockedOut = 13,
        RejectTransferBid = 14,
        FacilityComplete = 15,
        FacilityUpgrade = 16,
        TrainingInjury = 17,
        AcceptPreSeasonTournament = 18,
        MonthStart = 19,
    }
}
