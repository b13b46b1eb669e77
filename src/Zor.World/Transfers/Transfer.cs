namespace Zor.World;

/// <summary>A completed move, as the history keeps it.</summary>
public partial class Transfer : TransferBase
{
    public Transfer()
    {
    }

    public Transfer(TransferBase move) => Copy(move);

    public string SeasonId { get; set; } = "";
}
