using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>How many seats a ground has and how many people come. The user also chooses how his pitch is mown.</summary>
public sealed class GroundPanel : Border
{
    /// <param name="plan">A plan of the ground; null when the page behind already shows it.</param>
    /// <param name="mow">Changes the pattern in which the pitch is mown; null for another club's pitch.</param>
    public GroundPanel(Club club, GroundLook ground, bool compact, Control? plan, Action? mow)
    {
        Classes.Add("overScene");
        Padding = new Thickness(compact ? 12 : 16);
        VerticalAlignment = VerticalAlignment.Top;
        int crowd = StadiumBuilder.GetAverageAttendance(club.ID);
        var facts = new List<Fact>
        {
            new(Translation.GetText("ground-seats"), Count(Economy.OpenSeats(club))),
            new(Translation.GetText("ground-crowd"), crowd > 0 ? Count(crowd) : Columns.Missing),
            new(Translation.GetText("ground-fans"), Count(club.FanbaseToday)),
        };
        if (club.IsUserManaged)
            facts.Add(new(Translation.GetText("ground-fans-most"), Count(Math.Max(club.FanbaseToday, StadiumBuilder.GetMaxFanbase()))));
        var content = Pose.Column(
            compact ? 6 : 10,
            Pose.Text(StadiumData.GetName(club.StadiumDataID), compact ? "sub" : "heading", "name"),
            new TitleValueList { RowHeight = compact ? 28 : 38, Facts = facts }
        );
        if (!club.IsUserManaged)
            content.Children.Insert(1, Pose.Text(club.Name, "t2", "name"));
        if (plan != null)
        {
            plan.Height = compact ? 196 : 280;
            content.Children.Add(plan);
        }
        if (mow != null)
            content.Children.Add(Mowing(ground, mow));
        Child = content;
    }

    private static DockPanel Mowing(GroundLook ground, Action mow)
    {
        var next = new Button
        {
            Classes = { "icon", "small" },
            Content = new GameIcon { Icon = "ChevronRight", Size = 18 },
            VerticalAlignment = VerticalAlignment.Center,
        }.Id("Mow");
        next.OnPress(mow);
        AutomationProperties.SetName(next, Translation.GetText("ground-mow-next"));
        DockPanel.SetDock(next, Dock.Right);
        string pattern = Translation.GetText(
            "ground-mowing",
            ("Number", (ground.Mowing + 1).ToString(AppState.Culture)),
            ("Total", Stadium.PatternCount.ToString(AppState.Culture))
        );
        return new DockPanel
        {
            Children =
            {
                next,
                Pose.Column(0, Pose.Text(Translation.GetText("ground-pitch"), "bold"), Pose.Text(pattern, "small", "t2", "name")),
            },
        };
    }

    private static string Count(int number) => number.ToString("N0", AppState.Culture);
}
