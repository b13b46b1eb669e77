namespace Zor.Desktop;

/// <summary>White noise between -1 and 1, the same each time.</summary>
struct Noise(uint seed)
{
    private uint state = seed * 2654435761 + 1;

    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state / 2147483648f;
    }
}
