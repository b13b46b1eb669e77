namespace Zor.Desktop;

/// <summary>A day in a club's schedule: a match, or a round of a cup whose draw is still to come.</summary>
public sealed record ScheduleLine(FixtureScheduleInfo Entry, FixtureView? Match, string Competition, PictureRecipe? Mark)
{
    public static ScheduleLine Of(FixtureScheduleInfo entry, int club) =>
        new(
            entry,
            entry.Fixture == null ? null : FixtureViews.Of(entry.Fixture, club),
            Helpers.GetCompetitionName(entry.CompetitionType, entry.CompetitionID),
            Looks.Competition((CompetitionType)entry.CompetitionType, entry.CompetitionID)
        );

    /// <summary>Opens the report, the opponent or the competition.</summary>
    public void Open()
    {
        var hub = UI.GetInstance();
        if (Entry.Fixture is { IsPlayed: true } played)
            hub.TryOpen(Constants.MATCH_REPORT_SCREEN, played);
        else if (Entry.Fixture != null)
            hub.OpenClub(Entry.Fixture.IsClubMode ? Entry.OpponentID : -Entry.OpponentID);
        else if (Entry.CompetitionType == (int)CompetitionType.Cup)
            hub.OpenCup(Game.GetInstance().g_season.Cups.Find(cup => cup.CupDataID == Entry.CompetitionID));
        else if (Entry.CompetitionType == (int)CompetitionType.PromotionPlayoff)
            hub.TryOpen(Constants.LEAGUE_SCHEDULE_SCREEN, Entry.CompetitionID);
        else
            hub.TryOpen(Constants.CONTINENTALCUP_SCHEDULE_SCREEN, Entry.CompetitionID);
    }
}
