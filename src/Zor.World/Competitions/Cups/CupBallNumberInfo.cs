namespace Zor.World;

/// <summary>A ball of a cup draw.</summary>
public readonly record struct CupBallNumberInfo(short clubid, int ballnumber);
