using System.Numerics;

namespace Zor.Desktop;

/// <summary>Moves the adverts along the boards round the pitch, and changes them from time to time.</summary>
sealed class Billboards
{
    private const float TimeToAnimate = 1,
        TimeToScrollOnce = 20,
        QuickPace = 4;

    /// <summary>
    /// How far the adverts have moved along after a part of the time: evenly to either side, one board at a time, or not at all. Each
    /// movement ends where any other can begin.
    /// </summary>
    private static readonly Func<float, float>[] scrollingAnimCurves =
    [
        part => part,
        part => (Smooth(part * 5) + Smooth(part * 5 - 2.5f)) / 2,
        part => -part,
        _ => 0,
    ];

    private readonly SceneModel boards;
    private readonly BoardSheet sheet;
    private readonly float timeBetweenAds = MatchAdverts.Seconds;

    private float secondsAdvertShownFor,
        progress,
        offsetProgress;
    private int shown,
        randomCurveIndex;

    /// <param name="sheet">The picture on the boards.</param>
    public Billboards(SceneModel boards, BoardSheet sheet)
    {
        (this.boards, this.sheet) = (boards, sheet);
        if (sheet.Adverts.Count == 0)
            return;
        secondsAdvertShownFor = float.NegativeInfinity;
        _ = Core.Background.Run(Fetch);
    }

    /// <summary>
    /// The next row of the picture. After the last row, the boards go on to the first one, or run back to the row that repeats.
    /// </summary>
    private int Next => shown + 1 < sheet.Rows || sheet.AfterLast == 0 ? shown + 1 : sheet.AfterLast;

    /// <param name="isWatched">
    /// Whether people see the boards at the normal speed of the match. Only then does time count for the adverts.
    /// </param>
    public void Advance(float seconds, bool isWatched)
    {
        if (progress > 0)
        {
            progress += seconds / TimeToAnimate;
            if (progress >= 1)
                (shown, progress) = (Next % sheet.Rows, 0);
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

    /// <summary>
    /// For matches that run by quickly, in which the boards are only seen for seconds. The adverts change more often, and without rolling.
    /// </summary>
    public void AdvanceQuickly(float seconds)
    {
        secondsAdvertShownFor += seconds * QuickPace;
        if (progress > 0 || secondsAdvertShownFor > timeBetweenAds)
            (shown, progress, secondsAdvertShownFor) = (Next % sheet.Rows, 0, 0);
        Show();
    }

    /// <summary>Draws the boards anew when all pictures have been fetched, and then shows the first of them.</summary>
    private async Task Fetch()
    {
        foreach (string address in sheet.Adverts)
            if (ImageController.Instance.Material(address) is { IsWaiting: true })
                await ImageController.Instance.Fetching;
        var printed = sheet.Print();
        Surface.Prepare([printed]);
        boards.Surface = printed;
        secondsAdvertShownFor = timeBetweenAds;
    }

    private void Show() =>
        boards.Shift = new Vector2(
            scrollingAnimCurves[randomCurveIndex](offsetProgress),
            (shown + (Next - shown) * Smooth(progress)) / sheet.Rows
        );

    private static float Smooth(float part)
    {
        part = Math.Clamp(part, 0, 1);
        return part * part * (3 - 2 * part);
    }
}
