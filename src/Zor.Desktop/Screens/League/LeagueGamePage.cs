using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// What the pages about leagues share: the country and the league that the user looks at, which stay the same from page to page.
/// </summary>
public abstract class LeagueGamePage : GamePage
{
    private static int Chosen
    {
        get => Hub.Choices[Constants.ScreenGroup.League];
        set => Hub.Choices[Constants.ScreenGroup.League] = value;
    }

    /// <summary>The league that these pages show: that of the user's club until he chooses another.</summary>
    public static ChosenLeague? Shown => Helpers.FindCurrentLeague(Math.Max(Chosen, 0));

    public override object? Choice
    {
        get => Chosen;
        set => Chosen = value as int? ?? GroupChoices.None;
    }

    protected abstract Control Draw(ChosenLeague league, bool compact);

    protected override void OnOpened()
    {
        if (Subject is int asked and > 0)
            Chosen = asked;
    }

    protected override Control Draw(bool compact) =>
        Shown is { } league ? Draw(league, compact) : new EmptyNote { Title = Translation.GetText("no-data-available-for-this-league") };

    /// <summary>The drop-downs for country and league.</summary>
    protected OptionsBar Choices(ChosenLeague shown)
    {
        var game = Game.GetInstance();
        var countries = game.ChosenCountries.Where(country => LeaguesOf(country).Count > 0).ToList();
        var leagues = LeaguesOf(shown.AssocID);
        var bar = new OptionsBar { VerticalAlignment = VerticalAlignment.Center };
        bar.Add(
            Translation.GetText("choose-country"),
            countries.Select(ChoiceView.Country),
            index => Choose(LeaguesOf(countries[index])[0]),
            countries.IndexOf(shown.AssocID)
        );
        bar.Add(
            Translation.GetText("choose-league"),
            leagues.Select(league => new ChoiceView(league.LeagueData.Name, Looks.Of(ImageType.League, league.LeagueDataID))),
            index => Choose(leagues[index]),
            leagues.IndexOf(shown)
        ).Width = 232;
        return bar;
    }

    protected virtual void Choose(ChosenLeague league)
    {
        Chosen = league.LeagueDataID;
        Redraw();
    }

    private static List<ChosenLeague> LeaguesOf(int country) =>
        Game.GetInstance().g_season.Leagues.FindAll(league => league.AssocID == country);
}
