namespace Zor.World;

/// <summary>A cup of one country that begins with groups.</summary>
/// <param name="CupDataID">The id of its record among the cups.</param>
/// <param name="Leagues">The leagues whose clubs all enter.</param>
public sealed record DomesticGroups(int Country, short CupDataID, int[] Leagues, int Clubs, int Groups, byte GroupSize);
