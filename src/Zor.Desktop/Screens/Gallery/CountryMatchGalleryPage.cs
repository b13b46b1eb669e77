namespace Zor.Desktop;

/// <summary>A match of the user's country, whose teams stand in line for the anthems.</summary>
public sealed class CountryMatchGalleryPage() : CareerPage("Country match", Constants.MATCH_SCREEN, 261)
{
    protected override bool LeadsCountry => true;

    protected override object Subject
    {
        get
        {
            var game = Game.GetInstance();
            var fixture = CountryGalleryPage.NextMatch();
            var match = new SeController(new MatchDayLoaderZorSP().LoadMatchdayData(fixture, fixture.Time, 7, game.g_tm[0], game.g_tm[1]));
            while (match.CutScene != eCutScene.PrematchLineup)
                match.Update(.25);
            match.PauseGame();
            return match;
        }
    }
}
