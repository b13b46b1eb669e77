using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>An objective of the board as it stands today, or as it stood when the season ended.</summary>
public sealed class ObjectiveView(ClubObjectivesData objective, bool isSeasonOver = false)
{
    private const int MostPlaces = 6;

    public string Title { get; } = objective.GetTitle();

    /// <summary>How the club comes closer to a place or a title; null for what is counted.</summary>
    public AimSteps? Steps { get; } = AimSteps.Of(objective, isSeasonOver);

    /// <summary>Empty where there is nothing to count, or nothing any more.</summary>
    public string Now =>
        (isSeasonOver ? objective.GetFinalAmountDisplayText() : objective.GetCurrentAmountDisplayText()).Trim()
            is not ("" or "-")
                and var now
            ? now
        : IsReached || IsMissed ? ""
        // Which round it reached is forgotten by then.
        : Steps is not { } steps || isSeasonOver && steps.IsThroughRounds ? Translation.GetText("objective-open")
        : steps.Names.Count < steps.Count ? steps.Place
        : steps.Reached == 0 ? Translation.GetText("objective-not-entered")
        : steps.IsOut ? Translation.GetText("knocked-out")
        : steps.Names[steps.Reached - 1];

    public bool IsLong { get; } = objective.Length == ClubObjectiveLength.Long;

    /// <summary>Its last season's end: in summer, or with the year where seasons lie within one.</summary>
    public string LastDay { get; } =
        Association.IsSingleYearSeason(Game.CurrentUserClubAssociationID)
            ? Translation.GetText("until-year-end", ("Year", $"{objective.EndSeasonID - 1}"))
            : Translation.GetText("until-summer", ("Year", $"{objective.EndSeasonID}"));

    public ClubObjectiveType Family { get; } = objective.ObjType;

    public bool IsReached { get; } = IsDone(objective);

    public bool IsMissed { get; } = objective is { Failed: true, Completed: false };

    /// <summary>From 0 to 1; null where nothing can be counted. What has to shrink fills the bar from above.</summary>
    public double? Progress { get; } =
        objective is not AmountObjective amount ? null
        : amount.AmountNeeded <= 0 || amount.CurrentAmount <= 0 || amount.IsTooEarly ? 0
        : amount.Kind.IsLimit ? Math.Min(1, amount.AmountNeeded / amount.CurrentAmount)
        : Math.Min(1, amount.CurrentAmount / amount.AmountNeeded);

    /// <summary>How many people are to be found, where that is what is asked for, and how many of them there are.</summary>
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

    /// <summary>How it ended, or when it has to be reached.</summary>
    public TextBlock Deadline() =>
        IsReached ? Pose.Text(Translation.GetText("objective-reached"), "caption", "pos")
        : IsMissed ? Pose.Text(Translation.GetText("objective-missed"), "caption", "neg")
        : Pose.Text(IsLong ? LastDay : Translation.GetText("this-season"), "caption");
}
