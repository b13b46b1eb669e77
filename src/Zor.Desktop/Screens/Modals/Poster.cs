using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A dialog with a single message: a large picture, a few words, and buttons.</summary>
public static class Poster
{
    private const double Height = 280;

    /// <param name="foot">Shown below the words, usually buttons.</param>
    public static Border Open(ModalRow row, string title, string text, PictureRecipe picture, Control foot)
    {
        var modal = (Border)ModalController.Instance.DisplayModal(row, title);
        modal
            .Node<Panel>("BottomPanel")
            .Children.Add(
                Pose.Column(16, Stage(new Picture { Recipe = picture, Margin = new Thickness(24) }), Pose.Text(text, "t2", "wrap"), foot)
            );
        return modal;
    }

    /// <summary>A row of buttons at the right; the last one is highlighted.</summary>
    public static StackPanel Buttons(params (string Text, string Id, Action Press)[] buttons)
    {
        var row = Pose.Row(8);
        row.HorizontalAlignment = HorizontalAlignment.Right;
        foreach (var (at, (text, id, press)) in buttons.Index())
            row.Children.Add(
                Pose.Button(
                        text,
                        () =>
                        {
                            ModalController.Instance.CloseModal();
                            press();
                        },
                        at == buttons.Length - 1 ? "primary" : "quiet"
                    )
                    .Id(id)
            );
        return row;
    }

    private static Border Stage(Picture picture) =>
        new()
        {
            Height = Height,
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
                    picture,
                },
            },
        };
}
