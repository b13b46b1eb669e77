namespace ME;

/// <summary>One side of a match as the engine receives it.</summary>
public sealed class SeFixtureInfoTeamData
{
    public short clubDataID;
    public string name = "";
    public string manager = "";
    public bool isAI;
    public string kitID = "";
    public string kitIDAway = "";
    public string colour = "";
    public string colourAway = "";
    public string numberColour = "";
    public string numberColourAway = "";

    /// <summary>Empty, except for clubs whose whole kit was designed, down to the socks.</summary>
    public string shortsColour = "";
    public string shortsColourAway = "";
    public string socksColour = "";
    public string socksColourAway = "";
    public cInstructions inst = new();
    public int sponsorID;
    public string sponsorLogoFile = "";
    public string logoFilename = "";
    public string formations = "";
    public int formationID;
    public int direction = 1;

    /// <summary>By player number: 1 to 11 start, the rest are substitutes. Entry 0 and entries without a man are empty.</summary>
    public SePlayerInfo?[] players = [null];
}
