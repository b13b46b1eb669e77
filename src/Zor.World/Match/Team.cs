using ME;

namespace Zor.World;

/// <summary>A side for a match: its line-up, instructions, captain and takers of set pieces.</summary>
/// <remarks>
/// The same two objects are used for every fixture. Loading a side only writes what it decides; the rest stays as the previous side left
/// it.
/// </remarks>
public sealed partial class Team : PlainInstructions
{
    public const int Starters = 11;

    public const int PickStrongest = 0;
    public const int PickNormal = 1;
    public const int PickRest = 2;
    public const int PickRestAll = 3;

    public const int AimDraw = 0;
    public const int AimWin = 1;
    public const int AimMustWin = 2;

    public const int Winning = 0;
    public const int Drawing = 1;
    public const int Losing = 2;

    public Team() { }

    /// <summary>Picks the best side of a club, including players who cannot play at the moment.</summary>
    public Team(short clubId)
    {
        teamID = clubId;
        if (Game.clubData(clubId) is { } club && PickBestTeamIgnoreAvailability(club))
            BuildTeamPlayerDataList();
    }

    /// <summary>A value of <see cref="GameMode"/>.</summary>
    public int TeamType { get; set; }

    /// <summary>A club, or the association of a national team.</summary>
    public short teamID { get; set; }

    public int aim { get; set; } = AimWin;

    /// <summary>
    /// The ids of the players: places 0 to 10 for the starters in the order of the formation, the keeper first, then the substitutes; 0 for
    /// an empty place.
    /// </summary>
    public int[] lineup { get; set; } = new int[FixtureClub.NumPlayers];

    /// <summary>The rating of each player in the line-up at the time when he was picked.</summary>
    public byte[] plyrating { get; set; } = new byte[FixtureClub.NumPlayers];

    /// <summary>The starters; empty until <see cref="BuildTeamPlayerDataList"/>.</summary>
    public List<PlayerData> teamPlayers { get; private set; } = [];

    /// <summary>Whether the side has starters. A club may not have enough players for one.</summary>
    public bool IsPicked => teamPlayers.Count > 0;

    public bool IsClubMode => TeamType == (int)GameMode.Club;

    public bool IsInternationalMode => TeamType == (int)GameMode.International;

    public FormationHelper FormationHelper => FormationHelperFactory.GetFormationHelper(formationid);

    public int AverageAge => teamPlayers.Sum(player => player.Age) / Starters;

    public int AverageRating => teamPlayers.Sum(player => player.CacheRating) / Starters;

    public int AverageValue => Value / Starters;

    public int Value => teamPlayers.Sum(player => player.Value);

    /// <summary>The squad from which the side is picked.</summary>
    private PlayerSquad Squad => IsInternationalMode ? Game.GetInternationalTeam(teamID)!.Squad : Club.GetPlayers(teamID);

    public static string GetName(short teamID, GameMode mode) =>
        mode == GameMode.International ? InternationalTeam.GetName(teamID) : Club.GetName(teamID, false, false);

    public void BuildTeamPlayerDataList() => teamPlayers = lineup.Take(Starters).Select(Game.playerData).ToList();
}
