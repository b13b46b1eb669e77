namespace Zor.World;

/// <remarks>There is no history database yet: matches keep their sides and events in memory until the next season.</remarks>
public partial class Fixture
{
    public void PersistSQL()
    {
    }

    public void RestoreFromSQL()
    {
    }

    public void RestoreClubsFromSql()
    {
    }
}
