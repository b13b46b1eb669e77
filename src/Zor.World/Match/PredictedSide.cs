namespace Zor.World;

/// <summary>
/// The expected line-up of a team in its next match: its best available players, in the formation that it would choose against a side as
/// strong as the user's.
/// </summary>
public sealed class PredictedSide
{
    private const int ClearlyStronger = 6,
        ClearlyWeaker = -5;

    private PredictedSide(Team team, byte formation, PlayerSquad squad)
    {
        Formation = formation;
        Players = team.lineup.Where(id => id > 0).Select(Game.playerData).ToList();
        KeyPlayer = squad.TopPlayers(1).FirstOrDefault();
    }

    public byte Formation { get; }

    /// <summary>The starters in the order of the formation, then the bench.</summary>
    public IReadOnlyList<PlayerData> Players { get; }

    /// <summary>The best player of the squad, even if he cannot play.</summary>
    public PlayerData? KeyPlayer { get; }

    /// <summary>
    /// The players who will still be injured at the time of the match. The next lists hold those missing for other reasons.
    /// </summary>
    public IReadOnlyList<PlayerData> Injured { get; private init; } = [];

    public IReadOnlyList<PlayerData> Suspended { get; private init; } = [];

    /// <summary>The players who are away with their national teams.</summary>
    public IReadOnlyList<PlayerData> Away { get; private init; } = [];

    public static PredictedSide OfClub(Club club)
    {
        byte formation = Answer(club.TeamFormation, club.AverageRating);
        var team = new Team { teamID = club.ID, formationid = formation };
        team.PickClubTeam(formation, Team.PickStrongest, (int)CompetitionType.League, club.LeagueID, false, false);
        var firstTeam = club.squad.playerData.FindAll(player => player.ClubId == club.ID && player.GetFirstTeam());
        var next = FixtureListHelpers.GetNextFixtureForTeam(club.ID, GameMode.Club)?.fixture;
        return new PredictedSide(team, formation, club.squad)
        {
            Injured = firstTeam.FindAll(player => player.IsInjured && !(player.InjuryReturnDate < next?.Time)),
            Suspended = firstTeam.FindAll(player => player.IsSuspendedFrom(next)),
            Away = firstTeam.FindAll(player =>
                player.IsOnInternationalDuty && !(Game.GetInternationalTeam(player.CountryDataID)!.InternationalDutyEnd < next?.Time)
            ),
        };
    }

    public static PredictedSide OfCountry(InternationalTeam country)
    {
        byte formation = Answer((byte)country.FormationID, country.Squad.AverageRating);
        var team = new Team
        {
            teamID = country.AssociationID,
            TeamType = (int)GameMode.International,
            formationid = formation,
        };
        Team.PickInternationalTeam(team, formation, Team.PickStrongest, -1, -1, ignoreAvailability: true);
        return new PredictedSide(team, formation, country.Squad);
    }

    private static byte Answer(byte formation, int rating)
    {
        int difference = rating - (Game.CurrentUserClubData?.AverageRating ?? rating);
        return difference >= ClearlyStronger ? Team.GetCounterFormation(formation, attacking: true)
            : difference <= ClearlyWeaker ? Team.GetCounterFormation(formation, attacking: false)
            : formation;
    }
}
