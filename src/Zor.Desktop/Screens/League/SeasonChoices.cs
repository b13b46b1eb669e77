using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The season that a page about the past shows, or all of them together.</summary>
public sealed class SeasonChoices
{
    /// <summary>Empty for all seasons.</summary>
    public string Chosen { get; set; } = "";

    /// <summary>Adds the drop-down to others.</summary>
    /// <param name="seasons">The latest first; one that is not among them is forgotten.</param>
    public void AddTo(OptionsBar bar, IReadOnlyList<string> seasons, Action changed)
    {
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
