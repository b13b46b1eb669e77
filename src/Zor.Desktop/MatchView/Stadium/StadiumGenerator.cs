using System.Numerics;

namespace Zor.Desktop;

/// <summary>Turns the pieces of a ground into models, for matches and for the user who builds.</summary>
/// <param name="isNeutral">Whether both have the same part of the stands.</param>
public sealed class StadiumGenerator(ClubLook home, ClubLook away, bool isNeutral = false)
{
    /// <summary>The visitors' end.</summary>
    public const StadiumPos AwayStand = StadiumPos.EAST;

    private readonly GroundDress dress = new(home, away, isNeutral);

    // An array, since every frame of a match goes through it.
    private StadiumPieceModel[] pieces = [];

    private IReadOnlyList<SceneModel> dugouts = [];

    public IEnumerable<SceneModel> Models => [.. pieces.SelectMany(piece => piece.Models), .. dugouts];

    public bool AreLampsOn { get; set; } = true;

    /// <param name="showCrowd">Whether there are people on the seats, as many as came.</param>
    public void GenerateStadium(GroundLook ground, bool showCrowd)
    {
        pieces =
        [
            .. ground.Pieces.Select(piece => new StadiumPieceModel(
                dress,
                piece,
                Beside(ground, piece, -1),
                Beside(ground, piece, 1),
                showCrowd ? ground.Fill : 0
            )),
        ];
        dugouts = [.. Dugouts.Create(ground[StadiumPos.NORTH].Level, dress.Club), .. Tunnel.Create(dress.Club)];
    }

    public IEnumerable<SceneModel> PeopleOf(bool isAway) => pieces.SelectMany(piece => piece.PeopleOf(isAway));

    /// <summary>Seats for people with flags. Before the cameras of the main stand they would only be in the way.</summary>
    internal IEnumerable<CrowdSeat> SeatsOf(bool isAway) =>
        pieces.Where(piece => piece.Place != StadiumPos.NORTH).SelectMany(piece => piece.Seats).Where(seat => seat.IsAway == isAway);

    /// <summary>Puts out of the way what a camera must not see.</summary>
    /// <param name="isPlain">A processor has to draw it.</param>
    public void ShowFor(Vector3 eye, bool isPlain = false)
    {
        // From the main stand one looks people in the face.
        const float mainStand = -45;
        foreach (var piece in pieces)
            piece.ShowFor(eye, AreLampsOn, isPlain && eye.Z < mainStand);
    }

    private static PieceLook Beside(GroundLook ground, PieceLook piece, int step) => ground.Pieces[((int)piece.Place + step + 8) % 8];
}
