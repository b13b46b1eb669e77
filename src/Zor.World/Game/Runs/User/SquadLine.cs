namespace Zor.World;

/// <summary>A line of the team as somebody plans it who has to fill it: how many men it needs, and how many of them play.</summary>
/// <param name="Places">The favoured positions that belong to it.</param>
public sealed record SquadLine(PlayerPosition Places, int Men, int Regulars)
{
    public static readonly SquadLine[] All =
    [
        new(PlayerPosition.GK, 2, 1),
        new(PlayerPosition.DC, 4, 2),
        new(PlayerPosition.DL | PlayerPosition.DML, 2, 1),
        new(PlayerPosition.DR | PlayerPosition.DMR, 2, 1),
        new(PlayerPosition.DMC | PlayerPosition.MC | PlayerPosition.AMC, 5, 2),
        new(PlayerPosition.ML | PlayerPosition.AML | PlayerPosition.FL, 3, 1),
        new(PlayerPosition.MR | PlayerPosition.AMR | PlayerPosition.FR, 3, 1),
        new(PlayerPosition.FC, 4, 2),
    ];

    public static SquadLine Of(PlayerData player) => Array.Find(All, line => line.Has(player)) ?? All[^1];

    public bool Has(PlayerData player) => ((int)Places & player.FavouredPosition()) != 0;

    /// <summary>Its players, the best first.</summary>
    public List<PlayerData> In(Club club) => [.. club.squad.playerData.Where(Has).OrderByDescending(player => player.RatingQuick)];

    /// <summary>The rating of the weakest man who has to play; 0 when the line cannot be filled.</summary>
    public int WeakestRegular(Club club) => RatingAt(club, Regulars);

    /// <summary>The rating of the last man who should be able to stand in.</summary>
    public int WeakestReserve(Club club) => RatingAt(club, Regulars + (Regulars + 1) / 2);

    private int RatingAt(Club club, int place) => In(club).ElementAtOrDefault(place - 1)?.RatingQuick ?? 0;
}
