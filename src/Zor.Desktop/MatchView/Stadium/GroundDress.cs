using System.Numerics;

namespace Zor.Desktop;

/// <summary>The colours and pictures that all stands of a stadium share.</summary>
public sealed class GroundDress
{
    private const float NearlyWhite = .95f,
        Dark = .25f;

    private static readonly Vector3 Nobodys = new(.30f, .36f, .41f);

    private readonly BlockDress own,
        visitors;
    private readonly bool isNeutral;

    /// <param name="isNeutral">
    /// Whether the stadium belongs to neither club. Each club then gets one half of it; otherwise the visitors only get one end.
    /// </param>
    public GroundDress(ClubLook home, ClubLook away, bool isNeutral)
    {
        this.isNeutral = isNeutral;
        Club = isNeutral ? Nobodys : ColourOf(home);
        own = new(SeatsOf(home), NameOf(home), CrowdOf(home));
        visitors = (isNeutral ? new(SeatsOf(away), NameOf(away), CrowdOf(away)) : own) with { Crowd = CrowdOf(away), IsAway = true };

        Surface CrowdOf(ClubLook club) =>
            new(new CrowdSheet(club.Colour1, club.Colour2, away.Colour1), CrowdSheet.Width, CrowdSheet.Height);
    }

    /// <summary>The colour of the benches and the tunnel.</summary>
    public Vector3 Club { get; }

    public Surface Chair { get; } = new(new ChairPicture(), 64, 64);

    public Surface Facade { get; } = new(new FacadeSheet(), FacadeSheet.Size, FacadeSheet.Size);

    public Surface Numbers { get; } = new(new SignSheet(Bay.All.Count), SignSheet.Width, SignSheet.HeightFor(Bay.All.Count));

    /// <summary>The colours and the people of a block, which depend on whose supporters sit there.</summary>
    public BlockDress this[Bay bay] => (isNeutral ? bay.IsInEasternHalf : bay.Piece == StadiumGenerator.AwayStand) ? visitors : own;

    /// <summary>
    /// The colour of a club's seats: its first colour, or the second if the first is white. Dark colours are made lighter, since the stands
    /// would look like a hole.
    /// </summary>
    public static Vector3 SeatColour(Vector3 first, Vector3 second)
    {
        var colour = Brightness(first) > NearlyWhite ? second : first;
        return Brightness(colour) < Dark ? new(Lifted(colour.X), Lifted(colour.Y), Lifted(colour.Z)) : colour;

        static float Lifted(float part) => part > 1 - Dark ? 1 : part + Dark;

        static float Brightness(Vector3 of) => Vector3.Dot(of, new(.299f, .587f, .114f));
    }

    private static Vector3 ColourOf(ClubLook club) => Shade.Of(club.Colour1).ToVector();

    private static Vector3 SeatsOf(ClubLook club) => SeatColour(ColourOf(club), Shade.Of(club.Colour2).ToVector());

    private static Surface NameOf(ClubLook club) => new(new BalconySheet(club), BalconySheet.Width, BalconySheet.Height);
}
