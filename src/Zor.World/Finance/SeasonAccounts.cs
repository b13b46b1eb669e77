namespace Zor.World;

/// <summary>The books of one season at one club, month by month. A season that is running ends with the present month.</summary>
public sealed record SeasonAccounts(short ClubId, string SeasonId, IReadOnlyList<ClubMonthRec> Months)
{
    /// <summary>The accounts of all seasons of the career, the latest first.</summary>
    public static List<SeasonAccounts> OfCareer() =>
        [
            .. SQLiteService
                .Current.clubMonthTbl.GetItems()
                .Concat(Game.GetInstance().CurrentManagedClub.MonthsOfSeason().Where(month => month.Id == 0))
                .GroupBy(month => (month.ClubId, month.SeasonId))
                .Select(season => new SeasonAccounts(season.Key.ClubId, season.Key.SeasonId, [.. season]))
                .Reverse(),
        ];
}
