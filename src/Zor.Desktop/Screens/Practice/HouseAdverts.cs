using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Ten seconds of the game's own pictures, one page of the game after the other.</summary>
public sealed class HouseAdverts : IAdverts
{
    private const int Seconds = 10;

    private static readonly ModalRow Row = new("Modals/PlainModal")
    {
        Name = "HouseAdvertModal",
        ClosesByPressBeside = false,
        ClosesByEscape = false,
    };

    private static readonly ClubLook House = ClubLook.None with { Colour1 = "#1E4FD8", Colour2 = "#F4F7F5" };

    private int next;

    public void Show(Action watched)
    {
        var promotions = CustomerDataController.CustomerDataHolder.Metadata.Promotions;
        if (promotions.Count == 0)
            return;
        string name = promotions[next++ % promotions.Count];
        var modal = (Border)ModalController.Instance.DisplayModal(Row, Title(name));
        var left = new TextBlock { Classes = { "heading" }, VerticalAlignment = VerticalAlignment.Center };
        var stop = Pose.Button(Translation.GetText("stop-advert"), ModalController.Instance.CloseModal, "quiet").Id("StopButton");
        DockPanel.SetDock(stop, Dock.Right);
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
        modal
            .Node<Panel>("BottomPanel")
            .Children.Add(
                Pose.Column(
                    16,
                    new Border
                    {
                        Height = 300,
                        CornerRadius = new CornerRadius(6),
                        ClipToBounds = true,
                        Child = new Panel
                        {
                            Children =
                            {
                                new PitchLines
                                {
                                    Ground = Paint.ClubWash,
                                    Stripes = 10,
                                    Box = 0,
                                },
                                new Picture { Recipe = PictureOf(name), Margin = new Thickness(24) },
                            },
                        },
                    },
                    Pose.Text(Text(name), "t2", "wrap"),
                    new DockPanel { Children = { stop, left } }
                )
            );
        Routines.Current.Start(Count(), modal);

        IEnumerable<Wait> Count()
        {
            for (int second = Seconds; second > 0; second--)
            {
                left.Text = Translation.GetText("advert-ends-in", ("Seconds", $"{second}"));
                yield return Wait.Seconds(1);
            }
            ModalController.Instance.CloseModal();
            watched();
        }
    }

    [TextFamily("advert-", "training", "trophy", "academy")]
    private static string Title(string name) => Translation.GetText($"advert-{name}");

    [TextFamily("advert-text-", "training", "trophy", "academy")]
    private static string Text(string name) => Translation.GetText($"advert-text-{name}");

    private static PictureRecipe PictureOf(string name) =>
        name switch
        {
            "training" => new BuildingRecipe(BuildingKind.Training, 8, House),
            "academy" => new BuildingRecipe(BuildingKind.Youth, 8, House),
            _ => new TrophyRecipe(TrophyKind.International, 1),
        };
}
