using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The portrait of one person. The codes of his record decide skin, hair and beard. Where a code is 0, his id decides.</summary>
/// <param name="Skin">1 white, 2 brown, 3 black, 4 olive, 5 dark brown, 6 pale.</param>
/// <param name="HairColour">1 black, 2 brown, 3 blonde, 4 ginger, 5 dark brown, 6 red, 7 highlights, 8 grey.</param>
/// <param name="Hair">
/// 1 short, 2 long, 3 afro, 4 bald, 5 mohican, 6 ponytail, 7 normal, 8 cropped, 9 shaved, 10 dreadlocks, 11 small afro, 12 swept.
/// </param>
/// <param name="Beard">1 none, 2 stubble, 3 full, 4 moustache, 5 goatee, 6 long.</param>
public sealed record FaceRecipe(
    int Id,
    int Age = 24,
    byte Skin = 0,
    byte HairColour = 0,
    byte Hair = 0,
    byte Beard = 0,
    ClubLook? Club = null,
    FaceDress Dress = FaceDress.Shirt
) : PictureRecipe
{
    /// <summary>The look that the user has chosen for himself. It replaces all codes.</summary>
    public ManagerLook? Own { get; init; }

    /// <summary>A picture from a file, which replaces the drawn one.</summary>
    public PhotoRecipe? Photo { get; init; }

    internal override bool IsWaiting => Photo?.IsWaiting == true;

    // In smaller pictures, as in the rows of tables, only the head is shown.
    private const float HeadOnlySize = 64;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        if (Photo?.TryFill(canvas, width, height) == true)
            return;
        var head = Math.Min(width, height) < HeadOnlySize;
        var (left, top, boxWidth, boxHeight) = head ? (39f, 20f, 122f, 122f) : (28f, 18f, 144f, 144f);
        // Fills the whole area with the portrait, which begins at the lower edge.
        var scale = Math.Max(width / boxWidth, height / boxHeight);
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, width, height));
        canvas.Translate(width / 2 - (left + boxWidth / 2) * scale, height - (top + boxHeight) * scale);
        canvas.Scale(scale);
        new FaceArtist(new Sketch(canvas), this).Draw(isOutlined: head);
        canvas.Restore();
    }
}
