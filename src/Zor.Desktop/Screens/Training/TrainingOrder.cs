namespace Zor.Desktop;

/// <summary>
/// Opens the page of the drills with the request to train at once. It counts only once, even if the user comes back to the page.
/// </summary>
public sealed class TrainingOrder
{
    private bool isTaken;

    public bool Take() => !isTaken && (isTaken = true);
}
