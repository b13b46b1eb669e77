using static Zor.World.InternationalTeam.CompetitionResult;

namespace Zor.World;

/// <summary>What countries expect of their national teams: the better the squad among all, the more.</summary>
public static class InternationalExpectations
{
    /// <summary>What is expected of a team, by the share of all teams that are at least as good.</summary>
    private static readonly (float Share, InternationalTeam.CompetitionResult Result)[] shares =
    [
        (0.05f, WIN),
        (0.1f, FINAL),
        (0.15f, SEMI),
        (0.4f, QUARTER),
        (0.55f, R16),
    ];

    private static OrderedDictionary<int, InternationalTeam> Teams => Game.GetInstance().g_InternationalTeam;

    public static void SetInitialExpectations() => SetExpectationsForTeams(Teams.Values);

    public static void SetExpectations(Competition competition) => SetExpectationsForTeams(competition.ClubIDs.Select(id => Teams[id]));

    /// <summary>The expectations of the countries that would take a manager of the user's rating.</summary>
    public static InternationalTeam.CompetitionResult GetExpectationForUserRating()
    {
        int rating = Game.GetInstance().g_ManagerController.UserManager.Rating;
        return InternationalExpectationManValues
            .ExpectationManagerRatings.Where(entry => entry.Value.Contains(rating))
            .Select(entry => entry.Key)
            .DefaultIfEmpty(GROUP)
            .Min();
    }

    /// <summary>The same, but at least that the team plays in the tournament: every country hopes for that much.</summary>
    public static InternationalTeam.CompetitionResult GetExpectationsForUserManager() =>
        GetExpectationForUserRating() is var wanted && wanted == NONE ? GROUP : wanted;

    /// <summary>The value at a fraction of a sequence, between two of them in proportion.</summary>
    public static double Percentile(IReadOnlyList<int> sequence, double p)
    {
        double position = (sequence.Count - 1) * p;
        int before = (int)position;
        return before + 1 >= sequence.Count
            ? sequence[^1]
            : sequence[before] + (position - before) * (sequence[before + 1] - sequence[before]);
    }

    private static void SetExpectationsForTeams(IEnumerable<InternationalTeam> teams)
    {
        if (Teams.Count == 0)
            return;
        var ratings = Teams.Values.Select(team => team.Rating).OrderDescending().ToList();
        var thresholds = shares.Select(share => (Rating: Percentile(ratings, share.Share), share.Result)).ToList();
        foreach (var team in teams)
            team.CurrentExpectation = thresholds
                .Where(threshold => team.Rating >= threshold.Rating)
                .Select(threshold => threshold.Result)
                .FirstOrDefault(GROUP);
    }
}
