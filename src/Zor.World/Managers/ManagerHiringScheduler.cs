namespace Zor.World;

/// <summary>The clubs that look for a manager, in the order in which they began.</summary>
public sealed class ManagerHiringScheduler
{
    public List<ClubHiring> ClubsLookingForManager { get; set; } = [];

    /// <summary>Once a day. A search that ends makes room for the next one, which then waits until tomorrow.</summary>
    public void Run()
    {
        for (int i = 0; i < ClubsLookingForManager.Count; i++)
            ClubsLookingForManager[i].ProcessSearch();
    }

    public void AddClubLookingForManager(short clubID) => ClubsLookingForManager.Add(new ClubHiring(clubID));

    public void RemoveClubLookingForManager(short clubID)
    {
        if (GetClubHiring(clubID) is { } search)
            ClubsLookingForManager.Remove(search);
    }

    public ClubHiring? GetClubHiring(short clubID) => ClubsLookingForManager.Find(search => search.ClubID == clubID);
}
