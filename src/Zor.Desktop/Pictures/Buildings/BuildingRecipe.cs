using SkiaSharp;

namespace Zor.Desktop;

/// <summary>One of a club's buildings as a model at night. Every level adds something that can be seen.</summary>
/// <param name="Level">From 1 to 10; a stadium shows its pieces instead.</param>
/// <param name="Crowded">Fills the stands with people; for large pictures.</param>
/// <param name="IsGrowing">Whether the builders are at work on the next level.</param>
/// <param name="Ground">The pieces of a stadium, as the code of its <see cref="GroundLook"/>.</param>
public sealed record BuildingRecipe(
    BuildingKind Kind,
    int Level,
    ClubLook Club,
    bool Crowded = false,
    bool IsGrowing = false,
    string Ground = ""
) : PictureRecipe
{
    /// <summary>A ground with its people.</summary>
    public static BuildingRecipe Of(GroundLook ground, ClubLook club) =>
        new(BuildingKind.Stadium, 0, club, Crowded: true, IsGrowing: ground.Pieces.Any(piece => piece.IsSite), ground.Code);

    /// <summary>What the user's club has built so far.</summary>
    public static BuildingRecipe Of(Facility facility, ClubLook club) =>
        new(
            facility switch
            {
                Facility.Training => BuildingKind.Training,
                Facility.YouthAcademy => BuildingKind.Youth,
                Facility.Scouting => BuildingKind.Scouting,
                _ => BuildingKind.ClubZone,
            },
            Facilities.GetFacilityLevel(facility),
            club,
            IsGrowing: Facilities.GetUnlockInProgress(facility) != null
        );

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        // The floodlights of a stadium stand high above the plot; the other buildings need less sky.
        const double plotWidth = 190,
            lowerEdge = 172;
        var sky = Kind == BuildingKind.Stadium ? 0 : 22;
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(0, sky, plotWidth, lowerEdge - sky, width, height);
        var artist = new BuildingArtist(sketch, this);
        artist.DrawPlot();
        artist.Draw();
    }
}
