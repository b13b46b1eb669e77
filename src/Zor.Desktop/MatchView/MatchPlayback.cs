using ME;

namespace Zor.Desktop;

/// <summary>Plays a match for viewing. The moment shown can lie before or after the one that the match has reached.</summary>
public sealed class MatchPlayback : HeadlessHost
{
    /// <summary>How many seconds one can look back and ahead.</summary>
    public const float MostBack = 45f,
        MostAhead = 20f;

    private const float Step = 1 / 30f;

    /// <summary>How many seconds are always calculated ahead. The fewer there are, the sooner an order takes effect.</summary>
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

    /// <summary>How many seconds the moment shown lies before or after the one that the match has reached.</summary>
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

    /// <summary>Seconds of the match that pass in one second of real time; 0 pauses it.</summary>
    public float Speed { get; set; } = 1f;

    /// <summary>The positions to draw now.</summary>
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

    /// <summary>Plays on without showing it, until the condition holds.</summary>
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
