using static Zor.Core.PlayerPosition;

namespace Zor.World;

/// <summary>The coach's report on a squad: its figures, the players who need attention, its strengths and its weaknesses.</summary>
public sealed class SquadReportData
{
    private const int Old = 30,
        PastPeak = 25,
        Young = 24,
        Talent = 23;
    private const int ContractDays = 365;

    private readonly List<PlayerData> firstTeam,
        reserves;
    private readonly List<(bool IsPositive, string Text, BasicPosition? Line)> points = [];

    /// <summary>The line that is being judged; null for the whole squad.</summary>
    private BasicPosition? line;

    /// <summary>
    /// The line in which a player counts: who attacks on a wing is a forward here, and who plays just before the defence a midfielder. Null
    /// for a player with several positions who prefers none.
    /// </summary>
    public static BasicPosition? LineOf(PlayerData player) =>
        (PlayerPosition)player.FavouredPosition() switch
        {
            GK => BasicPosition.Keeper,
            DC or DL or DR or DML or DMR => BasicPosition.Defender,
            DMC or ML or MC or MR or AMC => BasicPosition.Midfielder,
            AML or AMR or FL or FC or FR => BasicPosition.Forward,
            _ => null,
        };

    /// <summary>How strong a line is by the players whom the coach counts: all of a small line, the best few of a larger one.</summary>
    /// <param name="ratings">The best first.</param>
    public static int StrengthOf(BasicPosition line, IReadOnlyCollection<int> ratings) =>
        Average([.. ratings.Take(ratings.Count <= FewIn(line) ? ratings.Count : CountedIn(line))]);

    /// <summary>With this number of players or fewer, a line has too few.</summary>
    private static int FewIn(BasicPosition line) =>
        line switch
        {
            BasicPosition.Keeper => 0,
            BasicPosition.Defender => 6,
            _ => 5,
        };

    private static int CountedIn(BasicPosition line) =>
        line switch
        {
            BasicPosition.Keeper => 1,
            BasicPosition.Defender => 5,
            _ => 4,
        };

    public SquadReportData(List<PlayerData> squadData, short clubID)
    {
        (Squad, ClubID) = (squadData, clubID);
        firstTeam = squadData.FindAll(player => player.GetFirstTeam());
        reserves = squadData.FindAll(player => !player.GetFirstTeam());
    }

    public short ClubID { get; }

    public List<PlayerData> Squad { get; }

    public int FirstTeamPlayerCount => firstTeam.Count;

    public int AverageAge => Average(firstTeam.ConvertAll(player => player.Age));

    public int AverageRating => Average(firstTeam.ConvertAll(player => player.DisplayRating));

    public long AverageValue => FirstTeamPlayerCount == 0 ? 0 : TotalValue / FirstTeamPlayerCount;

    public long TotalValue => firstTeam.Sum(player => (long)player.Value);

    /// <summary>The three best players. Of equal ones the later one in the squad comes first.</summary>
    public List<PlayerData> TopPlayers =>
        firstTeam.Where(player => player.DisplayRating >= 1).Reverse().OrderByDescending(player => player.DisplayRating).Take(3).ToList();

    public List<PlayerData> InjuredPlayers => Squad.FindAll(player => player.IsInjured);

    public List<PlayerData> SuspendedPlayers =>
        Squad.FindAll(player => player.IsSuspended(player.AssociationID, NextCompetition.Type, NextCompetition.Id));

    public List<PlayerData> ContractPlayers => Squad.FindAll(player => player.Contract.RemainingDays <= ContractDays);

    /// <summary>The players with concerns, those with the lowest morale first.</summary>
    public List<PlayerData> ConcernedPlayers => [.. Squad.Where(player => player.HasConcern).OrderBy(player => player.Morale)];

    public List<PlayerData> ImprovedPlayers => Squad.FindAll(player => player.HasPlayerRatingIncreasedRecently);

    public List<PlayerData> YoungPlayerPotential =>
        Squad.FindAll(player => player.Age < Talent && player.RatingState == PlayerRatingState.INCREASING);

    /// <summary>The competition of the next match; the league when none is planned.</summary>
    private (int Type, int Id) NextCompetition =>
        FixtureListHelpers.GetNextFixtureForTeam(ClubID, GameMode.Club)?.fixture is { } next
            ? (next.competitiontype, next.CompetitionID)
            : ((int)CompetitionType.League, Game.clubData(ClubID)!.LeagueID);

    public Absence? AbsenceOf(PlayerData player) => player.AbsenceFrom(NextCompetition.Type, NextCompetition.Id);

    /// <summary>The strengths and weaknesses in the order in which the coach names them.</summary>
    public IReadOnlyList<(bool IsPositive, string Text)> GetPositiveNegativePoints() =>
        [.. GetVerdicts().Select(point => (point.IsPositive, point.Text))];

    /// <summary>The same, with the line that each of them is about.</summary>
    public IReadOnlyList<(bool IsPositive, string Text, BasicPosition? Line)> GetVerdicts()
    {
        points.Clear();
        line = null;
        var club = Game.clubData(ClubID)!;
        int strength = club.GetTopFifteenTeamDisplayRating(15);
        JudgeOutlook(club);
        JudgeAge();
        JudgeSize();
        line = BasicPosition.Keeper;
        JudgeKeepers(RatingsOf(BasicPosition.Keeper), strength);
        line = BasicPosition.Defender;
        int fullBacks = Squad.Count(player => LineOf(player) == BasicPosition.Defender && player.FavouredPosition() != (int)DC);
        if (fullBacks is <= 2 or >= 5)
            Add(false, fullBacks <= 2 ? "squad-report-17" : "squad-report-18");
        JudgeLine(
            RatingsOf(BasicPosition.Defender),
            9,
            strength - 1,
            ("squad-report-19", "squad-report-20", "squad-report-22", "squad-report-23")
        );
        line = BasicPosition.Midfielder;
        JudgeLine(
            RatingsOf(BasicPosition.Midfielder),
            8,
            strength,
            ("squad-report-24", "squad-report-25", "squad-report-26", "squad-report-27")
        );
        line = BasicPosition.Forward;
        JudgeLine(
            RatingsOf(BasicPosition.Forward),
            8,
            strength,
            ("squad-report-28", "squad-report-29", "squad-report-30", "squad-report-31"),
            judgesNobody: true
        );
        return points;
    }

    private void JudgeOutlook(Club club)
    {
        double place = club.PredictedLeaguePosition / (double)club.LeagueNumTeams;
        if (place <= 0.3)
            Add(true, "squad-report-1");
        else if (place >= 0.7)
            Add(false, "squad-report-2");
        else
            Add(true, "squad-report-3");
    }

    private void JudgeAge()
    {
        if (AverageAge is < 24 or > 26)
        {
            Add(false, AverageAge < 24 ? "squad-report-4" : "squad-report-5");
        }
        else
        {
            Add(true, "squad-report-6");
            if (firstTeam.Count(player => player.Age > Old) >= 5)
                Add(false, "squad-report-7");
            int young = firstTeam.Count(player => player.Age < Young);
            if (young is >= 5 or <= 2)
                Add(young >= 5, young >= 5 ? "squad-report-8" : "squad-report-9");
        }
        if (reserves.Exists(player => player.Age > Old))
            Add(false, "squad-report-10");
    }

    private void JudgeSize()
    {
        if (Squad.Count <= 19)
            Add(false, "squad-report-11");
        else if (reserves.Count(player => player.Age > PastPeak) >= 6)
            Add(false, "squad-report-12");
        else
            Add(true, "squad-report-13");
    }

    private void JudgeKeepers(List<int> ratings, int strength)
    {
        TextKey number = ratings.Count >= 4 ? "squad-report-14" : "";
        if (ratings.Count > 0)
            Judge(number, ratings[0] + 2 >= strength, "squad-report-15", "squad-report-16");
    }

    /// <param name="many">With this number of players or more, the line has too many.</param>
    private void JudgeLine(
        List<int> ratings,
        int many,
        int strength,
        (TextKey Few, TextKey Many, TextKey Good, TextKey Weak) texts,
        bool judgesNobody = false
    )
    {
        TextKey number =
            ratings.Count <= FewIn(line!.Value) ? texts.Few
            : ratings.Count >= many ? texts.Many
            : "";
        if (ratings.Count == 0 && !judgesNobody)
            Add(false, number);
        else
            Judge(number, StrengthOf(line!.Value, ratings) >= strength, texts.Good, texts.Weak);
    }

    /// <summary>Adds the praise as a verdict of its own, and all faults of a line together as one.</summary>
    private void Judge(TextKey number, bool isGood, TextKey good, TextKey weak)
    {
        if (isGood)
            Add(true, good);
        var faults = new[] { number, isGood ? "" : weak }.Where(key => key != "").Select(key => Translation.GetText(key)).ToList();
        if (faults.Count > 0)
            points.Add((false, Written.Sentences(faults), line));
    }

    private void Add(bool isPositive, TextKey key) => points.Add((isPositive, Translation.GetText(key), line));

    private List<int> RatingsOf(BasicPosition line) =>
        Squad.Where(player => LineOf(player) == line).Select(player => player.DisplayRating).OrderDescending().ToList();

    private static int Average(List<int> numbers) => numbers.Count == 0 ? 0 : numbers.Sum() / numbers.Count;
}
