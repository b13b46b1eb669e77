namespace ME;

/// <summary>What wide players can be told, as values of <see cref="cInstructions.attwingers"/>; 1 leaves it to them.</summary>
public static class WingOrders
{
    public const int Overlap = 2;
    public const int CrossEarly = 3;
    public const int ComeInside = 4;
}
