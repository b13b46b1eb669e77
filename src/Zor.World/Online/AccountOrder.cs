namespace Zor.World;

/// <summary>
/// Something that the user paid for and that belongs to a career. If the career is opened again without it, he gets his payment back.
/// </summary>
public sealed class AccountOrder
{
    public string Id { get; set; } = "";

    /// <summary>The id of the career's save.</summary>
    public string SaveUid { get; set; } = "";

    /// <summary>Whether the career has been saved with it. A career can still go back to an older save when a fault is found.</summary>
    public bool IsSaved { get; set; }

    public int Credits { get; set; }

    public int Boosts { get; set; }

    public long CashToAdd { get; set; }

    /// <summary>The kind of free help, when it was not bought.</summary>
    public FreeHelp.Kind? Help { get; set; }
}
