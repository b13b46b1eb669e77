namespace Zor.World;

/// <summary>How many of last season's two European title holders have also qualified through their leagues.</summary>
public enum ContinentalWinnersQualifyStatus
{
    Both = 0,
    One = 1,
    None = 2,
}
