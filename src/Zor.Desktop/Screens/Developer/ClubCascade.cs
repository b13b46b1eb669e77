using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Two drop-downs that lead to any club of the world: the first chooses a league, the second a club.</summary>
public sealed class ClubCascade : StackPanel
{
    private readonly ChoiceBox leagues,
        clubs;
    private List<short> ids = [];

    public ClubCascade(string name, short chosen)
    {
        Spacing = 8;
        var all = Game.GetInstance().g_LeagueData.Values.Where(league => league.ClubIDs.Count > 0).ToList();
        int first = Math.Max(0, all.FindIndex(league => league.ClubIDs.Contains(chosen)));
        clubs = new ChoiceBox(name, []) { Width = double.NaN };
        leagues = new ChoiceBox(name, all.Select(league => (ChoiceView)league.Name), first, at => Fill(all[at], 0)) { Width = double.NaN };
        Children.AddRange([Pose.Text(name, "t2"), leagues, clubs]);
        Fill(all[first], chosen);
    }

    public short ClubID => ids[Math.Max(0, clubs.SelectedIndex)];

    private void Fill(LeagueData league, short chosen)
    {
        ids = [.. league.ClubIDs.Select(id => (short)id)];
        clubs.Choices = [.. ids.Select(id => new ChoiceView(Club.GetName(id, false, false), new BadgeRecipe(Looks.Club(id))))];
        clubs.SetSilently(Math.Max(0, ids.IndexOf(chosen)));
    }
}
