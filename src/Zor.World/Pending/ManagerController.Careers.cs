namespace Zor.World;

/// <remarks>Managers neither come nor rise yet.</remarks>
public partial class ManagerController
{
    public ManagerHiringScheduler HiringScheduler { get; set; } = new();

    public void SpawnManagersForManagerlessClub()
    {
    }

    public void InitPlayerManagerRating()
    {
    }
}
