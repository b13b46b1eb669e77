using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The drop-down with which a page of the season's end turns to another country of the career.</summary>
static class SeasonCountries
{
    /// <param name="show">Called at once for the user's own country.</param>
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
