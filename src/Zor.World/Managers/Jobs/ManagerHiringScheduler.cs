namespace Zor.World;

/// <summary>The clubs that are looking for a manager, the longest search first.</summary>
public sealed class ManagerHiringScheduler
{
    public List<ClubHiring> ClubsLookingForManager { get; set; } = [];

    /// <summary>
    /// Runs the searches of the day. A search that ends leaves the list, and the one behind it then has to wait until tomorrow.
    /// </summary>
    public void Run()
    {
        for (int i = 0; i < ClubsLookingForManager.Count; i++)
            Game.GetInstance().Do("search for a manager", ClubsLookingForManager[i].ProcessSearch);
    }

    public void AddClubLookingForManager(short clubID) => ClubsLookingForManager.Add(new ClubHiring(clubID));

    public void RemoveClubLookingForManager(short clubID)
    {
        if (GetClubHiring(clubID) is { } search)
            ClubsLookingForManager.Remove(search);
    }

    public ClubHiring? GetClubHiring(short clubID) => ClubsLookingForManager.Find(search => search.ClubID == clubID);
}
