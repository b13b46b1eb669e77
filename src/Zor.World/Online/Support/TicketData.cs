namespace Zor.World;

/// <summary>A conversation with the help desk. A user has one at most.</summary>
public sealed class TicketData
{
    public const int Closed = 3;

    public string TicketID { get; set; } = "";

    public int Status { get; set; }

    public List<SupportMessage> Comments { get; set; } = [];
}
