using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A picture of one of a club's buildings at night. Each level adds something that can be seen.</summary>
/// <param name="Level">From 1 to 10. It does not count for a stadium, which has a level for each stand.</param>
/// <param name="Crowded">Whether the stands are full of people, for large pictures.</param>
/// <param name="IsGrowing">Whether the next level is being built.</param>
/// <param name="Ground">The stands of a stadium, as the code of its <see cref="GroundLook"/>.</param>
public sealed record BuildingRecipe(
    BuildingKind Kind,
    int Level,
    ClubLook Club,
    bool Crowded = false,
    bool IsGrowing = false,
    string Ground = ""
) : PictureRecipe
{
    /// <summary>A stadium full of people.</summary>
    public static BuildingRecipe Of(GroundLook ground, ClubLook club) =>
        new(BuildingKind.Stadium, 0, club, Crowded: true, IsGrowing: ground.Pieces.Any(piece => piece.IsSite), ground.Code);

    /// <summary>A facility of the user's club at its present level.</summary>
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
        // Leaves room above the plot: a stadium has high floodlights, and the other buildings need less sky.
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
