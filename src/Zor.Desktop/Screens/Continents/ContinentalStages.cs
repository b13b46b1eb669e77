namespace Zor.Desktop;

/// <summary>Which parts of a competition there are to see. Groups of an edition that is over stay in the record until the next ones are drawn.</summary>
public static class ContinentalStages
{
    /// <summary>In playing order; none before the first draw.</summary>
    public static List<ContinentalStage> Of(Competition competition)
    {
        if (competition.Status == ContinentalCompStatus.NotInitialised)
            return [];
        if (IsBeforeGroups(competition))
            return [ContinentalStage.Qualifiers];
        List<ContinentalStage> stages = [];
        if (competition.Qualifiers.Turn.Count > 0)
            stages.Add(ContinentalStage.Qualifiers);
        if (competition.Groups.Count > 0)
            stages.Add(ContinentalStage.Groups);
        if (competition.Cup.Turn.Count > 0)
            stages.Add(ContinentalStage.Knockout);
        return stages;
    }

    private static bool IsBeforeGroups(Competition competition) =>
        competition.Status is ContinentalCompStatus.Qualifiers or ContinentalCompStatus.AwaitingPlayoffDraw or ContinentalCompStatus.PlayOffs;
}
