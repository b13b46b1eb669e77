namespace Zor.World;

/// <summary>The days of each year on which clubs may trade players.</summary>
public partial class TransferWindow
{
    public short startDay { get; set; }

    public short startMonth { get; set; }

    public short endDay { get; set; }

    public short endMonth { get; set; }

    public bool IsPreSeason { get; set; }

    /// <summary>Whether the year stands in the months of this window.</summary>
    public bool IsPreSeasonWindow
    {
        get
        {
            int month = Game.GetInstance().CurrentDate.Month;
            return startMonth <= endMonth ? month >= startMonth && month <= endMonth : month >= startMonth || month <= endMonth;
        }
    }
}
