namespace Zor.World;

/// <summary>The scout's report about the next opponent of the user's club.</summary>
public sealed class NextOpponent
{
    private const int FewMatches = 6;
    private const int FineForm = 13;
    private const int PoorForm = 4;
    private const int Neighbours = 3;

    private readonly Fixture match;
    private readonly short user,
        opponent;

    /// <summary>The last match between the two clubs this season; null if there was none.</summary>
    private readonly Fixture? earlier;

    /// <summary>Whether that match was the first leg of this tie.</summary>
    private readonly bool isSecondLeg;

    private readonly ChosenLeague? league;
    private readonly int points,
        place;

    public NextOpponent(Fixture match)
    {
        this.match = match;
        user = Game.GetCurrentUserClubID();
        opponent = match.OpponentId(user);
        earlier = PlayedBy(user).LastOrDefault(other => other.IsForSpecificTeam(opponent));
        isSecondLeg = match.IsSecondLeg && earlier?.CompetitionID == match.CompetitionID;
        if (match.competitiontype != (int)CompetitionType.League || Helpers.GetLeagueFromSeason(match.CompetitionID) is not { } played)
            return;
        league = played;
        points = ChosenLeague.GetPointsFromLast6Games(Helpers.GetLastSixFormData(opponent, played));
        place = LeagueList.GetLeaguePosition(opponent);
    }

    /// <summary>
    /// The lines of the report: the result of the last match between the two, and a remark that the user has not read lately.
    /// </summary>
    public IEnumerable<string> Report =>
        [
            .. earlier == null ? [] : new[] { ((TextKey)(isSecondLeg ? "msg-scout-first-leg" : "msg-scout-met")).Name },
            .. Wordings.Fresh(Remarks, new Moment()),
        ];

    /// <summary>All remarks that are true, the most important first.</summary>
    private IEnumerable<TextKey> Remarks =>
        (CompetitionType)match.competitiontype switch
        {
            // Only a tour has neither a table nor a prize to win.
            CompetitionType.PreSeasonComp when PreSeason.preSeasonSelectedEvent is { IsTour: false } => match.finalCompetitionFixture
                ? ["msg-scout-cup"]
                : ["msg-scout-group"],
            CompetitionType.Friendly or CompetitionType.PreSeasonComp => ["msg-scout-friendly"],
            CompetitionType.Continental
                when Game.GetInstance().g_competitions[match.CompetitionID].GetFixtureCompStage(match)
                    == ContinentalCompStatus.GroupStage => ["msg-scout-group"],
            CompetitionType.League when league != null => [.. OnLastMeeting, .. OnTable(league)],
            _ => ["msg-scout-cup"],
        };

    private IEnumerable<TextKey> OnLastMeeting =>
        earlier?.GetFixtureResultForTeam(user) switch
        {
            // A friendly is not worth a remark.
            _ when earlier?.competitiontype is (int)CompetitionType.Friendly or (int)CompetitionType.PreSeasonComp => [],
            Fixture.FixtureResult.Win => ["msg-scout-met-won"],
            Fixture.FixtureResult.Lose => ["msg-scout-met-lost"],
            _ => [],
        };

    /// <summary>The words for the gaps of the report.</summary>
    public Replacements Words
    {
        get
        {
            var words = new Replacements()
                .Offer(points.ToString(CultureInfo.InvariantCulture), "Points")
                .Offer(Helpers.GetOrdinalString(place, false), "Place");
            return earlier == null
                ? words
                : words
                    .Offer(Messages.ClubName(earlier.HomeTeamID), "Home")
                    .Offer(Written.Score(earlier.homeScore, earlier.awayScore, '-'), "Score")
                    .Offer(Messages.ClubName(earlier.AwayTeamID), "Away");
        }
    }

    private IEnumerable<Fixture> PlayedBy(short club) =>
        Game.GetInstance().g_season.Schedule.Index.OfTeam(club, GameMode.Club).Where(other => other.IsPlayed && other.Time < match.Time);

    private IEnumerable<TextKey> OnTable(ChosenLeague league)
    {
        string form = league.GetClubForm(opponent) ?? "";
        if (form.Length == 0)
            return ["msg-scout-early"];
        if (form.Length < FewMatches)
            return
            [
                // Their last match may have been in a cup.
                PlayedBy(opponent).LastOrDefault()?.GetFixtureResultForTeam(opponent) switch
                {
                    Fixture.FixtureResult.Win => "msg-scout-won",
                    Fixture.FixtureResult.Draw => "msg-scout-drew",
                    Fixture.FixtureResult.Lose => "msg-scout-lost",
                    _ => "msg-scout-early",
                },
            ];
        int own = LeagueList.GetLeaguePosition(user);
        var remarks = new List<TextKey>();
        if (place == 1)
            remarks.Add("msg-scout-leaders");
        if (points >= FineForm)
            remarks.Add("msg-scout-form");
        if (points <= PoorForm)
            remarks.Add("msg-scout-slump");
        if (Math.Abs(place - own) <= Neighbours)
            remarks.Add("msg-scout-neighbours");
        else if (place > 1)
            remarks.Add(place < own ? "msg-scout-above" : "msg-scout-below");
        return remarks;
    }
}
