using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A club's name, and where there is room its manager, ground and seats.</summary>
public sealed class ClubLine : StackPanel
{
    private readonly TextBlock name = Pose.Text("", "bold", "name"),
        manager = Pose.Text("", "small", "t2", "name"),
        ground = Pose.Text("", "small", "t3", "name");

    public ClubLine()
    {
        VerticalAlignment = VerticalAlignment.Center;
        // In narrow windows the longest names only fit when they are a little smaller.
        name.Bind(TextBlock.FontSizeProperty, this.GetObservable(Stage.CompactProperty, compact => compact ? 13d : 14d));
        foreach (var fact in new[] { manager, ground })
            fact.Bind(IsVisibleProperty, this.GetObservable(Stage.CompactProperty, compact => !compact));
        ground.Margin = new Thickness(0, 0, 0, 4);
        manager.Margin = new Thickness(8, 0, 0, 0);
        manager.VerticalAlignment = VerticalAlignment.Center;
        DockPanel.SetDock(name, Dock.Left);
        Children.Add(new DockPanel { Children = { name, manager } });
        Children.Add(ground);
    }

    public void Show(Club club)
    {
        name.Text = club.Name;
        manager.Text = ManagerOf(club, ManagerList.GetSurname);
        ground.Text = $"{StadiumData.GetName(club.StadiumDataID)} {Club.GetStadiumSize(club.ID).ToString("N0", AppState.Culture)}";
    }

    public static string ManagerOf(Club club, Func<int, string> name) =>
        Club.GetManagerID(club.ID) switch
        {
            ManagerController.UserManagerID => "you",
            ManagerList.Vacant => "nobody",
            var id => name(id),
        };
}
