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
            game.g_matchday_nextfix?.PreFixture(game.g_matchday_nextfix.Time);
            return null;
        }
    }
}
