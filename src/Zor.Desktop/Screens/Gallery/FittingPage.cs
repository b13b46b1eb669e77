using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A man in the fitting room, as he is dressed on other pages.</summary>
public sealed class FittingPage : IGalleryPage
{
    public string Name => "Fitting room";

    public Control Wide()
    {
        var club = SampleClubs.League[0];
        var sheet = new ManSheet(Outfit.Of(club), new FaceRecipe(11), 9, "Baxter");
        var room = new FittingRoom(club);
        room.Dress(new Footballer(sheet, isNear: true));
        var views = new ListBox { ItemsSource = Enum.GetValues<FittingView>(), SelectedIndex = 0 };
        views.SelectionChanged += (_, _) => room.View = (FittingView)views.SelectedIndex;
        var page = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("260,*"),
            Children =
            {
                new Border { Classes = { "overScene" }, Child = views },
                new FittingStage(room, () => new Picture { Recipe = new KitRecipe(club, Front: true) }) { [Grid.ColumnProperty] = 1 },
            },
        };
        return page;
    }
}
