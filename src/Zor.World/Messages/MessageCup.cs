namespace Zor.World;

/// <summary>The cup that a message is about.</summary>
public sealed class MessageCup
{
    public int CupDataID { get; set; }

    public int AssocID { get; set; }

    public string Name { get; set; } = "";
}
