using System.Numerics;

namespace Zor.Desktop;

/// <summary>The colours and pictures that all pieces of a ground share.</summary>
public sealed class GroundDress
{
    private const float NearlyWhite = .95f,
        Dark = .25f;

    public GroundDress(ClubLook home, ClubLook away)
    {
        Club = Shade.Of(home.Colour1).ToVector();
        Seats = SeatColour(Club, Shade.Of(home.Colour2).ToVector());
        Name = new(new BalconySheet(home), BalconySheet.Width, BalconySheet.Height);
        HomeCrowd = new(new CrowdSheet(home.Colour1, home.Colour2, away.Colour1), CrowdSheet.Width, CrowdSheet.Height);
        AwayCrowd = new(new CrowdSheet(away.Colour1, away.Colour2, away.Colour1), CrowdSheet.Width, CrowdSheet.Height);
    }

    public Vector3 Club { get; }

    public Vector3 Seats { get; }

    public Surface Name { get; }

    public Surface HomeCrowd { get; }

    public Surface AwayCrowd { get; }

    public Surface Chair { get; } = new(new ChairPicture(), 64, 64);

    public Surface Facade { get; } = new(new FacadeSheet(), FacadeSheet.Size, FacadeSheet.Size);

    public Surface Numbers { get; } = new(new SignSheet(Bay.All.Count), SignSheet.Width, SignSheet.HeightFor(Bay.All.Count));

    /// <summary>The first colour, or the second for clubs in white; dark ones are lifted, or the stands would be a hole.</summary>
    public static Vector3 SeatColour(Vector3 first, Vector3 second)
    {
        var colour = Brightness(first) > NearlyWhite ? second : first;
        return Brightness(colour) < Dark ? new(Lifted(colour.X), Lifted(colour.Y), Lifted(colour.Z)) : colour;

        static float Lifted(float part) => part > 1 - Dark ? 1 : part + Dark;

        static float Brightness(Vector3 of) => Vector3.Dot(of, new(.299f, .587f, .114f));
    }
}
