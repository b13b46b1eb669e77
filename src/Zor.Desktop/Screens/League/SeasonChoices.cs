using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The choice of a past season, or of all seasons together.</summary>
public sealed class SeasonChoices
{
    private IReadOnlyList<string> offered = [];
    private Action? changed;

    /// <summary>Empty for all seasons.</summary>
    public string Chosen { get; set; } = "";

    /// <summary>Chooses the season whose winner is listed under a year.</summary>
    /// <returns>False when that season is not among the choices.</returns>
    public bool Choose(short year, CompetitionType type, int competition)
    {
        if (offered.FirstOrDefault(season => PastSeason.YearOf(season, type, competition) == year) is not { } chosen)
            return false;
        Chosen = chosen;
        changed?.Invoke();
        return true;
    }

    /// <summary>Adds the drop-down of seasons to a bar.</summary>
    /// <param name="seasons">The seasons to choose from, the latest first. If the chosen one is missing, all seasons are shown.</param>
    public void AddTo(OptionsBar bar, IReadOnlyList<string> seasons, Action changed)
    {
        (offered, this.changed) = (seasons, changed);
        if (!seasons.Contains(Chosen))
            Chosen = "";
        if (seasons.Count == 0)
            return;
        List<string> choices = ["", .. seasons];
        bar.Add(
                Translation.GetText("gn-Season"),
                choices.ConvertAll(season => (ChoiceView)(season == "" ? Translation.GetText("all-seasons") : season)),
                index =>
                {
                    Chosen = choices[index];
                    changed();
                },
                choices.IndexOf(Chosen)
            )
            .Id("SeasonChoice");
    }
}
