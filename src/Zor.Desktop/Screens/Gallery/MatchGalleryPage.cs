namespace Zor.Desktop;

/// <summary>The user's next match in its second half, and its breaks.</summary>
public sealed class MatchGalleryPage() : CareerPage("Match", Constants.MATCH_SCREEN, 212)
{
    private const float Minute = 67;

    protected override object? Subject
    {
        get
        {
            var game = Game.GetInstance();
            if (FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)?.fixture is not { } fixture)
                return null;
            fixture.PreFixture(fixture.Time);
            var match = new SeController(new MatchDayLoaderZorSP().LoadMatchdayData(fixture, fixture.Time, 7, game.g_tm[0], game.g_tm[1]));
            match.SetHighlightMode(SeController.HIGHLIGHT_NONE);
            while (match.Clock < Minute * 60 && !match.HasFinishedMatch)
            {
                match.EndBreak();
                match.Update(.25);
            }
            match.SetHighlightMode(MatchSettings.HighlightMode);
            return match;
        }
    }
}
