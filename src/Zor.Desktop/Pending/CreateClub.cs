namespace Zor.Desktop;

/// <summary>Knows which club the user founded himself; nobody can found one yet.</summary>
[Pending("Created clubs")]
public static class CreateClub
{
    public static bool IsClubCreatedClub(int clubID) => false;
}
