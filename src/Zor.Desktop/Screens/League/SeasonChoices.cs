using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The season that a page about the past shows, or all of them together.</summary>
public sealed class SeasonChoices
{
    private IReadOnlyList<string> offered = [];
    private Action? changed;

    /// <summary>Empty for all seasons.</summary>
    public string Chosen { get; set; } = "";

    /// <summary>Chooses the season whose winner stands under a year.</summary>
    /// <returns>False when it is not among them.</returns>
    public bool Choose(short year, CompetitionType type, int competition)
    {
        if (offered.FirstOrDefault(season => PastSeason.YearOf(season, type, competition) == year) is not { } chosen)
            return false;
        Chosen = chosen;
        changed?.Invoke();
        return true;
    }

    /// <summary>Adds the drop-down to others.</summary>
    /// <param name="seasons">The latest first; one that is not among them is forgotten.</param>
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
