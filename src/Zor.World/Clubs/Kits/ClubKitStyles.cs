namespace Zor.World;

/// <summary>What the patterns of shirts have in common.</summary>
public static class ClubKitStyles
{
    extension(ClubKitStyle style)
    {
        /// <summary>Whether letters on the shirt need an outline to be readable.</summary>
        public bool IsBusy => style is ClubKitStyle.Stripes or ClubKitStyle.HalfHalf or ClubKitStyle.Hoops;
    }
}
