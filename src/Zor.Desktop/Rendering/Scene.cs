namespace Zor.Desktop;

/// <summary>Something that can be shown in 3D, and from above where there is no 3D. It lives outside the graphics card, which can lose everything at any time.</summary>
public abstract class Scene
{
    public abstract IReadOnlyList<SceneModel> Models { get; }

    /// <summary>Written over the picture.</summary>
    public virtual IReadOnlyList<Label> Labels => [];

    /// <summary>What developers have drawn into it.</summary>
    public IReadOnlyList<DebugLine> Lines { get; set; } = [];

    public Camera Camera { get; set; }

    public Lighting Lighting { get; protected set; } = Lighting.Plain;

    public bool HasShadows { get; set; } = true;

    /// <summary>What costs much is left out at the lower levels.</summary>
    public QualityLevel Quality { get; set; } = QualityLevel.HIGH;

    /// <summary>Time runs by so fast that nobody could see what a better picture would show.</summary>
    public bool IsHurried { get; set; }

    /// <summary>One looks closely at a few things that hardly move, so that fine drawing matters more than quick pictures.</summary>
    public virtual bool IsCloseUp => false;

    /// <summary>Drawn without a card, for the while until its own pictures are made; nothing where that is short.</summary>
    public virtual PictureRecipe? FirstLook => null;

    /// <summary>Seconds since the scene began.</summary>
    public double Time { get; private set; }

    /// <summary>The pictures of all that is shown now, as far as they have not been made.</summary>
    public IReadOnlyList<Surface> ToPrepare =>
        [.. Models.Where(model => model.IsShown).Select(model => model.Surface).Distinct().Where(surface => !surface.IsPrepared)];

    /// <summary>Lets time pass.</summary>
    public virtual void Advance(double seconds) => Time += seconds;

    /// <summary>Draws what happens on the pitch as seen from above.</summary>
    public abstract void DrawFlat(PitchCanvas canvas);
}
