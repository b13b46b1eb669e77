namespace Zor.Desktop;

/// <summary>A sloping block of rows that goes all round the stadium.</summary>
/// <param name="Back">How far its first row is from the wall at the pitch, in metres.</param>
/// <param name="Floor">The height of that row.</param>
readonly record struct Tier(int Rows, float Back, float Floor, float Depth, float Rise)
{
    public float BackOf(int row) => Back + row * Depth;

    public float FloorOf(int row) => Floor + row * Rise;
}
