using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The best managers of the world, and below them the user with his own place.</summary>
public sealed class HallOfFameView : Border
{
    public HallOfFameView(bool compact)
    {
        Classes.Add("panel");
        var ranking = HallOfFame.Rank().Select((entry, place) => new Entry(place + 1, entry.Manager, entry.Club)).ToList();
        var list = Table(ranking.Take(HallOfFame.Places), compact);
        var own = ranking.FindAll(entry => entry.IsUser);
        var foot = new Border
        {
            Height = compact ? 80 : 100,
            BorderBrush = Paint.Line,
            BorderThickness = new Thickness(0, 1, 0, 0),
            Child = Table(own, compact),
            [DockPanel.DockProperty] = Dock.Bottom,
            IsVisible = own.Count > 0,
        };
        Child = new DockPanel { Children = { foot, list } };
    }

    private static Table<Entry> Table(IEnumerable<Entry> entries, bool compact)
    {
        var table = new Table<Entry>([
            Columns.Number<Entry>("Position", "place", 48, entry => entry.Place, 0, look: "t2"),
            Columns.Of<Entry, Picture>(
                "Face",
                "",
                compact ? 30 : 38,
                (cell, entry) => cell.Recipe = Looks.Manager(entry.Manager),
                1,
                isFixed: true,
                make: () => new Picture { Width = compact ? 30 : 38, Height = compact ? 30 : 38 }
            ),
            Columns.Text<Entry>("Name", "Squad-Manager", 200, entry => ManagerList.GetName(entry.Manager.Id), 0, look: "bold"),
            Columns.Text<Entry>(
                "Level",
                "manager-standing",
                130,
                entry => UserManagerReputation.GetBadgeName(HallOfFame.BadgeOf(entry.Manager)),
                0,
                entry => (int)HallOfFame.BadgeOf(entry.Manager),
                "gold"
            ),
            Columns.Of<Entry, ClubCell>(
                "Club",
                "Squad-Club",
                200,
                (cell, entry) =>
                    cell.Show(
                        entry.Employer == null ? null : Looks.Club(entry.Employer.ID),
                        entry.Employer == null ? Translation.GetText("without-club") : null
                    ),
                0,
                entry => entry.Employer?.Name,
                HorizontalAlignment.Left
            ),
        ])
        {
            Items = [.. entries],
            IsOwn = entry => entry.IsUser,
        };
        table.OnRowPress<Entry>(entry =>
        {
            if (entry.Employer != null)
                UI.Current?.OpenClub(entry.Employer.ID);
        });
        return table;
    }

    private sealed record Entry(int Place, ManagerData Manager, Club? Club)
    {
        public bool IsUser => Manager.Id == ManagerController.UserManagerID;

        /// <summary>The manager's club; null while he has none, although Club still names his last one.</summary>
        public Club? Employer => Manager.ClubID == 0 ? null : Club;
    }
}
