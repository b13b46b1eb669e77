using SQLite;

namespace Zor.World;

/// <summary>The dates of cups and continental competitions, the weeks of the leagues, and when clubs may trade.</summary>
public sealed class CalendarTables : IStaticTable
{
    public int Write(SQLiteConnection database, WorldSource world)
    {
        new LeagueScheduleTbl(database).Create();
        return database.Table<LeagueScheduleRec>().Count()
            + StaticDataWriter.Numbered(database, world.CupRounds)
            + StaticDataWriter.Numbered(database, world.CompetitionRounds.ConvertAll(RowOf))
            + StaticDataWriter.Numbered(database, TransferWindows(world));
    }

    private static ContinentalCompScheduleRec RowOf(SourceCompetitionRound round)
    {
        string?[] days = [.. round.Dates.Select(TemplateDate.ToText), .. new string?[6]];
        return new()
        {
            compId = (short)round.Competition,
            compStage = round.Stage,
            numTeams = round.Teams,
            groupSize = round.GroupSize,
            legs = round.Legs,
            weekNum1 = days[0],
            weekNum2 = days[1],
            weekNum3 = days[2],
            weekNum4 = days[3],
            weekNum5 = days[4],
            weekNum6 = days[5],
            roundName = round.Name,
            numNewTeams = round.NewTeams,
        };
    }

    private static IEnumerable<TransferWindowRec> TransferWindows(WorldSource world) =>
        world
            .Clubs.Select(club => club.Country)
            .Distinct()
            .OrderBy(country => country.Id)
            .SelectMany(country =>
                world
                    .Calendars.Values.First(calendar => calendar.Continents.Contains(country.Continent))
                    .TransferWindows.Select(window => new TransferWindowRec
                    {
                        AssociationId = country.Id,
                        Name = window.Name,
                        StartDay = window.Opens.Day,
                        StartMonth = window.Opens.Month,
                        EndDay = window.Closes.Day,
                        EndMonth = window.Closes.Month,
                        IsPreSeason = window.PreSeason ? 1 : 0,
                    })
            );
}
