using Avalonia;
using Avalonia.Controls;
using Avalonia.Media.Imaging;

namespace Zor.Desktop;

/// <summary>
/// A control that shows the picture of a recipe. A worker draws it in exactly the pixels that the screen has for it. The control takes the
/// size that its place gives it.
/// </summary>
public class Picture : Sprite
{
    public static readonly StyledProperty<PictureRecipe?> RecipeProperty = AvaloniaProperty.Register<Picture, PictureRecipe?>(
        nameof(Recipe)
    );

    private (PictureRecipe? Recipe, int Width, int Height) wanted;

    static Picture() => AffectsArrange<Picture>(RecipeProperty);

    public Picture() { }

    /// <summary>Makes a picture with a size of its own: a square one, unless it gets a height.</summary>
    public Picture(PictureRecipe? recipe, double width, double? height = null) =>
        (Recipe, Width, Height) = (recipe, width, height ?? width);

    public PictureRecipe? Recipe
    {
        get => GetValue(RecipeProperty);
        set => SetValue(RecipeProperty, value);
    }

    /// <summary>
    /// Whether the last picture stays until the next one is drawn. This suits a single thing that changes, but not rows that are reused for
    /// others.
    /// </summary>
    public bool KeepsLast { get; init; }

    /// <summary>
    /// Whether the picture is drawn at once, so that the first frame has it even if the window has to wait for something else after that.
    /// </summary>
    public bool IsThereAtOnce { get; init; }

    /// <summary>How many pixels of the screen one pixel of the picture covers, across and down.</summary>
    public double Coarseness { get; init; } = 1;

    /// <summary>Shows a picture that was not drawn here, such as one from a file.</summary>
    public void Show(Bitmap bitmap)
    {
        Recipe = null;
        wanted = default;
        Source = bitmap;
    }

    /// <summary>Draws the picture anew if it was only a stand-in for one that has come since.</summary>
    public void DrawAgain()
    {
        if (Recipe is not { IsWaiting: true })
            return;
        wanted = wanted with { Width = 0 };
        InvalidateArrange();
    }

    /// <summary>Lets a worker draw a picture that will soon be shown in a place of this size.</summary>
    public void DrawAhead(PictureRecipe recipe, Size place)
    {
        var (_, width, height) = In(place, recipe);
        _ = Core.Background.Watch(Pictures.GetAsync(recipe, width, height));
    }

    protected override Size MeasureOverride(Size availableSize) => default;

    protected override Size ArrangeOverride(Size finalSize)
    {
        if (Recipe is not { } recipe)
        {
            if (wanted.Recipe != null)
                Source = null;
            wanted = default;
            return base.ArrangeOverride(finalSize);
        }
        Fetch(In(finalSize, recipe));
        return finalSize;
    }

    private (PictureRecipe Recipe, int Width, int Height) In(Size place, PictureRecipe recipe)
    {
        double scale = PixelScale() / Coarseness;
        return (recipe, (int)Math.Ceiling(place.Width * scale), (int)Math.Ceiling(place.Height * scale));
    }

    private async void Fetch((PictureRecipe Recipe, int Width, int Height) now)
    {
        if (now == wanted || now.Width < 1 || now.Height < 1)
            return;
        bool isResized = now.Recipe.Equals(wanted.Recipe);
        wanted = now;
        var picture =
            Pictures.DrawAtOnce || IsThereAtOnce
                ? Pictures.Get(now.Recipe, now.Width, now.Height)
                : Pictures.Ready(now.Recipe, now.Width, now.Height);
        if (picture == null)
        {
            // A reused row must not show the last player's face while it waits.
            if (!isResized && !KeepsLast)
                Source = null;
            picture = await Pictures.GetAsync(now.Recipe, now.Width, now.Height);
            if (wanted != now)
                return;
        }
        Source = picture;
    }

    // How many pixels a unit has, including the scale of the boxes around the picture. It is rounded up to quarters, so that a dialog that
    // grows does not ask for another picture with every frame.
    private double PixelScale()
    {
        if (TopLevel.GetTopLevel(this) is not { } top)
            return 1;
        double boxed = this.TransformToVisual(top)?.M11 ?? 1;
        return Math.Max(1, Math.Ceiling((boxed * top.RenderScaling - .09) * 4) / 4);
    }
}
