namespace Zor.World;

/// <remarks>No tournament of national teams is played yet.</remarks>
public partial class Competition
{
    public static void ProcessInternationalCompSquadSelection()
    {
    }

    public static void ProcessInternationalChecksForFirstDayOfCurrentMonth(DateTime currentDate)
    {
    }

    public static void ProcessInternationalCompetitionFixture(Fixture fixture)
    {
    }

    private static void TryCreateOrResetInternationalCompetition()
    {
    }
}
