using System.Numerics;

namespace Zor.Desktop;

/// <summary>Turns the stands and corners of a stadium into models, for matches and for the pages on which the user builds.</summary>
/// <param name="isNeutral">Whether both clubs get the same part of the stands.</param>
public sealed class StadiumGenerator(ClubLook home, ClubLook away, bool isNeutral = false)
{
    /// <summary>The stand of the visiting supporters.</summary>
    public const StadiumPos AwayStand = StadiumPos.EAST;

    private readonly GroundDress dress = new(home, away, isNeutral);

    // An array, since it is gone through in every frame of a match.
    private StadiumPieceModel[] pieces = [];

    private IReadOnlyList<SceneModel> dugouts = [];

    public IEnumerable<SceneModel> Models => [.. pieces.SelectMany(piece => piece.Models), .. dugouts];

    public bool AreLampsOn { get; set; } = true;

    /// <param name="showCrowd">Whether there are spectators on the seats.</param>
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

    /// <summary>The seats for people with flags. The main stand has none, since they would stand in front of the cameras there.</summary>
    internal IEnumerable<CrowdSeat> SeatsOf(bool isAway) =>
        pieces.Where(piece => piece.Place != StadiumPos.NORTH).SelectMany(piece => piece.Seats).Where(seat => seat.IsAway == isAway);

    /// <summary>Hides everything that would block the view of a camera.</summary>
    /// <param name="isPlain">Whether there is no graphics card, so that less is drawn.</param>
    public void ShowFor(Vector3 eye, bool isPlain = false)
    {
        // From the main stand, the spectators are seen from the front, so fewer models are enough.
        const float mainStand = -45;
        foreach (var piece in pieces)
            piece.ShowFor(eye, AreLampsOn, isPlain && eye.Z < mainStand);
    }

    private static PieceLook Beside(GroundLook ground, PieceLook piece, int step) => ground.Pieces[((int)piece.Place + step + 8) % 8];
}
