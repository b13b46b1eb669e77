namespace Zor.World;

/// <summary>A club's signings or its sales.</summary>
public sealed class TransferTransactionsItem
{
    /// <summary>The numbers, by <see cref="ePlayerPosition"/>.</summary>
    public TransferTransactionsData[] Items { get; } = [new(), new(), new(), new()];

    public int LastRole { get; private set; }

    public int Balance => Items.Sum(item => item.Amount);

    public void PlayerAction(PlayerData playerData, int Amount)
    {
        int role = (int)playerData.PrimaryRole;
        var entry = Items[role];
        entry.Consecutive = role == LastRole ? entry.Consecutive + 1 : 0;
        LastRole = role;
        entry.Count++;
        entry.Amount += Amount;
        entry.DateOfLast = Game.GetInstance().CurrentDate;
    }

    public void Clear()
    {
        foreach (var item in Items)
            item.Clear();
    }
}
