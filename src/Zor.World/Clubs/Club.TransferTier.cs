namespace Zor.World;

public partial class Club
{
    public byte transferTier
    {
        get => unchecked((byte)BaseTier);
        set => BaseTier = value;
    }

    /// <summary>Puts the club into the tier that its squad's value earns.</summary>
    public void CalculateTransferTier() =>
        transferTier = TransfersController.GetInstance().TransferTierList.CalculateTier(unchecked((int)squad.TotalValue));
}
