using System.Numerics;

namespace Zor.Desktop;

/// <summary>Turns the pieces of a ground into models, for matches and for the user who builds.</summary>
sealed class StadiumGenerator(ClubLook home, ClubLook away)
{
    /// <summary>The visitors' end.</summary>
    public const StadiumPos AwayStand = StadiumPos.EAST;

    private readonly GroundDress dress = new(home, away);

    /// <summary>By place.</summary>
    public IReadOnlyList<StadiumPieceModel> Pieces { get; private set; } = [];

    public IEnumerable<SceneModel> Models => Pieces.SelectMany(piece => piece.Models);

    public bool AreLampsOn { get; set; } = true;

    /// <param name="showCrowd">Whether there are people on the seats, as many as came.</param>
    public void GenerateStadium(GroundLook ground, bool showCrowd) =>
        Pieces = [.. ground.Pieces.Select(piece => new StadiumPieceModel(dress, piece, Beside(ground, piece, -1), Beside(ground, piece, 1), showCrowd ? ground.Fill : 0))];

    public IEnumerable<SceneModel> PeopleOf(bool isAway) => Pieces.Where(piece => piece.Place == AwayStand == isAway).SelectMany(piece => piece.People);

    public IReadOnlyList<(Vector3, float)> SeatsOf(bool isAway) => [.. Pieces.Where(piece => piece.Place == AwayStand == isAway).SelectMany(piece => piece.Seats)];

    /// <summary>Puts out of the way what a camera must not see.</summary>
    public void ShowFor(Vector3 eye)
    {
        foreach (var piece in Pieces)
            piece.ShowFor(eye, AreLampsOn);
    }

    private static PieceLook Beside(GroundLook ground, PieceLook piece, int step) => ground.Pieces[((int)piece.Place + step + 8) % 8];
}
