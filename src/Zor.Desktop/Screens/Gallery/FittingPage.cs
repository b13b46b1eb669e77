using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The fitting room with a player, and with managers in all their clothes.</summary>
public sealed class FittingPage : IGalleryPage
{
    public string Name => "Fitting room";

    public Control Wide()
    {
        var club = SampleClubs.League[0];
        var room = new FittingRoom(club);
        var views = new ListBox { ItemsSource = Enum.GetValues<CreationCameraType>(), SelectedIndex = 0 };
        views.SelectionChanged += (_, _) => room.View = (CreationCameraType)views.SelectedIndex;
        var men = new ListBox { ItemsSource = SampleLooks.All.Select((_, i) => $"Manager {i + 1}").Prepend("Player") };
        men.SelectionChanged += (_, _) =>
            room.Dress(
                men.SelectedIndex == 0
                    ? new Footballer(new ManSheet(Outfit.Of(club), new FaceRecipe(11), 9, "Baxter"), isNear: true)
                    : new Footballer(new ClothesSheet(SampleLooks.All[men.SelectedIndex - 1]), isNear: true)
            );
        men.SelectedIndex = 0;
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("200,*"),
            Children =
            {
                new Border { Classes = { "overScene" }, Child = Pose.Column(8, views, men) },
                new FittingStage(room, () => new Picture { Recipe = new KitRecipe(club, Front: true) }) { [Grid.ColumnProperty] = 1 },
            },
        };
    }
}
