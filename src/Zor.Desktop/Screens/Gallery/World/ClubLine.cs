using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A club's name, and where there is room its ground, seats and manager below it.</summary>
public sealed class ClubLine : StackPanel
{
    private readonly TextBlock name = Pose.Text("", "bold", "name"), facts = Pose.Text("", "small", "t3", "name");

    public ClubLine()
    {
        VerticalAlignment = VerticalAlignment.Center;
        facts.Bind(IsVisibleProperty, this.GetObservable(Stage.CompactProperty, compact => !compact));
        facts.Margin = new Thickness(0, 0, 0, 4);
        Children.Add(name);
        Children.Add(facts);
    }

    public void Show(Club club)
    {
        name.Text = club.Name;
        facts.Text = $"{StadiumData.GetName(club.StadiumDataID)} {Club.GetStadiumSize(club.ID).ToString("N0", AppState.Culture)}, {ManagerOf(club)}";
    }

    public static string ManagerOf(Club club) => Club.GetManagerID(club.ID) switch
    {
        ManagerController.UserManagerID => "you",
        ManagerList.Vacant => "nobody",
        var id => ManagerList.GetName(id),
    };
}
