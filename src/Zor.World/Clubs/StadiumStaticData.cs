namespace Zor.World;

/// <summary>The grounds that clubs start with, and what their pieces hold.</summary>
public static partial class StadiumStaticData
{
    /// <summary>The eight pieces of a ground: even places are stands, odd ones corners.</summary>
    public sealed class StadiumBuilding
    {
        public byte[] stands { get; set; } = new byte[8];

        public byte[] roof { get; set; } = new byte[8];
    }
}
