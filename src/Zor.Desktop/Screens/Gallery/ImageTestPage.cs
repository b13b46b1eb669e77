using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>A fixed set of pictures by their ids, to compare them before and after a change of the data pack.</summary>
public sealed class ImageTestPage : IGalleryPage
{
    private UniformGrid tests = new();

    public string Name => "Image test";

    public int Order => 210;

    public bool ShowsCareer => true;

    public Control Wide()
    {
        try
        {
            SampleCareer.Open();
        }
        catch (WorldDataException fault)
        {
            return SampleCareer.Refusal(fault);
        }
        tests = new UniformGrid
        {
            Columns = 2,
            ColumnSpacing = 14,
            RowSpacing = 14,
        };
        RunImageControllerTests();
        var sheet = Pose.Column(
            14,
            Pose.Row(
                8,
                Pose.Button(
                    "Use the first pack of the folder",
                    () => Switch(DataPackFolder.List().FirstOrDefault()?.Id ?? DataPackConstants.DefaultPackID)
                ),
                Pose.Button("Use the game's own names", () => Switch(DataPackConstants.DefaultPackID))
            ),
            Row(
                "Continent and flag",
                PicturePages.Show(ContinentImageController.GetContinentImage(1), 64, 64),
                PicturePages.Show(CountryFlagImageController.GetFlagImage("ENG")!, 84, 56)
            ),
            tests
        );
        sheet.Margin = new Avalonia.Thickness(32, 28);
        return new ScrollViewer { Content = sheet };
    }

    private void RunImageControllerTests()
    {
        var game = Game.instance;
        tests.Children.Clear();
        Test(
            "Clubs",
            ImageType.Club,
            [
                First(game?.g_ClubData.Values, club => club.ClubDataID == 49, club => club.ID),
                First(game?.g_ClubData.Values, club => club.ClubDataID == 730, club => club.ID),
                0,
                -1,
            ]
        );
        Test(
            "Players",
            ImageType.Player,
            [
                First(game?.g_PlayerData.Values, player => player.PlayerDataID == 2772, player => player.Id),
                First(game?.g_PlayerData.Values, player => player.PlayerDataID == 103179, player => player.Id),
                0,
                -1,
            ]
        );
        Test(
            "Leagues",
            ImageType.League,
            [
                First(game?.g_LeagueData.Values, league => league.Id == 28, league => league.Id),
                First(game?.g_LeagueData.Values, league => league.Id == 29, league => league.Id),
                0,
                -1,
            ]
        );
        Test("Cups", ImageType.Cup, [First(game?.g_CupData.Values, cup => cup.CupDataID == 2, cup => cup.CupDataID), 0, -1]);
        Test(
            "Continental competitions",
            ImageType.ContiComp,
            [First(game?.g_competitions.Values, competition => competition.ID == 0, competition => competition.ID), -1]
        );
    }

    // The id of the first record that fits, or an unknown id when the world has none.
    private static int First<T>(IEnumerable<T>? records, Func<T, bool> fits, Func<T, int> id) =>
        (records ?? []).Where(fits).Select(id).DefaultIfEmpty(-1).First();

    private void Test(string title, ImageType type, int[] ids) =>
        tests.Children.Add(
            Row(
                title,
                ids.Select(id =>
                    {
                        var picture = new Picture(Looks.Of(type, id), 76);
                        return picture.Named(id.ToString(System.Globalization.CultureInfo.InvariantCulture));
                    })
                    .ToArray<Control>()
            )
        );

    private static Border Row(string title, params Control[] pictures) => Pose.Box(title, Pose.Row(24, pictures));

    private void Switch(int id)
    {
        DataPackController.GetInstance().ChangeNamePack(id, "");
        RunImageControllerTests();
    }
}
