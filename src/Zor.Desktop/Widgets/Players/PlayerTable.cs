namespace Zor.Desktop;

/// <summary>A sortable list of players; the squad's columns unless others are given.</summary>
public class PlayerTable : Table<PlayerView>
{
    public PlayerTable()
        : this(PlayerColumns.Squad) { }

    public PlayerTable(IReadOnlyList<Column<PlayerView>> columns)
        : base(columns) => NoData.Title = Translation.GetText("no-players");

    /// <summary>Gives the present figures of a player when his row is to be drawn anew.</summary>
    public Func<int, PlayerView?> Read { get; set; } = _ => null;

    protected override PlayerRow MakeRow(ColumnLayout layout, IReadOnlyList<Column<PlayerView>> columns)
    {
        var row = new PlayerRow(layout, columns);
        row.Read = id =>
        {
            var fresh = Read(id);
            if (fresh != null && row.Item is { } old)
                Replace(old, fresh);
            return fresh;
        };
        return row;
    }
}
