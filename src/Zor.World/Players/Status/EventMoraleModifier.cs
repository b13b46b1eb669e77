namespace Zor.World;

/// <summary>An event that a player has not forgotten.</summary>
public partial class EventMoraleModifier : IMoraleHandler
{
    /// <summary>The kind of event.</summary>
    public int EventID { get; set; }

    public string MoraleText { get; set; } = "";

    public int MoraleModifier { get; set; }

    public DateTime ExpiryDate { get; set; }

    public virtual int GetMoraleEffect(PlayerData player) => MoraleModifier;
}
