using System.Numerics;

namespace Zor.Desktop;

/// <summary>Lets the adverts run along the boards round the pitch, and rolls them on to the next.</summary>
sealed class Billboards(SceneModel boards)
{
    private const float TimeToAnimate = 1,
        TimeToScrollOnce = 20,
        QuickPace = 4;

    /// <summary>How far they have run after a part of the time: to either side, board by board, or not at all. Each ends where any other can begin.</summary>
    private static readonly Func<float, float>[] scrollingAnimCurves =
    [
        part => part,
        part => (Smooth(part * 5) + Smooth(part * 5 - 2.5f)) / 2,
        part => -part,
        _ => 0,
    ];

    private readonly float timeBetweenAds = MatchAdverts.Seconds;

    private float secondsAdvertShownFor,
        progress,
        offsetProgress;
    private int shown,
        randomCurveIndex;

    /// <param name="isWatched">Time counts only while people see the boards at the match's own pace.</param>
    public void Advance(float seconds, bool isWatched)
    {
        if (progress > 0)
        {
            progress += seconds / TimeToAnimate;
            if (progress >= 1)
                (shown, progress) = ((shown + 1) % BoardSheet.Rows, 0);
        }
        else if (isWatched)
        {
            secondsAdvertShownFor += seconds;
            if (secondsAdvertShownFor > timeBetweenAds)
                (secondsAdvertShownFor, progress) = (0, .001f);
        }
        if (isWatched)
            offsetProgress += seconds / TimeToScrollOnce;
        if (offsetProgress >= 1)
            (offsetProgress, randomCurveIndex) = (0, Random.Shared.Next(scrollingAnimCurves.Length));
        Show();
    }

    /// <summary>Whoever lets a match run by sees its boards for seconds, so that they change more often, and at once.</summary>
    public void AdvanceQuickly(float seconds)
    {
        secondsAdvertShownFor += seconds * QuickPace;
        if (progress > 0 || secondsAdvertShownFor > timeBetweenAds)
            (shown, progress, secondsAdvertShownFor) = ((shown + 1) % BoardSheet.Rows, 0, 0);
        Show();
    }

    private void Show() =>
        boards.Shift = new Vector2(scrollingAnimCurves[randomCurveIndex](offsetProgress), (shown + Smooth(progress)) / BoardSheet.Rows);

    private static float Smooth(float part)
    {
        part = Math.Clamp(part, 0, 1);
        return part * part * (3 - 2 * part);
    }
}
