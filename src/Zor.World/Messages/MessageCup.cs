namespace Zor.World;

/// <summary>The cup that a message is about.</summary>
public sealed class MessageCup
{
    public MessageCup() { }

    public MessageCup(Cup cup) => (CupDataID, AssocID, Name, CurrentRound) = (cup.CupDataID, cup.AssocID, cup.Name ?? "", cup.CurrentRound);

    public int CupDataID { get; set; }

    public int AssocID { get; set; }

    public string Name { get; set; } = "";

    /// <summary>The round, counted from 0.</summary>
    public int CurrentRound { get; set; }
}
