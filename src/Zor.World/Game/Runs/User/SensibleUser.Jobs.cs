namespace Zor.World;

/// <remarks>His way to greater clubs.</remarks>
public sealed partial class SensibleUser
{
    /// <summary>A club can be asked once in a career, so he does not try those that are out of his reach before he has a name.</summary>
    private const int ApplicationsOfSummer = 3;

    private (int Year, int Count) asked;

    /// <summary>Whether he applies each summer for the posts of stronger clubs, and goes where he is wanted.</summary>
    public bool IsAmbitious { get; set; }

    /// <summary>The clubs that he has asked, and why they did not want him; null where they did.</summary>
    public List<(short Club, JobRefusal? Refusal)> Applications { get; } = [];

    /// <summary>The clubs that he has gone to.</summary>
    public List<short> Moves { get; } = [];

    /// <summary>Raised while he still has his old club.</summary>
    public Action? Leaving { get; set; }

    private void LookForClub()
    {
        // Nobody leaves his men before the season is over.
        if (!IsAmbitious || !game.jobApplicationManager.MayApply || !game.g_season.CountriesBetweenSeasons.Contains(Club.AssociationID))
            return;
        var greater = game
            .g_ManagerController.HiringScheduler.ClubsLookingForManager.FindAll(search =>
                Game.clubData(search.ClubID)!.AverageRating > Club.AverageRating
            )
            .OrderBy(search => Game.clubData(search.ClubID)!.AverageRating)
            .ToList();
        if (asked.Year != game.CurrentDate.Year)
            asked = (game.CurrentDate.Year, 0);
        foreach (
            var search in greater
                .Where(search => !game.jobApplicationManager.appliedClubs.Contains(search.ClubID))
                .Take(ApplicationsOfSummer - asked.Count)
                .ToList()
        )
        {
            asked.Count++;
            Applications.Add((search.ClubID, search.RefusalOfUser));
            Tell($"applies to {Club.GetName(search.ClubID, false, true)}: {search.RefusalOfUser?.ToString() ?? "wanted"}");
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
