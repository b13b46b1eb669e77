namespace Zor.World;

/// <remarks>Where the year of the user's club stands.</remarks>
public partial class Season
{
    private const int DaysBeforeLastMatch = 7;

    public DateTime NextSeasonStartDate => GetNextSeasonStartDate(FindCurrentSeasonID());

    /// <summary>In whole days.</summary>
    public static int DaysTilSeasonEnd => (GetSeasonEndDate() - Game.GetInstance().CurrentDate).Days;

    /// <summary>When the season after a numbered one begins in the user's country.</summary>
    public static DateTime GetNextSeasonStartDate(int seasonIndex) =>
        Association.GetSeasonStartDate(
            Game.CurrentUserClubAssociationID,
            GetNextSeasonID(Game.GetInstance().g_season.seasonIdStringManager.FindStr(seasonIndex))
        );

    public static bool IsFirstDayOfNewSeason() =>
        Game.GetInstance().CurrentDate is { Day: 1 } today
        && Association.GetTopDivision(Game.CurrentUserClubAssociationID)?.SeasonOneStart == today.Month;

    /// <summary>A week before the club's last match; the minimum date without matches.</summary>
    public static DateTime GetSeasonEndDate() =>
        Game.clubData(Game.GetCurrentUserClubID())?.LastMatchOfSeason?.Date.AddDays(-DaysBeforeLastMatch) ?? DateTime.MinValue;

    public static bool HasRemainingFixturesThisSeason() =>
        Game.GetInstance().g_season.Schedule.schedule.List is [.., var last] && last.Fixtures.Exists(fixture => !fixture.IsPlayed);

    /// <summary>Null for a cup that is not being played.</summary>
    public Cup? GetCupFromID(int compid) => Cups.Find(cup => cup.CupDataID == compid);
}
