namespace Zor.World;

/// <summary>Details of a pass that the commentary can mention.</summary>
[Flags]
public enum passFlags
{
    high = 2,
    toWing = 4,
    toSpace = 8,
    header = 16,
    counterAttack = 32,
    longPass = 64,
    forward = 128,
    backward = 256,
    square = 512,
    movingForward = 1024,
    intoPenArea = 2048,
    throughBall = 4096,
    infield = 8192,
    crossfield = 16384,
    onWing = 32768,
    underPressure = 65536,
    marked = 131072,
    oneTwo = 262144,
    bothInBox = 524288,
    toRunner = 1048576,
    wonChallenge = 4194304,
}
