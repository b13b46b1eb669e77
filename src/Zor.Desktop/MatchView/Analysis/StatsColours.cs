using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The names and colours of all events that the analysis can draw.</summary>
public static class StatsColours
{
    public static string Name(StatsKind kind) =>
        Translation.GetText(
            kind switch
            {
                StatsKind.ShortPass => "stats-shortPass",
                StatsKind.NormalPass => "stats-normal",
                StatsKind.LongPass => "inst-passingstyleid-4",
                StatsKind.ThroughPass => "stats-through",
                StatsKind.Cross => "stats-crosses",
                StatsKind.Tackle => "stats-successfulTackle",
                StatsKind.FailedTackle => "stats-failedTackles",
                StatsKind.Intercept => "stats-intercept",
                StatsKind.Incident => "stats-incident",
                StatsKind.AerialChallenge => "stats-aerialChallenges",
                StatsKind.Goal => "goals",
                StatsKind.OnTarget => "shots-on-target",
                StatsKind.OffTarget => "stats-offTargetShots",
                StatsKind.Blocked => "shots-blocked",
                _ => "stats-dribble",
            }
        );

    public static ISolidColorBrush Of(StatsKind kind) =>
        kind switch
        {
            StatsKind.ShortPass or StatsKind.Blocked => Paint.Info,
            StatsKind.NormalPass => Paint.Chalk,
            StatsKind.LongPass or StatsKind.Goal => Paint.Gold,
            StatsKind.ThroughPass or StatsKind.Tackle or StatsKind.OnTarget => Paint.Pos,
            StatsKind.FailedTackle or StatsKind.OffTarget => Paint.Neg,
            StatsKind.Incident => Paint.Warn,
            StatsKind.Cross or StatsKind.AerialChallenge => Paint.Attack,
            _ => Paint.Midfield,
        };

    /// <summary>The colour of a mark. A card has its own.</summary>
    public static ISolidColorBrush Of(StatsMark mark) =>
        mark.card switch
        {
            IncidentType.YellowCard or IncidentType.SecondYellowCard => Paint.Gold,
            IncidentType.RedCard => Paint.Neg,
            _ => Of(mark.kind),
        };
}
