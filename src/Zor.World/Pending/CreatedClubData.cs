namespace Zor.World;

/// <summary>What the user chose for a club of his own making.</summary>
[Pending("Clubs made by the user: there are none.")]
public sealed class CreatedClubData;
