using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>How dialogs come and go: sheets slide in from the right, all others grow a little.</summary>
internal static class ModalMotion
{
    private const double SheetTravel = 48,
        Growth = .02;

    public static void Enter(Control modal)
    {
        var shift = new TranslateTransform();
        var size = new ScaleTransform();
        bool isSheet = modal.Classes.Contains("sheet");
        double way = Motion.Travel(1);
        modal.RenderTransform = isSheet ? shift : size;
        Routines.Current.Animate(
            Motion.DialogIn,
            Easing.In,
            part =>
            {
                modal.Opacity = part;
                shift.X = SheetTravel * way * (1 - part);
                size.ScaleX = size.ScaleY = 1 - Growth * way * (1 - part);
            },
            modal,
            () => modal.RenderTransform = null
        );
    }

    /// <summary>Takes a dialog away. It is gone at once; only its picture takes a moment to fade.</summary>
    /// <param name="dims">Whether the dimming fades together with the dialog.</param>
    public static void Leave(Control modal, Stage stage, bool dims)
    {
        var place = modal.Bounds;
        var layer = stage.Modals.Children;
        if (place.Width >= 1 && place.Height >= 1)
        {
            var image = new Afterimage(modal)
            {
                Margin = new Thickness(place.X, place.Y, 0, 0),
                HorizontalAlignment = HorizontalAlignment.Left,
                VerticalAlignment = VerticalAlignment.Top,
            };
            var fading = new Panel
            {
                IsHitTestVisible = false,
                Background = dims ? Paint.Dim : null,
                Children = { image },
            };
            layer.Add(fading);
            Routines.Current.Animate(Motion.DialogOut, Easing.Out, part => fading.Opacity = 1 - part, null, () => layer.Remove(fading));
        }
        layer.Remove(modal);
    }
}
