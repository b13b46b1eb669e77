namespace Zor.Desktop.Tests;

public class TVTargetPickerTests
{
    /// <summary>The home side's last line of defence is at x = -30, the away side's at 25.</summary>
    [Theory]
    [InlineData(0, 0, 1, 1)]
    [InlineData(25.25f, 1.5f, .5f, 1)]
    [InlineData(-45, 3, 1, 0)]
    public void ThePictureLeansToWhereSomethingMayHappen(float ball, float spot, float home, float away) =>
        Assert.Equal((spot, home, away), TVTargetPicker.SetAreaFocus(ball, -30, 25));
}
