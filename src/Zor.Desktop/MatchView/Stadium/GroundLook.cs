namespace Zor.Desktop;

/// <summary>A ground as it stands there today, for everything that shows it.</summary>
/// <param name="Pieces">By place, all eight.</param>
/// <param name="Mowing">The pattern of the grass.</param>
/// <param name="Fill">The share of its seats that is taken.</param>
/// <param name="IsNeutral">Whether neither side is at home there.</param>
public sealed record GroundLook(IReadOnlyList<PieceLook> Pieces, int Mowing, float Fill = 1, bool IsNeutral = false)
{
    private const int PatternsOfOthers = 4;

    /// <summary>A large ground with a roof all round, for scenes without a career.</summary>
    public static GroundLook Sample { get; } = new([.. Enum.GetValues<StadiumPos>().Select(place => new PieceLook(place, 6, true, 6))], 0);

    /// <summary>A letter for each piece, for pictures: a capital one has a roof. A, or a, is level 0.</summary>
    public string Code => string.Concat(Pieces.Select(piece => (char)((piece.HasRoof ? 'A' : 'a') + piece.Level)));

    public PieceLook this[StadiumPos place] => Pieces[(int)place];

    /// <summary>Reads a <see cref="Code"/>; nothing stands where it ends.</summary>
    public static int LevelIn(string code, StadiumPos place) =>
        (int)place < code.Length ? char.ToLowerInvariant(code[(int)place]) - 'a' : 0;

    public static bool HasRoofIn(string code, StadiumPos place) => (int)place < code.Length && char.IsUpper(code[(int)place]);

    /// <summary>The ground of a club, with whatever the user builds at his own.</summary>
    public static GroundLook Of(short clubID) =>
        new(
            [.. Stadium.SetupStadium(clubID, forceRegen: false).Select(Look)],
            Game.IsUserClub(clubID) ? Stadium.yourGrassCut : clubID % PatternsOfOthers
        );

    /// <summary>Where a match is played, with its spectators.</summary>
    public static GroundLook Of(Fixture match)
    {
        bool isHome = match.MatchType == (int)GameMode.Club && Club.GetStadiumDataID(match.HomeTeamID) == match.stadiumid;
        var ground = isHome ? Of(match.HomeTeamID) : OfStadium(match.stadiumid);
        // Nobody sits where the builders are.
        float seats = ground
            .Pieces.Where(piece => !piece.IsSite)
            .Sum(piece => StadiumStaticData.GetStadiumPieceCapacity(piece.Level, piece.Place));
        return ground with
        {
            Fill = seats > 0 ? Math.Clamp(match.attendance / seats, 0, 1) : 1,
            IsNeutral = !isHome && match.IsOnNeutralGround,
        };
    }

    /// <summary>A ground by itself, whoever plays there.</summary>
    public static GroundLook OfStadium(int stadiumID) =>
        new([.. Stadium.SetupNeutralGround(StadiumData.GetSize(stadiumID)).Select(Look)], stadiumID % PatternsOfOthers);

    /// <summary>The same with one piece at another level, as if it were built already.</summary>
    public GroundLook With(StadiumPos place, int level, bool hasRoof) =>
        this with
        {
            Pieces = [.. Pieces.Select(piece => piece.Place == place ? new PieceLook(place, level, hasRoof, level) : piece)],
        };

    private static PieceLook Look(StadiumPiece piece)
    {
        if (!piece.underConstruction)
            return new(piece.pieceLocation, piece.pieceLevel, piece.roofType == 1, piece.pieceLevel);
        var game = Game.GetInstance();
        double left =
            (game.g_StadiumPieceConstructionFinish - game.CurrentDate).TotalDays
            / StadiumStaticData.GetStadiumPieceBuildDays(piece.pieceLevel);
        return new(piece.pieceLocation, game.g_PrevStandLevel, piece.roofType == 1, piece.pieceLevel, (float)Math.Clamp(1 - left, 0, 1));
    }
}
