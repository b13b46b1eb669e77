using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The best eleven of a league's season on the pitch.</summary>
public sealed class SeasonEleven : DockPanel
{
    private readonly Decorator pitch = new();
    private readonly Decorator leagueChoice = new();
    private readonly EndOfSeasonData season;
    private readonly bool compact;

    public SeasonEleven(EndOfSeasonData season, bool compact)
    {
        (this.season, this.compact) = (season, compact);
        VerticalSpacing = FrameSizes.Of(compact).Gap;
        var choices = SeasonCountries.Choose(ShowCountry);
        choices.Children.Add(leagueChoice);
        Children.AddRange([choices, pitch]);
    }

    /// <summary>
    /// Offers the leagues of a country. In the user's own country the one in which he has played is chosen first, also when his club has
    /// left it since.
    /// </summary>
    private void ShowCountry(int country)
    {
        var leagues = Game.GetInstance().g_season.Leagues.FindAll(league => league.AssocID == country);
        int first = Math.Max(0, leagues.FindIndex(league => league.LeagueDataID == season.LeagueID));
        leagueChoice.Child = new ChoiceBox(
            Translation.GetText("choose-league"),
            leagues.Select(league => new ChoiceView(league.LeagueData.Name, Looks.Of(ImageType.League, league.LeagueDataID))),
            first,
            index => ShowTeam(leagues[index])
        )
        {
            Width = 232,
        };
        if (leagues.Count > 0)
            ShowTeam(leagues[first]);
    }

    private void ShowTeam(ChosenLeague league)
    {
        var team = league.GetTeamOfTheYearAwards(season.SeasonID);
        pitch.Child =
            team.Count < BestEleven.Size
                ? new Border
                {
                    Classes = { "panel" },
                    Child = new EmptyNote { Title = Translation.GetText("no-team-of-season") },
                }
                : new BestEleven(team, compact);
    }
}
