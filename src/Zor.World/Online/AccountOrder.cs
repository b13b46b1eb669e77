namespace Zor.World;

/// <summary>Something that was paid for a career. If the career is opened again without it, the user gets back what he gave.</summary>
public sealed class AccountOrder
{
    public string Id { get; set; } = "";

    /// <summary>The save of the career.</summary>
    public string SaveUid { get; set; } = "";

    /// <summary>The career has been saved with it, and could still go back to the save before a fault.</summary>
    public bool IsSaved { get; set; }

    public int Credits { get; set; }

    public int Boosts { get; set; }

    public long CashToAdd { get; set; }

    /// <summary>For what was free today.</summary>
    public FreeHelp.Kind? Help { get; set; }
}
