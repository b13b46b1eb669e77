using ME;

namespace Zor.Desktop;

/// <summary>A match as it is watched: it runs on in steps, and the moment shown can lie before or after the one that it has reached.</summary>
public sealed class MatchPlayback : HeadlessHost
{
    /// <summary>How far one can look back and ahead.</summary>
    public const float MostBack = 45f,
        MostAhead = 20f;

    private const float Step = 1 / 30f;

    /// <summary>What is made in any case. The less there is, the sooner an order shows.</summary>
    private const float Made = .5f;

    private MatchSample before,
        next;
    private float offset,
        since;

    /// <exception cref="MatchInputException">The match cannot be played with this input.</exception>
    public MatchPlayback(MatchInput input)
    {
        Match = new cSoccerEngine(input, this).match;
        Make();
        before = next = MatchSample.Of(Match, 0f);
    }

    public override bool InFastMode => false;

    public cMatch Match { get; }

    /// <summary>The moment that the match has reached.</summary>
    public float Live { get; private set; }

    /// <summary>How far the moment shown lies from that one.</summary>
    public float Offset
    {
        get => offset;
        set
        {
            offset = Math.Clamp(value, -MostBack, MostAhead);
            Make();
            LookAnew();
        }
    }

    /// <summary>Seconds of the match in one second; 0 holds it.</summary>
    public float Speed { get; set; } = 1f;

    /// <summary>What is to be drawn now.</summary>
    public MatchSample Shown => before.Towards(next, since / Step);

    /// <summary>Lets real time pass.</summary>
    public void Advance(double seconds)
    {
        if (Speed == 0f)
            return;
        for (since += (float)Math.Min(seconds, .25); since >= Step; since -= Step)
        {
            Live += Step * Speed;
            Make();
            before = next;
            next = MatchSample.Of(Match, Moment);
        }
    }

    /// <summary>Plays on unseen until a moment for which the condition holds.</summary>
    public void RunTo(Func<MatchSample, bool> condition)
    {
        do
        {
            Live += Step;
            Make();
        } while (!Match.finished && !condition(MatchSample.Of(Match, Moment)));
        LookAnew();
    }

    private float Moment => MathF.Max(0f, Live + offset);

    private void Make()
    {
        Match.aheadTime = Made + MathF.Max(0f, offset);
        Match.update(Live);
    }

    private void LookAnew()
    {
        before = next = MatchSample.Of(Match, Moment);
        since = 0f;
    }
}
