using Avalonia;

namespace Zor.Desktop;

/// <summary>The row of a player in a list. It can be refreshed from anywhere in the game by the player's id.</summary>
public class PlayerRow : TableRow<PlayerView>
{
    public PlayerRow(ColumnLayout layout, IReadOnlyList<Column<PlayerView>> columns)
        : base(layout, columns) => Node.SetId(Cells, "PlayerContent");

    /// <summary>Raised with the id of a player whose rows are out of date.</summary>
    public static event Action<int>? OnRefreshRow;

    public int playerID { get; private set; }

    public int playerPosition { get; private set; }

    public bool firstTeam { get; set; }

    /// <summary>Gives the present data of a player. The list that makes the row sets it.</summary>
    public Func<int, PlayerView?> Read { get; set; } = _ => null;

    public static void RefreshPlayerRow(int playerID) => OnRefreshRow?.Invoke(playerID);

    public void RefreshRow(int id)
    {
        if (id == playerID && Read(id) is { } player)
            Show(player);
    }

    protected override void Fill(PlayerView item)
    {
        playerID = item.Id;
        playerPosition = item.Position;
        Node.SetId(this, "Player" + item.Id);
        base.Fill(item);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        OnRefreshRow += RefreshRow;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        OnRefreshRow -= RefreshRow;
    }
}
