namespace ME;

/// <summary>How a player is doing in this match, as a rating from 3 to 10.</summary>
public sealed class cForm
{
    /// <summary>The rating of a man who never fails; only goals lift him above it.</summary>
    private const float Flawless = 9f;

    private readonly cPlayer player;

    public cForm(cPlayer player)
    {
        this.player = player;
        formList = new(player.match.sim);
        formList.Add(new(player.match.simTime, 1.5f, 2.25f, 0f));
    }

    public cMatchList<cFormSection> formList { get; }

    /// <summary>The rating at a match time. It starts at 6, and his record counts in full after 50 minutes.</summary>
    public float get(float time)
    {
        var now = formList.getSection(0f);
        float rating = 6f;
        if (now.tries > 0f)
        {
            float weight = MathF.Min(1f, (time - player.startTime) * 0.02f / 60f);
            rating += (Flawless * now.success / now.tries - 6f) * weight;
        }
        return MathF.Min(10f, MathF.Max(3f, rating + now.addons));
    }

    public void adjust(float successAdj, float triesAdj, float addonsAdj)
    {
        var now = formList.getSection(0f);
        formList.chopEnd(0f);
        formList.Add(new(player.match.simTime, now.success + successAdj, now.tries + triesAdj, now.addons + addonsAdj));
    }

    /// <summary>Notes a success, if the player belongs to one of these parts of the team.</summary>
    public void AddWin(formPlayerTypes types, float confWeight, float formWeight)
    {
        if ((types & player.type) == 0)
            return;
        adjust(formWeight, formWeight, 0f);
        player.confidence.set(confWeight);
    }

    public void AddLoss(formPlayerTypes types, float confWeight, float formWeight)
    {
        if ((types & player.type) == 0)
            return;
        adjust(0f, formWeight, 0f);
        player.confidence.set(confWeight);
    }

    /// <param name="conf">what failure and success do to his confidence</param>
    /// <param name="form">what they weigh in his form</param>
    public void AddWinOrLoss(formPlayerTypes types, bool succeeded, Outcome? conf, Outcome form)
    {
        if ((types & player.type) == 0)
            return;
        if (succeeded)
            adjust(0.8f * form.success, 0.8f * form.success, 0f);
        else
            adjust(0f, form.failure, 0f);
        if (conf is { } c)
            player.confidence.set(succeeded ? c.success : c.failure);
    }

    public void updateAddons(formAddonTypes type)
    {
        cRand rand = player.soccerEngine.rand;
        switch (type)
        {
            case formAddonTypes.GOAL:
                adjust(0f, 0f, 1f);
                break;
            case formAddonTypes.OWN_GOAL:
                adjust(0f, 0f, -1f);
                break;
            case formAddonTypes.YELLOW_CARD when rand.Float() > 0.8f:
                adjust(0f, 0f, -1f);
                break;
            case formAddonTypes.RED_CARD or formAddonTypes.LOSING when rand.Float() > 0.9f:
                adjust(0f, 0f, -2f);
                break;
        }
    }
}
