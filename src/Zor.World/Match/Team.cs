using ME;

namespace Zor.World;

/// <summary>A side that takes the field: its line-up, its instructions, its captain and who takes the set pieces.</summary>
/// <remarks>
/// The two sides of a match are used for every fixture of the world. Loading a side writes what it decides and leaves the rest
/// as the side before it had it.
/// </remarks>
public sealed partial class Team
{
    public const int Starters = 11;

    public const int PickStrongest = 0;
    public const int PickNormal = 1;
    public const int PickRest = 2;
    public const int PickRestAll = 3;

    public const int AimDraw = 0;
    public const int AimWin = 1;
    public const int AimMustWin = 2;
    public const int AimGivenUp = 3;

    public const int Winning = 0;
    public const int Drawing = 1;
    public const int Losing = 2;

    public Team() { }

    /// <summary>The best side of a club, whoever cannot play just now included.</summary>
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

    /// <summary>0 to 10 the starters in the order of the formation, the keeper first, then the substitutes; 0 for an empty place.</summary>
    public int[] lineup { get; set; } = new int[FixtureClub.NumPlayers];

    /// <summary>How good each of the line-up was when he was picked.</summary>
    public byte[] plyrating { get; set; } = new byte[FixtureClub.NumPlayers];

    /// <summary>The starters; empty until <see cref="BuildTeamPlayerDataList"/>.</summary>
    public List<PlayerData> teamPlayers { get; private set; } = [];

    public byte formationid { get; set; }
    public byte tacklingstyle { get; set; } = Tactics.TacklingStyleNormal;
    public byte mentality { get; set; } = Tactics.MentalityNormal;
    public byte passingstyleid { get; set; } = Tactics.PassingStyleMixed;
    public byte attackingstyle { get; set; } = Tactics.AttackingStyleMixed;
    public byte tempoid { get; set; } = Tactics.TempoNormal;
    public byte pressingid { get; set; } = Tactics.PressingOwnHalf;
    public bool counterattack { get; set; }
    public bool menbehindball { get; set; }
    public bool tightmarking { get; set; }
    public bool playoffside { get; set; }
    public bool useplaymaker { get; set; }
    public bool usetargetman { get; set; }

    /// <summary>A place of the formation, as are the next seven.</summary>
    public byte captain { get; set; }
    public byte penaltytaker { get; set; }
    public byte deadballtakerleft { get; set; }
    public byte deadballtakerright { get; set; }
    public byte cornertakerleft { get; set; }
    public byte cornertakerright { get; set; }
    public byte playmaker { get; set; }
    public byte targetman { get; set; }

    public byte width { get; set; } = Tactics.WidthNormal;
    public byte backline { get; set; } = Tactics.BacklineNormal;
    public byte creativity { get; set; } = Tactics.CreativityNormal;
    public byte formationFluidity { get; set; } = Tactics.FormationFluidityNormal;
    public byte workrate { get; set; } = Tactics.WorkrateNormal;
    public byte timeWasting { get; set; } = Tactics.TimeWastingMedium;
    public bool sweeperKeeper { get; set; }
    public byte attforwards { get; set; } = Tactics.ForwardsMixed;
    public byte attmidfielders { get; set; } = Tactics.MidfieldersMixed;
    public byte attwingers { get; set; } = Tactics.WingersMixed;
    public byte attbuildUpPlay { get; set; } = Tactics.BuildUpPlayNormal;

    public int[] plyrinst { get; set; } = new int[Starters];

    /// <summary>By place the index of the player's role among those of <see cref="Tactics.AvailableRoles"/>.</summary>
    public int[] playerRoles { get; set; } = new int[Starters];

    /// <summary>Whether there are starters; a club may lack the players for a side.</summary>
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
        mode == GameMode.International ? CountryData.GetName(teamID) : Club.GetName(teamID, false, false);

    public void BuildTeamPlayerDataList() => teamPlayers = lineup.Take(Starters).Select(Game.playerData).ToList();
}
