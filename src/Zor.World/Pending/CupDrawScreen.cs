namespace Zor.World;

/// <summary>The draw that the user watches.</summary>
[Pending("Draws on screen: none is ever open.")]
public static class CupDrawScreen
{
    public static void FinishContinentalDraw()
    {
    }
}
