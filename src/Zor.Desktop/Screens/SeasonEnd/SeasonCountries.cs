using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The drop-down that changes the country on a page of the season's review.</summary>
static class SeasonCountries
{
    /// <param name="show">Shows a country. It is called at once for the user's own.</param>
    public static OptionsBar Choose(Action<int> show)
    {
        var countries = Game.GetInstance().ChosenCountries;
        int first = Math.Max(0, countries.IndexOf(Game.CurrentUserClubAssociationID));
        var bar = new OptionsBar { [DockPanel.DockProperty] = Dock.Top };
        bar.Add(Translation.GetText("choose-country"), countries.Select(ChoiceView.Country), index => show(countries[index]), first);
        show(countries[first]);
        return bar;
    }
}
