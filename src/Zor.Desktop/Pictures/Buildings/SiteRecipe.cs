using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A picture of the club's site at night: all of it, or one of its buildings from nearer.</summary>
/// <param name="Ground">The stands of the stadium, as the code of its <see cref="GroundLook"/>.</param>
/// <param name="Levels">The levels of training ground, academy, scouting network and club zone.</param>
/// <param name="Works">Which of the buildings are being extended.</param>
/// <param name="Free">The share of the width, at the right, that panels cover.</param>
/// <param name="Reach">How many times as large the picture's area is in each direction.</param>
public sealed record SiteRecipe(
    ClubLook Club,
    string Ground,
    (int Training, int Youth, int Scouting, int ClubZone) Levels,
    (bool Stadium, bool Training, bool Youth, bool Scouting, bool ClubZone) Works,
    SiteSection Focus = SiteSection.Overview,
    double Free = 0,
    double Reach = 1
) : PictureRecipe
{
    public override void Draw(SKCanvas canvas, float width, float height)
    {
        double inner = width / Reach,
            high = height / Reach;
        var view = SiteView.Of(Focus, inner, high, Free);
        new SiteArtist(
            new Sketch(canvas),
            this,
            view with
            {
                Left = view.Left + (width - inner) / 2,
                Top = view.Top + (height - high) / 2,
            }
        ).Draw();
    }
}
