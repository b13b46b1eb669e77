namespace Zor.World;

/// <summary>An amount that a board can ask for.</summary>
public sealed partial record AmountKind(ClubObjectiveSubType SubType, ClubObjectiveLength Length, ClubObjectiveType About)
    : ObjectiveKind(SubType, Length)
{
    public override ClubObjectiveType Family => About;

    /// <summary>Names what is wanted.</summary>
    public required Func<AmountObjective, string> Title { get; init; }

    /// <summary>What the club has now, or had when the season ended. Null for what is counted as it happens.</summary>
    public Func<AmountObjective, bool, double>? Measure { get; init; }

    /// <summary>The target by what the club is today. Null where the template names it.</summary>
    public Func<AmountObjective, double>? Target { get; init; }

    /// <summary>Whether the amount must stay below the target.</summary>
    public bool IsLimit { get; init; }

    /// <summary>For how many weeks the books of a season say too little to judge it.</summary>
    public int WeeksWithoutForecast { get; init; }

    /// <summary>The building that the objective is about, if there is one.</summary>
    public Facility? Building { get; init; }

    public Func<double, string> Write { get; init; } = Plain;

    private static Club Club => Game.CurrentUserClubData!;

    private static Func<AmountObjective, string> Named(TextKey text) =>
        aim => Translation.GetText(text, ("number", aim.Kind.Write(aim.AmountNeeded)));

    private static double Raised(AmountObjective aim) =>
        Math.Round(aim.CurrentAmount + aim.CurrentAmount * aim.PercentageAmount, MidpointRounding.AwayFromZero);

    /// <summary>
    /// What the club's own players are worth. Who leaves today still counts for the season that is over, but not for a new target: the board
    /// sets it some hours before he goes.
    /// </summary>
    private static double Worth(bool isSeasonOver) =>
        Club
            .squad.playerData.Where(player => !player.IsOnLoan && (isSeasonOver || !Association.LeavesToday(player)))
            .Sum(player => (double)player.Value);

    private static string Plain(double amount) => amount.ToString("#,0.##", AppState.Culture);

    private static string Grouped(double amount) => amount.ToString("#,###0", AppState.Culture);

    /// <summary>Not rounded to the usual steps, in which a target can look like what the club already has.</summary>
    private static string Money(double amount) => MonetaryHelpers.GetValueTextPrecise(amount, false);
}
