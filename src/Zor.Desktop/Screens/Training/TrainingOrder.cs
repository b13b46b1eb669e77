namespace Zor.Desktop;

/// <summary>Asks the page of the drills to let the squad train at once. It holds once, however often the user comes back to the page.</summary>
public sealed class TrainingOrder
{
    private bool isTaken;

    public bool Take() => !isTaken && (isTaken = true);
}
