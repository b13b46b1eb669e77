using Avalonia.Media;
using static Zor.World.Training;

namespace Zor.Desktop;

/// <summary>The icon and the colour of a drill, and whom or what it improves.</summary>
public sealed record DrillLook(string Icon, IBrush Colour, TextKey Who)
{
    // csharpier-ignore
    private static readonly Dictionary<TrainingSession, DrillLook> Looks = new()
    {
        [TrainingSession.ATTACKING] = new("Soccer", Paint.Attack, "tactics-forwards"),
        [TrainingSession.DEFENDING] = new("ShieldOutline", Paint.Defence, "tactics-defenders"),
        [TrainingSession.GOALKEEPING] = new("HandBackRightOutline", Paint.Keeper, "goalkeepers"),
        [TrainingSession.PHYSICAL] = new("Dumbbell", Paint.Warn, "fitness-boost"),
        [TrainingSession.TECHNICAL] = new("ShoeCleat", Paint.Midfield, "tactics-midfielders"),
        [TrainingSession.TACTICAL] = new("Strategy", Paint.Info, "drill-chemistry"),
    };

    public static DrillLook Of(TrainingSession drill) => Looks[drill];

    /// <summary>Whether a drill only raises the fitness; all others have another effect too.</summary>
    public static bool IsForFitness(TrainingSession drill) => drill == TrainingSession.PHYSICAL;

    /// <summary>The effect of a drill, such as "Forwards +15%".</summary>
    public static string Gain(TrainingSession drill, int times = 1) =>
        IsForFitness(drill)
            ? Fitness(drill)
            : Translation.GetText("drill-gain", ("Who", Translation.GetText(Of(drill).Who)), ("Percent", Percent(drill, times)));

    /// <summary>What the percentage of a drill counts, such as "Forwards learn faster".</summary>
    public static string Effect(TrainingSession drill)
    {
        string who = Translation.GetText(Of(drill).Who);
        return IsForFitness(drill) || drill == TrainingSession.TACTICAL ? who : Translation.GetText("drill-learn-faster", ("Who", who));
    }

    /// <summary>All that a drill does, such as "Forwards learn faster: +15%, Fitness +2".</summary>
    public static string Describe(TrainingSession drill)
    {
        if (IsForFitness(drill))
            return Fitness(drill);
        string gains = Written.List([Written.Named(Effect(drill), Cultures.More(Percent(drill, 1))), Fitness(drill)]);
        return drill == TrainingSession.TACTICAL ? Written.Sentences(gains, Translation.GetText("drill-chemistry-falls")) : gains;
    }

    public static string Fitness(TrainingSession drill) =>
        Translation.GetText("drill-fitness", ("Points", GetSessionFitnessIncrease(drill).ToString(AppState.Culture)));

    public static string Percent(TrainingSession drill, int times) =>
        Written.Percent(Facilities.GetDrillIncrease(GetSessionConstant(drill)) * times, "0.##");
}
