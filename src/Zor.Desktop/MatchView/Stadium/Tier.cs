namespace Zor.Desktop;

/// <summary>A rising floor of seats that goes all round the ground.</summary>
/// <param name="Back">Where its first row is, in metres from the wall at the pitch.</param>
/// <param name="Floor">How high that row is.</param>
readonly record struct Tier(int Rows, float Back, float Floor, float Depth, float Rise)
{
    public float BackOf(int row) => Back + row * Depth;

    public float FloorOf(int row) => Floor + row * Rise;
}
