namespace Zor.Desktop;

/// <summary>
/// Something that can be shown in 3D, and from above where there is no 3D. It lives outside the graphics card, which can lose everything at
/// any time.
/// </summary>
public abstract class Scene
{
    public abstract IReadOnlyList<SceneModel> Models { get; }

    /// <summary>Words that are written over the picture.</summary>
    public virtual IReadOnlyList<Label> Labels => [];

    /// <summary>Lines that developers have drawn into the scene.</summary>
    public IReadOnlyList<DebugLine> Lines { get; set; } = [];

    public Camera Camera { get; set; }

    public Lighting Lighting { get; protected set; } = Lighting.Plain;

    public bool HasShadows { get; set; } = true;

    /// <summary>How good the picture is. At the lower levels, expensive details are left out.</summary>
    public QualityLevel Quality { get; set; } = QualityLevel.HIGH;

    /// <summary>Whether time passes so fast that nobody would notice a better picture.</summary>
    public bool IsHurried { get; set; }

    /// <summary>True for a close look at a few things that hardly move. Fine drawing then matters more than a high frame rate.</summary>
    public virtual bool IsCloseUp => false;

    /// <summary>
    /// A picture that stands in for the scene until its own pictures are made, drawn without a graphics card. Null where that takes no
    /// time.
    /// </summary>
    public virtual PictureRecipe? FirstLook => null;

    /// <summary>Keeps the pictures of the scene for a developer, if there is one.</summary>
    public virtual ScreenRecorder? Recorder => null;

    /// <summary>Seconds since the scene began.</summary>
    public double Time { get; private set; }

    /// <summary>The pictures that are needed now and have not been made yet.</summary>
    public IReadOnlyList<Surface> ToPrepare =>
        [.. Models.Where(model => model.IsShown).Select(model => model.Surface).Distinct().Where(surface => !surface.IsPrepared)];

    /// <summary>Lets time pass.</summary>
    public virtual void Advance(double seconds) => Time += seconds;

    /// <summary>Draws what happens on the pitch as seen from above.</summary>
    public abstract void DrawFlat(PitchCanvas canvas);
}
