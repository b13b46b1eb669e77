using CompetitionResult = Zor.World.InternationalTeam.CompetitionResult;

namespace Zor.Desktop;

/// <summary>The way to an aim of the board in steps: the places of a league from the last to the first, or the rounds of a competition.</summary>
/// <param name="Names">The names of all steps, or only of the first and the last.</param>
/// <param name="Reached">How many steps the club has taken.</param>
/// <param name="Goal">The first step that satisfies the board.</param>
public sealed record AimSteps(IReadOnlyList<string> Names, int Count, int Reached, int Goal)
{
    public bool IsOut { get; private init; }

    /// <summary>Whether the club still plays for a place on the first step.</summary>
    public bool IsInQualifiers { get; private init; }

    /// <summary>The league place that the board asks for; empty for a competition with rounds.</summary>
    public string GoalName => IsThroughRounds ? "" : Helpers.GetOrdinalString(Count - Goal + 1, false);

    /// <summary>The club's place in the league; empty before its first match.</summary>
    public string Place => Reached > 0 ? Helpers.GetOrdinalString(Count - Reached + 1, false) : "";

    /// <summary>Whether each step is a round with a name.</summary>
    public bool IsThroughRounds => Names.Count == Count;

    /// <summary>The steps towards an objective; null when it has none, or when they are no longer known.</summary>
    public static AimSteps? Of(ClubObjectivesData objective, bool isSeasonOver) =>
        objective is not CompClubObjective aim ? null
        : aim.GetWantedPlace() is > 0 and var wanted ? ThroughTable(aim, LeagueData.GetLeagueData(aim.CompID), wanted, isSeasonOver)
        : aim.SubType == ClubObjectiveSubType.QualifyCont
            ? ThroughTable(aim, Game.CurrentUserClubData!.League, LastPlaceAbroad, isSeasonOver)
        : aim.SubType == ClubObjectiveSubType.WinContComp && Game.GetInstance().g_competitions.TryGetValue(aim.CompID, out var competition)
            ? ThroughRounds(aim, competition, isSeasonOver)
        : null;

    /// <summary>What a country expects of its team in the current or next tournament; null when it expects nothing.</summary>
    public static AimSteps? Of(InternationalTeam team)
    {
        if (team.CurrentOrNextCompetition() is not { } tournament || team.CurrentExpectation == CompetitionResult.NONE)
            return null;
        var rules = TournamentRules.Of(tournament.ID)!;
        return new(
            [
                .. rules.Results.Select(round =>
                    Translation.GetText(
                        round switch
                        {
                            CompetitionResult.GROUP => "group-stage",
                            CompetitionResult.R16 => "round-of-16",
                            CompetitionResult.QUARTER => "quarter-final",
                            CompetitionResult.SEMI => "semi-final",
                            CompetitionResult.FINAL => "final",
                            _ => "winners",
                        }
                    )
                ),
            ],
            rules.StepsTo(CompetitionResult.WIN),
            team.IsStillInTournament ? rules.StepsTo(tournament.ReachedBy(team.AssociationID)) : 0,
            rules.StepsTo(team.CurrentExpectation)
        );
    }

    /// <summary>The last place of the user's league that qualifies for the continent's first competition; 0 when none does.</summary>
    private static int LastPlaceAbroad =>
        Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(Game.GetCurrentUserClubID())) is { } league
            ? Helpers.GetContinentalPromoted(league).FirstOrDefault()
            : 0;

    private static AimSteps? ThroughTable(CompClubObjective aim, LeagueData league, int wanted, bool isSeasonOver)
    {
        int places = league.NumTeams,
            place = aim.GetPlace(isSeasonOver);
        return places < 2 || place > places || wanted == 0
            ? null
            : new(
                [Helpers.GetOrdinalString(places, false), Helpers.GetOrdinalString(1, false)],
                places,
                place > 0 ? places - place + 1 : 0,
                places - wanted + 1
            );
    }

    private static AimSteps? ThroughRounds(CompClubObjective aim, Competition competition, bool isSeasonOver)
    {
        short club = Game.GetCurrentUserClubID();
        var rounds = competition.KnockoutConfig.ConvertAll(round => round.RoundName);
        int before = competition.GroupStageConfig.Count > 0 ? 1 : 0;
        string? last = competition
            .Cup.Turn.SelectMany(turn => turn.Fixture)
            .LastOrDefault(match => match.IsForSpecificTeam(club))
            ?.StageName;
        int reached =
            isSeasonOver ? 0
            : last != null && rounds.IndexOf(last) is >= 0 and var round ? before + round + 1
            : competition.ClubIDs.Contains(club) ? before
            : 0;
        // The final is not the last step, because the club still has to win it.
        List<string> names = [.. rounds.Select(CupScheduleTbl.GetTranslatedRoundName), Translation.GetText("winners")];
        if (before > 0)
            names.Insert(0, Translation.GetText("group-stage"));
        if (aim.IsTitleWon)
            reached = names.Count;
        return names.Count < 2
            ? null
            : new(names, names.Count, reached, names.Count)
            {
                IsOut = reached > 0 && !competition.IsStillIn(club),
                IsInQualifiers = reached == 0 && competition.IsStillIn(club),
            };
    }
}
