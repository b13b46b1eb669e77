namespace Zor.Desktop;

/// <summary>What a stadium looks like today.</summary>
/// <param name="Pieces">Its eight stands and corners, in the order of their places.</param>
/// <param name="Mowing">The pattern of the grass.</param>
/// <param name="Fill">The share of the seats that are taken.</param>
/// <param name="IsNeutral">Whether neither side is at home there.</param>
public sealed record GroundLook(IReadOnlyList<PieceLook> Pieces, int Mowing, float Fill = 1, bool IsNeutral = false)
{
    private const int PatternsOfOthers = 4;

    /// <summary>A large ground with a roof all round, for scenes without a career.</summary>
    public static GroundLook Sample { get; } = new([.. Enum.GetValues<StadiumPos>().Select(place => new PieceLook(place, 6, true, 6))], 0);

    /// <summary>
    /// A short form of the stadium for pictures, with a letter for each stand or corner. A or a stands for level 0, and a capital letter
    /// for a roof.
    /// </summary>
    public string Code => string.Concat(Pieces.Select(piece => (char)((piece.HasRoof ? 'A' : 'a') + piece.Level)));

    public PieceLook this[StadiumPos place] => Pieces[(int)place];

    /// <summary>The level of a stand or corner in a <see cref="Code"/>. It is 0 where the code is too short.</summary>
    public static int LevelIn(string code, StadiumPos place) =>
        (int)place < code.Length ? char.ToLowerInvariant(code[(int)place]) - 'a' : 0;

    public static bool HasRoofIn(string code, StadiumPos place) => (int)place < code.Length && char.IsUpper(code[(int)place]);

    /// <summary>The stadium of a club. That of the user's club includes what he has built and is building.</summary>
    public static GroundLook Of(short clubID) =>
        new(
            [.. Stadium.SetupStadium(clubID, forceRegen: false).Select(Look)],
            Game.IsUserClub(clubID) ? Stadium.yourGrassCut : clubID % PatternsOfOthers
        );

    /// <summary>The stadium of a match, with as many spectators as have come.</summary>
    public static GroundLook Of(Fixture match)
    {
        bool isHome = match.MatchType == (int)GameMode.Club && Club.GetStadiumDataID(match.HomeTeamID) == match.stadiumid;
        var ground = isHome ? Of(match.HomeTeamID) : OfStadium(match.stadiumid);
        // Stands that are being rebuilt have no seats for spectators.
        float seats = ground
            .Pieces.Where(piece => !piece.IsSite)
            .Sum(piece => StadiumStaticData.GetStadiumPieceCapacity(piece.Level, piece.Place));
        return ground with
        {
            Fill = seats > 0 ? Math.Clamp(match.attendance / seats, 0, 1) : 1,
            IsNeutral = !isHome && match.IsOnNeutralGround,
        };
    }

    /// <summary>A stadium as neutral ground, whoever plays there.</summary>
    public static GroundLook OfStadium(int stadiumID) =>
        new([.. Stadium.SetupNeutralGround(StadiumData.GetSize(stadiumID)).Select(Look)], stadiumID % PatternsOfOthers);

    /// <summary>The same stadium with one stand or corner at another level, as if that had been built already.</summary>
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
