namespace Zor.Desktop;

/// <summary>The user's next match as it is about to begin.</summary>
public sealed class MatchPreviewGalleryPage() : CareerPage("Match preview", Constants.MATCH_PREVIEW_SCREEEN, 211)
{
    protected override object? Subject
    {
        get
        {
            var game = Game.GetInstance();
            game.g_matchday_nextfix = FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)?.fixture;
            // Otherwise a message of the day before the match would make Continue lead to another page.
            game.Matchday.FlowPosition = FlowPosition.TypeSelectA;
            game.App.matchdayBoost = new MatchdayBoost();
            game.App.matchdayBoost.FillPlayerOptions();
            game.App.matchdayBoost.AwardPreMatchBoost(0);
            return null;
        }
    }
}
