namespace Zor.World;

/// <remarks>Managers neither come nor rise yet.</remarks>
public partial class ManagerController
{
    public void SpawnManagersForManagerlessClub()
    {
    }

    public void InitPlayerManagerRating()
    {
    }
}
