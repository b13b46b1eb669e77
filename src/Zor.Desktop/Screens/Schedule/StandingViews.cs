namespace Zor.Desktop;

/// <summary>Converts tables of the open career into the form that pages show.</summary>
public static class StandingViews
{
    public static StandingView[] Of(ChosenLeague league)
    {
        var continental = Helpers.GetContinentalPromoted(league);
        return Enumerable.Range(0, league.NumClubs).Select(place => Of(league, place, continental)).ToArray();
    }

    public static StandingView[] Of(Competition competition, CupGroup group) =>
        [
            .. group.ClubIndex.Select(
                (club, place) =>
                    Of(group, place, club, Looks.Team(group.TeamIDs[club], competition.Mode)!) with
                    {
                        Zone = ZoneOf(competition, group, place),
                    }
            ),
        ];

    /// <summary>
    /// The zone of a place in a group. The first two teams go on. In some tournaments the best of those in third place do, too, and it may
    /// still be open which.
    /// </summary>
    public static TableZone ZoneOf(Competition competition, CupGroup group, int place)
    {
        short team = group.ClubAt(place);
        return place < CupGroup.PlacesThatGoOn
            || competition.Cup.Turn.Exists(turn => turn.Fixture.Exists(match => match.TeamIDs.Contains(team)))
                ? TableZone.Continental
            : place == CupGroup.PlacesThatGoOn && competition.ThirdsToGoOn > 0 ? TableZone.LowerContinental
            : TableZone.None;
    }

    /// <summary>Before the first match no club has a place, or stands in a zone for promotion or relegation.</summary>
    public static StandingView[] WithPlaces(StandingView[] rows) =>
        Array.Exists(rows, row => row.Played > 0) ? rows : Array.ConvertAll(rows, row => row with { Place = 0, Zone = TableZone.None });

    private static StandingView Of(CupGroup group, int place, byte team, ClubLook look)
    {
        if (group.GamesPlayed.Count == 0)
            return new StandingView(place + 1, look, 0, 0, 0, 0, 0, 0);
        int won = group.GamesWon[team],
            drawn = group.GamesDrawn[team];
        return new StandingView(
            place + 1,
            look,
            won,
            drawn,
            group.GamesPlayed[team] - won - drawn,
            group.GoalsFor[team],
            group.GoalsAgainst[team],
            3 * won + drawn
        );
    }

    private static StandingView Of(ChosenLeague league, int place, List<int> continental)
    {
        int club = league.ClubIX[place];
        short id = league.ClubID[club];
        int won = league.GamesWon[club],
            drawn = league.GamesDrawn[club];
        return new StandingView(
            place + 1,
            Looks.Club(id),
            won,
            drawn,
            league.GamesPld[club] - won - drawn,
            league.GoalsFor[club],
            league.GoalsAgainst[club],
            3 * won + drawn,
            Helpers.GetLastSixFormData(id, league),
            Zone: TableZones.Of(league, place + 1, id, continental)
        );
    }
}
