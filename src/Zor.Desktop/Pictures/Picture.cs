using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Shows a drawn picture, made on a worker in exactly the pixels that the screen has for it.</summary>
public class Picture : Control
{
    public static readonly StyledProperty<PictureRecipe?> RecipeProperty = AvaloniaProperty.Register<Picture, PictureRecipe?>(nameof(Recipe));

    private Bitmap? shown;
    (PictureRecipe? Recipe, int Width, int Height) wanted;

    static Picture() => AffectsRender<Picture>(RecipeProperty);

    public PictureRecipe? Recipe
    {
        get => GetValue(RecipeProperty);
        set => SetValue(RecipeProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        var scale = PixelScale();
        var now = (Recipe, (int)Math.Ceiling(Bounds.Width * scale), (int)Math.Ceiling(Bounds.Height * scale));
        if (now != wanted)
        {
            wanted = now;
            Fetch();
        }
        if (shown is { } bitmap)
            context.DrawImage(bitmap, new Rect(Bounds.Size));
    }

    // The page may stand in a scaling box. Steps of a quarter keep a dialog that grows in from asking for a new picture per frame.
    private double PixelScale()
    {
        if (TopLevel.GetTopLevel(this) is not { } top)
            return 1;
        var boxed = this.TransformToVisual(top)?.M11 ?? 1;
        return Math.Max(1, Math.Ceiling((boxed * top.RenderScaling - .09) * 4) / 4);
    }

    private async void Fetch()
    {
        var (recipe, width, height) = wanted;
        if (recipe is null || width < 1 || height < 1)
        {
            shown = null;
            return;
        }
        shown = Pictures.DrawAtOnce ? Pictures.Get(recipe, width, height) : Pictures.Ready(recipe, width, height);
        if (shown is not null)
            return;
        var bitmap = await Pictures.GetAsync(recipe, width, height);
        // A recycled row may show another man by now.
        if (wanted != (recipe, width, height))
            return;
        shown = bitmap;
        Dispatcher.UIThread.Post(InvalidateVisual);
    }
}
