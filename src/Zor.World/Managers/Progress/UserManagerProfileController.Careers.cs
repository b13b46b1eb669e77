namespace Zor.World;

/// <remarks>The user's careers in all his saves, deleted ones included.</remarks>
public static partial class UserManagerProfileController
{
    public const int GamesNeedForCareerEntry = 10;
    public const int MaxCareerEntries = 15;

    private static OrderedDictionary<string, CareerEntryList> Careers => Profile.CareerHistory;

    private static OrderedDictionary<short, TrophyList> Cabinets => Profile.TrophiesEarned;

    /// <summary>Adds a trophy that the user has won with a club in the open career.</summary>
    public static void AddOrUpdateTrophy(short clubID, Trophy trophy)
    {
        if (!Cabinets.TryGetValue(clubID, out var cabinet))
            Cabinets[clubID] = cabinet = new TrophyList();
        cabinet.AddOrUpdate(trophy);
        var job = Game.GetInstance().ManagedClubProfile.CareerHistory[clubID];
        if (UserHasCareerEntry(Save.saveUID))
            UpdateCareerEntry(Save.saveUID, job);
        else
            AddNewCareerEntry(Save.saveUID, job);
    }

    public static bool UserHasCareerEntry(string UID) => Careers.ContainsKey(UID);

    /// <summary>Replaces the stored copy of a job by its present state.</summary>
    public static void UpdateCareerEntry(string UID, CareerEntry careerEntry)
    {
        Describe(careerEntry);
        var jobs = Careers[UID].CareerEntries;
        int place = jobs.FindIndex(job => job.ClubID == careerEntry.ClubID);
        if (place < 0)
            jobs.Add(careerEntry);
        else
            jobs[place] = careerEntry;
        Keep();
    }

    /// <summary>Adds a career. When there are too many, the oldest is removed.</summary>
    public static void AddNewCareerEntry(string UID, CareerEntry careerEntry)
    {
        Describe(careerEntry);
        if (Careers.Count >= MaxCareerEntries)
            Careers.RemoveAt(0);
        Careers.TryAdd(UID, new CareerEntryList(careerEntry));
        Keep();
    }

    private static void Describe(CareerEntry job) =>
        job.Founded = CreateClub.IsClubCreatedClub(job.ClubID) ? Game.LastUserClub!.CacData : null;

    public static List<CareerEntry> GetAllCareerEntries() => [.. Careers.Values.SelectMany(career => career.CareerEntries)];

    public static CareerTotals GetAllSeasonsStats()
    {
        var seasons = GetAllCareerEntries().SelectMany(job => job.seasonHistory.Values).ToList();
        return new CareerTotals(
            seasons.Sum(season => season.GamesPlayed),
            seasons.Sum(season => season.Wins),
            seasons.Sum(season => season.Draws),
            seasons.Sum(season => season.Loses),
            Careers.Count == 0 ? 0 : Cabinets.Values.SelectMany(cabinet => cabinet.Trophies).Sum(trophy => trophy.TimesWon)
        );
    }
}
