namespace Zor.World;

/// <remarks>The tournaments of a country.</remarks>
public partial class InternationalTeam
{
    /// <summary>Null between two tournaments.</summary>
    public Competition? CurrentCompetition()
    {
        var now = Game.GetInstance().CurrentDate;
        return Game.GetInstance()
            .g_competitions.Values.FirstOrDefault(competition =>
                IsCompSuitable(competition) && competition.StartDate <= now && competition.EndDate >= now
            );
    }

    /// <summary>Of those ahead the one that begins first.</summary>
    public Competition? CurrentOrNextCompetition() =>
        CurrentCompetition()
        ?? Game.GetInstance()
            .g_competitions.Values.Where(competition =>
                IsCompSuitable(competition) && competition.StartDate > Game.GetInstance().CurrentDate
            )
            .MinBy(competition => competition.StartDate);

    public bool CurrentlyInComp() => CurrentCompetition() != null;

    public bool IsCompSuitable(Competition competition) => competition.IsInternationalMode && competition.ClubIDs.Contains(AssociationID);

    /// <summary>The team has gone out, or won: tomorrow its players are back at their clubs.</summary>
    public void ProcessCompRemoval(CompetitionResult result)
    {
        Manager?.CompEndCheck(result);
        InternationalDutyEnd = SquadSelectionLockedEnd = Game.GetInstance().CurrentDate.AddDays(1);
    }
}
