using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The measures and colours of one man's head. His face is the same in every picture, so all of it comes from his id and codes.</summary>
sealed class FaceFeatures
{
    static readonly SKColor[] Skins = [.. ((string[])["#E7B897", "#B07C54", "#5E3B27", "#CFA072", "#855538", "#F2D0B8"]).Select(Shade.Of)];
    static readonly SKColor[] Hairs =
        [.. ((string[])["#17130F", "#5A3A22", "#D9B36A", "#A8501F", "#33211A", "#7E2F1B", "#B48A55", "#8A8A88"]).Select(Shade.Of)];
    static readonly SKColor Shadow = Shade.Of("#2B0A18");

    const byte Black = 1, Grey = 8;

    public FaceFeatures(FaceRecipe recipe)
    {
        var picks = new Picks(recipe.Id);
        var skin = recipe.Skin is >= 1 and <= 6 ? recipe.Skin : (byte)(1 + picks.Below(6));
        var hairColour = recipe.HairColour is >= 1 and <= 8 ? recipe.HairColour : skin switch
        {
            3 or 5 => Black,
            2 or 4 => picks.From<byte>([1, 1, 5, 5, 2]),
            _ => picks.From<byte>([1, 2, 2, 3, 4, 5, 5, 6, 7]),
        };
        Hair = recipe.Hair is >= 1 and <= 12 ? recipe.Hair : picks.From<byte>([1, 1, 7, 7, 12, 8, 8, 9, 2, 3, 10, 5, 4, 6]);
        Beard = recipe.Beard is >= 1 and <= 6 ? recipe.Beard : picks.From<byte>([1, 1, 1, 2, 2, 3, 5, 4]);
        // Drawn whatever the age, so that the same man keeps his face when he turns 34.
        var greysEarly = picks.Next() < .5;
        if (recipe.Age > 33 && greysEarly)
            hairColour = Grey;
        Age = recipe.Age;

        Skin = Skins[skin - 1];
        Shaded = Shade.Mix(Skin, Shadow, .34);
        Deep = Shade.Mix(Skin, Shadow, .5);
        Lit = Shade.Mix(Skin, Shade.Of("#FFF2DC"), .35);
        HairColour = Hairs[hairColour - 1];
        Brows = Shade.Mix(HairColour, hairColour is 3 or Grey ? Shade.Of("#5A4630") : HairColour, .5);

        Width = 29.5 + picks.Next() * 4;
        Jaw = 22 + picks.Next() * 7;
        Chin = 131 + picks.Next() * 5;
        EyeLine = 90 + picks.Next() * 3;
        EyeGap = 12.2 + picks.Next() * 1.6;
        NoseLength = 17 + picks.Next() * 4;
        MouthWidth = 8 + picks.Next() * 3;
        BrowWeight = 2.4 + picks.Next() * 1.6;
        BrowSlant = picks.Next() * 3 - 1;
        Faded = Hair is 1 or 5 or 7 or 8 or 12 && picks.Next() < .75;
    }

    public byte Hair { get; }
    public byte Beard { get; }
    public int Age { get; }

    public SKColor Skin { get; }
    public SKColor Shaded { get; }
    public SKColor Deep { get; }
    public SKColor Lit { get; }
    public SKColor HairColour { get; }
    public SKColor Brows { get; }

    /// <summary>Half the width of the head at the cheeks; all measures are in the units of the drawing, with x = 0 in the middle of the face.</summary>
    public double Width { get; }
    public double Jaw { get; }
    public double Chin { get; }
    public double EyeLine { get; }
    public double EyeGap { get; }
    public double NoseLength { get; }
    public double MouthWidth { get; }
    public double MouthLine => EyeLine + NoseLength + 9;
    public double BrowWeight { get; }
    public double BrowSlant { get; }

    /// <summary>The sides are cut shorter than the top.</summary>
    public bool Faded { get; }
}
