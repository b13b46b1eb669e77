namespace Zor.Desktop;

/// <summary>Which parts of a competition can be shown. The groups of the last edition stay visible until the next ones are drawn.</summary>
public static class ContinentalStages
{
    /// <summary>The stages in playing order; the list is empty before the first draw.</summary>
    public static List<ContinentalStage> Of(Competition competition)
    {
        if (competition.Status == ContinentalCompStatus.NotInitialised)
            return [];
        if (competition.IsBeforeGroups)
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

    /// <summary>
    /// The stage that is played now. National tournaments have a knockout plan during their groups, so its presence alone says nothing.
    /// </summary>
    public static ContinentalStage Reached(Competition competition, List<ContinentalStage> stages) =>
        competition is { IsInternationalMode: true, Status: ContinentalCompStatus.GroupStage } ? ContinentalStage.Groups : stages[^1];
}
