using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// An objective of the board as it stands today, or as it stood when the season ended. The investor's aim stays on show in the season after,
/// as it stood at the end of its own.
/// </summary>
public sealed class ObjectiveView(ClubObjectivesData objective, bool isSeasonOver = false)
{
    private const int MostPlaces = 6;

    private readonly bool isOfLastSeason = !isSeasonOver && objective.IsOverdue;

    public string Title { get; } = objective.GetTitle();

    /// <summary>The steps towards a place or a title; null for objectives that are a number.</summary>
    public AimSteps? Steps { get; } = AimSteps.Of(objective, isSeasonOver || objective.IsOverdue);

    /// <summary>How far the club is; empty when the objective is over or has no figure.</summary>
    public string Now =>
        (isSeasonOver || isOfLastSeason ? objective.GetFinalAmountDisplayText() : objective.GetCurrentAmountDisplayText()).Trim()
            is not ("" or "-")
                and var now
            ? now
        : IsReached || IsMissed ? ""
        // After the season it is no longer known which round the club reached.
        : Steps is not { } steps || isSeasonOver && steps.IsThroughRounds ? Translation.GetText("objective-open")
        : steps.Names.Count < steps.Count ? steps.Place
        : steps.IsInQualifiers ? Translation.GetText("qualifiers")
        : steps.Reached == 0 ? Translation.GetText("objective-not-entered")
        : steps.IsOut ? Translation.GetText("knocked-out")
        : steps.Names[steps.Reached - 1];

    public bool IsLong { get; } = objective.Length == ClubObjectiveLength.Long;

    /// <summary>When the objective's last season ends: a summer, or a year in countries whose season is a calendar year.</summary>
    public string LastDay { get; } =
        Association.IsSingleYearSeason(Game.CurrentUserClubAssociationID)
            ? Translation.GetText("until-year-end", ("Year", $"{objective.EndSeasonID - 1}"))
            : Translation.GetText("until-summer", ("Year", $"{objective.EndSeasonID}"));

    public ClubObjectiveType Family { get; } = objective.ObjType;

    public bool IsReached { get; } = IsDone(objective);

    public bool IsMissed { get; } = objective is { Failed: true, Completed: false };

    /// <summary>
    /// How full the bar is, from 0 to 1; null without a number. For a limit the bar fills as the number sinks towards it.
    /// </summary>
    public double? Progress { get; } =
        objective is not AmountObjective amount ? null
        : amount.AmountNeeded <= 0 || amount.CurrentAmount <= 0 || amount.IsTooEarly ? 0
        : amount.Kind.IsLimit ? Math.Min(1, amount.AmountNeeded / amount.CurrentAmount)
        : Math.Min(1, amount.CurrentAmount / amount.AmountNeeded);

    /// <summary>How many players the board wants signed, and how many have been; null for other objectives.</summary>
    public (int Found, int Wanted)? People { get; } =
        objective
            is AmountObjective
            {
                SubType: ClubObjectiveSubType.SignYoungPlayersShort or ClubObjectiveSubType.SignYoungPlayersLong,
                AmountNeeded: <= MostPlaces
            } signings
            ? ((int)signings.CurrentAmount, (int)signings.AmountNeeded)
            : null;

    private static bool IsDone(ClubObjectivesData objective) => objective.Completed || objective is CompClubObjective { IsTitleWon: true };

    /// <summary>Whether the objective was reached or missed, or else when it has to be reached.</summary>
    public TextBlock Deadline() =>
        IsReached ? Pose.Text(Translation.GetText(isOfLastSeason ? "objective-reached-before" : "objective-reached"), "caption", "pos")
        : IsMissed ? Pose.Text(Translation.GetText(isOfLastSeason ? "objective-missed-before" : "objective-missed"), "caption", "neg")
        : Pose.Text(IsLong ? LastDay : Translation.GetText("this-season"), "caption");
}
