namespace Zor.World;

/// <remarks>How far the season of the user's club has come.</remarks>
public partial class Season
{
    private const int DaysBeforeLastMatch = 7;

    public DateTime NextSeasonStartDate => GetNextSeasonStartDate(FindCurrentSeasonID());

    /// <summary>Whole days until the season ends.</summary>
    public static int DaysTilSeasonEnd => (GetSeasonEndDate() - Game.GetInstance().CurrentDate).Days;

    /// <summary>The start of the season that follows a numbered one, in the user's country.</summary>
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

    /// <summary>The cup that is being played under an id; null when there is none.</summary>
    public Cup? GetCupFromID(int compid) => Cups.Find(cup => cup.CupDataID == compid);
}
