namespace Zor.World;

public partial class Association
{
    public bool IsTransferWindowOpen => TransferWindowDates is { } window && window.EndDate != DateTime.MinValue;

    public bool IsPreSeasonWindow => TransferWindowDates is { IsPreSeason: true };

    public bool IsLastDayOfTransferWindow => TransferWindowDates is { } window && window.EndDate.Date == Game.GetInstance().CurrentDate.Date;
}
