namespace Zor.World;

/// <summary>What the patterns of shirts have in common.</summary>
public static class ClubKitStyles
{
    extension(ClubKitStyle style)
    {
        /// <summary>Letters on it need an outline to be read.</summary>
        public bool IsBusy => style is ClubKitStyle.Stripes or ClubKitStyle.HalfHalf or ClubKitStyle.Hoops;
    }
}
