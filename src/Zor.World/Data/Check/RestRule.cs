namespace Zor.World;

/// <summary>Clubs that play for their continent rest at least a day before and after a league match.</summary>
public sealed class RestRule() : Rule(GenericFixtureTemplate.BaseFolder)
{
    /// <summary>
    /// On how many days a league may play right next to continental matches. Some league has to play in the middle of each week, even while
    /// others pause.
    /// </summary>
    private const int MostDaysWithoutRest = 2;

    protected override void Test(Game game)
    {
        var book = new CalendarBook(game);
        foreach (var (league, template) in book.Templates.Where(pair => pair.Key.Division == 1))
        {
            var continental = game
                .g_competitions.Values.Where(competition =>
                    competition is { IsClubMode: true, IsOfOneCountry: false }
                    && competition.Associations.Exists(places => places.associd == league.AssociationID)
                )
                .SelectMany(competition => book.RoundsOf((CompetitionID)competition.ID))
                .SelectMany(round => round.BuildWeekList())
                .ToHashSet();
            int tight = template
                .Fixtures.Select(fixture => fixture.Date)
                .Distinct()
                .Select(TemplateDate.Parse)
                .Count(day => continental.Contains(day.AddDays(-1)) || continental.Contains(day.AddDays(1)));
            Expect(tight <= MostDaysWithoutRest, Of(league), $"plays on {tight} days right before or after a continental match");
        }
    }
}
