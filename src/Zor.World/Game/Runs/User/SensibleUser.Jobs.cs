namespace Zor.World;

/// <remarks>How an ambitious user moves to bigger clubs.</remarks>
public sealed partial class SensibleUser
{
    /// <summary>Whether he applies each summer for the posts of stronger clubs, and goes where he is wanted.</summary>
    public bool IsAmbitious { get; set; }

    /// <summary>The clubs to which the user has applied. Those that would refuse him say so before.</summary>
    public List<short> Applications { get; } = [];

    /// <summary>The clubs to which the user has moved.</summary>
    public List<short> Moves { get; } = [];

    /// <summary>Raised just before the user leaves his old club.</summary>
    public Action? Leaving { get; set; }

    private void LookForClub()
    {
        // An ambitious user does not change clubs before the season is over.
        if (!IsAmbitious || !game.jobApplicationManager.MayBeAsked || !game.g_season.CountriesBetweenSeasons.Contains(Club.AssociationID))
            return;
        var greater = game
            .g_ManagerController.HiringScheduler.ClubsLookingForManager.FindAll(search =>
                search.IsOpenToUser && Game.clubData(search.ClubID)!.AverageRating > Club.AverageRating
            )
            .OrderBy(search => Game.clubData(search.ClubID)!.AverageRating)
            .ToList();
        foreach (
            var search in greater.Where(search =>
                search.RefusalOfUser == null && !game.jobApplicationManager.appliedClubs.Contains(search.ClubID)
            )
        )
        {
            Applications.Add(search.ClubID);
            Tell($"applies to {Club.GetName(search.ClubID, false, true)}");
            game.jobApplicationManager.ApplyForJob(search.ClubID);
        }
        if (greater.FindLast(search => IsOffered(search.ClubID)) is not { ClubID: var next })
            return;
        Leaving?.Invoke();
        Moves.Add(next);
        Tell($"goes to {Club.GetName(next, false, true)}");
        game.jobApplicationManager.TakeJob(next);
    }

    private bool IsOffered(short club) =>
        game.CurrentManagedClub.messages.Exists(letter => letter.TemplateID == MessageID.Job_Offer && letter.Club.ClubId == club);
}
