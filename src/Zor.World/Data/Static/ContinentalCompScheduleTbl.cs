using SQLite;

namespace Zor.World;

/// <summary>The rounds of the continental competitions, each competition's in playing order.</summary>
public sealed class ContinentalCompScheduleTbl(SQLiteConnection connection) : DataServiceTbl<ContinentalCompScheduleRec>(connection)
{
    public List<ContinentalCompScheduleRec> GetCompetitionScheduleData(int competitionID) =>
        Rows.Where(row => row.compId == competitionID).ToList();

    /// <summary>The rounds of a competition with their dates in the season that begins on a date.</summary>
    public List<RoundData> GetSchedule(int competitionID, DateTime startDate) =>
        GetCompetitionScheduleData(competitionID)
            .ConvertAll(row => new RoundData
            {
                CompetitionType = (byte)CompetitionType.Continental,
                CompetitionID = competitionID,
                RoundName = row.roundName,
                Dates = row.BuildWeekList().ConvertAll(date => Schedule.GetFutureYearDateWithSameDayOfWeek(date, startDate)),
            });

    /// <summary>All dates of a competition in the model season.</summary>
    public List<DateTime> GetCompetitionDates(int competitionId) =>
        GetCompetitionScheduleData(competitionId).SelectMany(row => row.BuildWeekList()).ToList();
}
