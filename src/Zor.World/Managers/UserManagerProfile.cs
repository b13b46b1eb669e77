namespace Zor.World;

/// <summary>What the user keeps from career to career.</summary>
public sealed class UserManagerProfile
{
    public string ManagerName { get; set; } = "";

    public ManagerType BaseManagerType { get; set; }

    public List<UsersManagerTraits> UsersObtainedTraits { get; set; } = [];

    /// <summary>Within the current level.</summary>
    public int ManagerXP { get; set; }

    public int ManagerLevel { get; set; }

    public ManagerBadge CurManagerBadge { get; set; }

    public int Boosts { get; set; }

    public int Credits { get; set; }

    public int ManagerPoints { get; set; }

    /// <summary>By the save to which the jobs belong, the oldest first.</summary>
    public OrderedDictionary<string, CareerEntryList> CareerHistory { get; set; } = [];

    /// <summary>By club.</summary>
    public OrderedDictionary<short, TrophyList> TrophiesEarned { get; set; } = [];
}
