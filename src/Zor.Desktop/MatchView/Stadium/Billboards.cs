using System.Numerics;

namespace Zor.Desktop;

/// <summary>Rolls the boards round the pitch on to their next sponsors.</summary>
sealed class Billboards(SceneModel boards)
{
    private const float TimeBetweenAds = 30,
        TimeToAnimate = 1;

    private float secondsAdvertShownFor,
        progress;
    private int shown;

    /// <param name="isWatched">Time counts only while people see the boards at the match's own pace.</param>
    public void Advance(float seconds, bool isWatched)
    {
        if (progress > 0)
        {
            progress += seconds / TimeToAnimate;
            if (progress >= 1)
                (shown, progress) = ((shown + 1) % BoardSheet.Sponsors, 0);
        }
        else if (isWatched)
        {
            secondsAdvertShownFor += seconds;
            if (secondsAdvertShownFor > TimeBetweenAds)
                (secondsAdvertShownFor, progress) = (0, .001f);
        }
        float part = progress * progress * (3 - 2 * progress);
        boards.Shift = new Vector2(0, (shown + part) / BoardSheet.Sponsors);
    }
}
