using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public sealed class LeaguePagesTests : IDisposable
{
    private readonly CareerWindow career = new();

    public void Dispose() => career.Dispose();

    /// <summary>If the conference were remembered, all clubs of other countries would count as eastern.</summary>
    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void AConferenceIsForgottenWithItsLeague(bool isChosenInTheList)
    {
        var hub = CareerWindow.Begin(Association.UnitedStatesID);
        var american = Association.GetTopDivision(Association.UnitedStatesID)!;
        int own = Game.CurrentUserClubData!.League.NumTeams;
        Open(null);
        Assert.Equal(own, Rows());
        Open(american.Id);
        Assert.Equal(american.NumTeams, Rows());
        // The help speaks of the league that is shown.
        Assert.Equal("tut-conferences", Tutorials.Of(Constants.LEAGUE_TABLE_SCREEN)!.Pages[0].Text);
        Choose(boxes => boxes[^1], 1);
        Assert.InRange(Rows(), 1, american.NumTeams - 1);
        if (isChosenInTheList)
        {
            Choose(boxes => boxes[0], 0);
        }
        else
        {
            hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
            Open(null);
        }
        Assert.Equal(own, Rows());
        Assert.DoesNotContain(Tutorials.Of(Constants.LEAGUE_TABLE_SCREEN)!.Pages, page => page.Text == "tut-conferences");

        void Open(int? league)
        {
            hub.ChangeScreen(Constants.LEAGUE_TABLE_SCREEN, league);
            career.Test.Settle();
        }

        void Choose(Func<List<ChoiceBox>, ChoiceBox> which, int entry)
        {
            which([.. hub.Frame.GetVisualDescendants().OfType<OptionsBar>().Single().Children.OfType<ChoiceBox>()]).Choose(entry);
            career.Test.Settle();
        }

        int Rows() => hub.Frame.GetVisualDescendants().OfType<StandingsTable>().Single().Items.Cast<object>().Count();
    }

    [AvaloniaFact]
    public void BeforeTheFirstMatchNobodyHasAPlaceInAConferenceEither()
    {
        var hub = BeginInAmerica();
        hub.ChangeScreen(Constants.LEAGUE_TABLE_SCREEN);
        career.Test.Settle();
        foreach (int conference in new[] { 0, 1 })
        {
            hub.Frame.GetVisualDescendants().OfType<OptionsBar>().Single().Children.OfType<ChoiceBox>().Last().Choose(conference);
            career.Test.Settle();
            var rows = hub.Frame.GetVisualDescendants().OfType<StandingsTable>().Single().Items.Cast<StandingView>();
            Assert.All(rows, row => Assert.Equal((0, TableZone.None), (row.Place, row.Zone)));
        }
    }

    [AvaloniaFact]
    public void WhoseCountryHasNoCupReadsSoAboveThatOfAnother()
    {
        var hub = BeginInAmerica(Association.EnglandID);
        foreach (var (cup, isOwnMissing) in new[] { (null, true), (Association.GetAllCups(Association.EnglandID)[0], false) })
        {
            hub.ChangeScreen(Constants.DOMESTICCUP_SCHEDULE_SCREEN, cup);
            career.Test.Settle();
            Assert.Equal(isOwnMissing, Node.Find("NoCup") != null);
        }
    }

    /// <summary>When the user looks back, a club that was promoted or relegated already stands in its next league.</summary>
    [AvaloniaFact]
    public void TheReviewOfASeasonOpensTheBestTeamOfTheLeagueThatHisClubHasPlayedIn()
    {
        const string Last = "2022/2023";
        CareerWindow.Begin();
        var (country, club) = (Game.CurrentUserClubAssociationID, Game.GetCurrentUserClubID());
        var played = Association.Leagues(country).Last(league => league.Id != Club.GetLeagueDataId(club));
        Season.CreateOrGetSeasonLog(country, Last).Leagues[Association.Leagues(country).IndexOf(played)].AllLeaguePositions = [club];
        var season = new EndOfSeasonData(Game.GetInstance().ManagedClubProfile, Last, null, [], 0);
        var leagues = new SeasonEleven(season, compact: false).GetVisualDescendants().OfType<ChoiceBox>().Last();
        Assert.Equal(played.Name, leagues.Choices[leagues.SelectedIndex].Text);
    }

    private static UI BeginInAmerica(params int[] others)
    {
        var game = WorldLoader.Load();
        game.ChosenCountries = [Association.UnitedStatesID, .. others];
        game.InitialiseAll(Association.GetTopDivision(Association.UnitedStatesID)!.ClubIDs[0], seed: 7, gameLoading: false);
        return OpenCareer.Show();
    }
}
