namespace Zor.World;

/// <summary>
/// The expected line-up of a team in its next match: its best available players, in the formation that it will choose against that opponent.
/// </summary>
public sealed class PredictedSide
{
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

    /// <summary>The injured players, also those who will be back for the match.</summary>
    public IReadOnlyList<PlayerData> Injured { get; private init; } = [];

    public IReadOnlyList<PlayerData> Suspended { get; private init; } = [];

    /// <summary>The players who are away with their national teams.</summary>
    public IReadOnlyList<PlayerData> Away { get; private init; } = [];

    /// <param name="next">The match that the side is for; null for the club's next one.</param>
    public static PredictedSide OfClub(Club club, Fixture? next = null)
    {
        next ??= FixtureListHelpers.GetNextFixtureForTeam(club.ID, GameMode.Club)?.fixture;
        byte formation = FormationIn(next, club.ID) ?? club.TeamFormation;
        var team = new Team { teamID = club.ID, formationid = formation };
        team.PickClubTeam(
            formation,
            Team.PickStrongest,
            next?.competitiontype ?? (int)CompetitionType.League,
            next?.CompetitionID ?? club.LeagueID,
            false,
            false
        );
        var firstTeam = club.squad.playerData.FindAll(player => player.ClubId == club.ID && player.GetFirstTeam());
        return new PredictedSide(team, formation, club.squad)
        {
            Injured = firstTeam.FindAll(player => player.IsInjured),
            Suspended = firstTeam.FindAll(player => player.IsSuspendedFrom(next)),
            Away = firstTeam.FindAll(player =>
                player.IsOnInternationalDuty && !(Game.GetInternationalTeam(player.CountryDataID)!.InternationalDutyEnd < next?.Time)
            ),
        };
    }

    /// <inheritdoc cref="OfClub"/>
    public static PredictedSide OfCountry(InternationalTeam country, Fixture? next = null)
    {
        byte formation = FormationIn(next ?? country.NextFixure, country.AssociationID) ?? (byte)country.FormationID;
        var team = new Team
        {
            teamID = country.AssociationID,
            TeamType = (int)GameMode.International,
            formationid = formation,
        };
        Team.PickInternationalTeam(team, formation, Team.PickStrongest, -1, -1, ignoreAvailability: true);
        return new PredictedSide(team, formation, country.Squad);
    }

    /// <returns>Null as long as the opponent is not known.</returns>
    private static byte? FormationIn(Fixture? match, short team) => match is { TeamsInitialised: true } ? match.FormationOf(team) : null;
}
