using System.Diagnostics;
using System.Numerics;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// Draws scenes with one graphics context. When the context is lost, a new renderer loads everything again from the scene.
/// </summary>
sealed class Renderer
{
    private static readonly string[] SoftwareCards = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "Basic Render"];

    private static readonly Look[] Looks = Enum.GetValues<Look>();

    /// <summary>How long loading may hold up the window in one frame.</summary>
    private static readonly TimeSpan loadTime = TimeSpan.FromMilliseconds(20);

    private readonly GL gl;
    private readonly ShaderProgram?[][] kept = [new ShaderProgram[Looks.Length], new ShaderProgram[Looks.Length]];
    private readonly ShaderProgram shade,
        bodyShade,
        smooth;
    private readonly Dictionary<SceneModel, LoadedModel> models = [];
    private readonly Dictionary<Shape, LoadedModel> shapes = [];
    private readonly Dictionary<Surface, Texture> surfaces = [];
    private readonly Vector3[] lampWays = new Vector3[Lighting.MostLamps],
        lampColours = new Vector3[Lighting.MostLamps];
    private readonly bool isEmbedded;
    private Film? film;
    private QualityLevel? quality;

    /// <summary>The programs of the quality level in use.</summary>
    private ShaderProgram?[] programs = [];
    private IReadOnlyList<SceneModel>? shown;

    /// <summary>How many looks have been drawn once to prepare them, before the player sees the scene.</summary>
    private int tried;

    public Renderer(GL gl, bool isEmbedded)
    {
        (this.gl, this.isEmbedded) = (gl, isEmbedded);
        Card = gl.GetStringS(StringName.Renderer) ?? "";
        shade = new(gl, isEmbedded, "scene.frag", "SHADE");
        bodyShade = new(gl, isEmbedded, "scene.frag", ["SHADE", .. WordsOf(Look.Body)]);
        smooth = new(gl, isEmbedded, "scene.frag", "SMOOTH");
    }

    /// <summary>The name that the graphics card gives itself.</summary>
    public string Card { get; }

    /// <summary>Whether the processor does the work of a graphics card; pictures must then be small.</summary>
    public bool IsSoftware => SoftwareCards.Any(card => Card.Contains(card, StringComparison.OrdinalIgnoreCase));

    /// <summary>Paints everything black.</summary>
    public void Clear(uint target)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target);
        gl.ClearColor(0, 0, 0, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    /// <summary>
    /// Loads a part of what a scene shows first into the card. To load it all at once would keep the player from pressing anything.
    /// </summary>
    /// <returns>Whether everything has been loaded.</returns>
    public bool Load(Scene scene, int width, int height)
    {
        long start = Stopwatch.GetTimestamp();
        Suit(scene);
        float aspect = (float)width / height;
        var camera = scene.Camera.Matrix(aspect);
        var lens = scene.Camera.Metre(aspect);
        var all = scene.Models;
        for (int i = 0; i < all.Count; i++)
        {
            ProgramOf(all[i].Look);
            if (all[i].IsShown && IsSeen(all[i], camera, 0))
            {
                Loaded(all[i].Surface);
                LoadedShape(all[i], camera, lens);
            }
            if (Stopwatch.GetElapsedTime(start) > loadTime)
                return false;
        }
        // A card compiles a program when it first draws with it.
        while (tried < Looks.Length)
        {
            Expose(scene, width, height, isCutOut: false, Looks[tried++]);
            if (Stopwatch.GetElapsedTime(start) > loadTime)
                return false;
        }
        return true;
    }

    /// <param name="isCutOut">Whether the background stays transparent.</param>
    public void Draw(Scene scene, uint target, int width, int height, bool isCutOut = false)
    {
        Expose(scene, width, height, isCutOut, Looks);
        if (film!.IsPlain && !scene.IsHurried)
            film.SmoothTo(target, smooth);
        else
            film.CopyTo(target);
        LoadOneMore(scene.Models);
    }

    private void Expose(Scene scene, int width, int height, bool isCutOut, params ReadOnlySpan<Look> looks)
    {
        Suit(scene);
        uint samples = SamplesOf(scene);
        if (film?.Fits((uint)width, (uint)height, samples) != true)
        {
            film?.Delete();
            film = new(gl, (uint)width, (uint)height, samples);
        }
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.Enable(EnableCap.CullFace);
        // The scene's z is turned round on its way to the card, which also turns round the order of the corners.
        gl.FrontFace(FrontFaceDirection.CW);
        gl.Disable(EnableCap.Blend);
        gl.Disable(EnableCap.ScissorTest);
        gl.Disable(EnableCap.StencilTest);
        gl.DepthMask(true);
        gl.StencilMask(0xFF);
        var light = scene.Lighting;
        if (isCutOut)
            gl.ClearColor(0, 0, 0, 0);
        else
            gl.ClearColor(light.Sky.X, light.Sky.Y, light.Sky.Z, 1);
        film.Begin();
        for (int i = 0; i < Lighting.MostLamps; i++)
            (lampWays[i], lampColours[i]) =
                i < light.Lamps.Count ? (Vector3.Normalize(light.Lamps[i].Towards), light.Lamps[i].Colour) : (Vector3.UnitY, default);
        float aspect = (float)width / height;
        var camera = scene.Camera.Matrix(aspect);
        // Transparent things come last, after everything that can be seen through them.
        foreach (var look in looks)
        {
            DrawModels(scene, look, camera, scene.Camera.Metre(aspect), new(width, height));
            if (look == Look.Grass && scene.HasShadows && (!scene.IsHurried || quality > QualityLevel.LOW))
                DrawShadows(scene, camera);
        }
        gl.DepthMask(true);
        gl.BindVertexArray(0);
    }

    /// <summary>Takes a picture of a scene that is not in the window, with a transparent background. The caller disposes of it.</summary>
    public SKBitmap Photograph(Scene scene, int width, int height)
    {
        using var plate = new Plate(gl, width, height);
        // What the window shows stays loaded, since it is drawn again at once.
        (var inWindow, shown) = (shown, scene.Models);
        Draw(scene, plate.Frame, width, height, isCutOut: true);
        shown = inWindow;
        using var upsideDown = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, upsideDown.GetPixelSpan());
        var picture = new SKBitmap(upsideDown.Info);
        using var canvas = new SKCanvas(picture);
        canvas.Scale(1, -1, 0, height / 2f);
        canvas.DrawBitmap(upsideDown, 0, 0);
        return picture;
    }

    /// <summary>The colours of a finished picture: red, green, blue and opacity of each pixel, from the bottom row on.</summary>
    public byte[] Read(uint target, int width, int height)
    {
        byte[] pixels = new byte[4 * width * height];
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target);
        gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels.AsSpan());
        return pixels;
    }

    /// <summary>Frees the memory that only the last scene needed.</summary>
    public void ForgetScene()
    {
        KeepOnly([]);
        shown = null;
        if (film == null)
            return;
        film.Delete();
        film = null;
        // The driver keeps the last picture that it has drawn, which is as large as the window, until it draws another. So it draws one of
        // a single pixel.
        var dot = new Film(gl, 1, 1, 1);
        using (var plate = new Plate(gl, 1, 1))
            dot.SmoothTo(plate.Frame, smooth);
        dot.Delete();
    }

    /// <summary>Frees all memory on the card.</summary>
    public void Delete()
    {
        ForgetScene();
        foreach (var program in kept.SelectMany(level => level))
            program?.Delete();
        shade.Delete();
        bodyShade.Delete();
        smooth.Delete();
    }

    private void Suit(Scene scene)
    {
        quality = scene.IsHurried && scene.Quality > QualityLevel.LOW ? scene.Quality - 1 : scene.Quality;
        // The programs of both levels are kept, since a match goes from one to the other with every highlight.
        programs = kept[quality == QualityLevel.LOW ? 0 : 1];
        if (shown == scene.Models)
            return;
        KeepOnly(shown = scene.Models);
        tried = 0;
    }

    private ShaderProgram ProgramOf(Look look) =>
        programs[(int)look] ??= new(
            gl,
            isEmbedded,
            "scene.frag",
            [.. quality == QualityLevel.LOW ? [] : new[] { "SOFT" }, .. WordsOf(look)]
        );

    // Without a graphics card, the edges of the finished picture are smoothed instead.
    private uint SamplesOf(Scene scene) =>
        IsSoftware ? 1u
        : scene.Quality == QualityLevel.HIGH ? 4u
        : 2u;

    private static string[] WordsOf(Look look) =>
        look switch
        {
            Look.Crowd => ["CUT", "CROWD"],
            Look.Cut => ["CUT"],
            Look.Flag => ["FLAG"],
            Look.Body => ["BODY", $"BONES {Skeleton.Bones}", $"ABOVE {string.Join(", ", Limb.Above.Select(bone => (int)bone))}"],
            Look.Grass => ["GRASS"],
            Look.Halo => ["HALO"],
            Look.Rain => ["RAIN"],
            _ => [],
        };

    private void DrawModels(Scene scene, Look look, Matrix4x4 camera, Vector2 lens, Vector2 size)
    {
        bool used = false;
        var program = ProgramOf(look);
        var all = scene.Models;
        for (int i = 0; i < all.Count; i++)
        {
            var model = all[i];
            if (model.Look != look || !model.IsShown || !IsSeen(model, camera, 0))
                continue;
            if (!used)
            {
                used = true;
                program.Use();
                program.Set("camera", camera);
                program.Set("eye", scene.Camera.Eye);
                program.Set("lens", lens);
                program.Set("time", (float)(scene.Time % 1000));
                program.Set("size", size);
                program.Set("picture", 0);
                SetLight(program, scene.Lighting);
                SetBlending(look);
            }
            program.Set("model", model.Place);
            program.Set("mood", model.Mood);
            program.Set("fill", model.Fill);
            program.Set("shift", model.Shift);
            program.Set("bones", model.Bones);
            gl.BindTexture(TextureTarget.Texture2D, Loaded(model.Surface));
            LoadedShape(model, camera, lens).Draw();
        }
    }

    private void SetLight(ShaderProgram program, Lighting light)
    {
        program.Set("around", light.Around);
        program.Set("lampWays", lampWays);
        program.Set("lampColours", lampColours);
        program.Set("stands", light.Stands);
        program.Set("pool", light.Pool);
        program.Set("snow", light.Snow);
        program.Set("shade", light.Shade ?? -1000);
    }

    // Everything that stands on the grass is drawn once more for each lamp, flat and black. The stencil keeps places where shadows overlap
    // from becoming darker.
    private void DrawShadows(Scene scene, Matrix4x4 camera)
    {
        const float longest = 4;
        gl.Enable(EnableCap.StencilTest);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        gl.Disable(EnableCap.CullFace);
        // Seen from low down, the card could not tell the shadows from the grass otherwise.
        gl.Enable(EnableCap.PolygonOffsetFill);
        gl.PolygonOffset(-4, -8);
        gl.DepthMask(false);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Replace);
        var all = scene.Models;
        for (int i = 0; i < scene.Lighting.Lamps.Count; i++)
        {
            var lamp = scene.Lighting.Lamps[i];
            // Without a graphics card, two of the four faint shadows are enough.
            if (lamp.Shadow <= 0 || quality == QualityLevel.LOW && i > 1)
                continue;
            uint own = 1u << i;
            gl.StencilMask(own);
            gl.StencilFunc(StencilFunction.Notequal, (int)own, own);
            for (int pass = 0; pass < 2; pass++)
            {
                var program = pass == 0 ? shade : bodyShade;
                program.Use();
                for (int j = 0; j < all.Count; j++)
                {
                    var model = all[j];
                    bool isShaded = model.Place.M43 < scene.Lighting.Shade;
                    if (
                        !model.CastsShadow
                        || !model.IsShown
                        || (model.Look == Look.Body) != (pass == 1)
                        || !IsSeen(model, camera, longest)
                        || isShaded && i > 0
                    )
                        continue;
                    var above = isShaded ? Lamp.Sky : lamp;
                    program.Set("camera", above.Flat * camera);
                    program.Set("darkness", above.Shadow);
                    program.Set("model", model.Place);
                    program.Set("bones", model.Bones);
                    (model.Silhouette is { } plain ? Loaded(plain) : Loaded(model)).Draw();
                }
            }
        }
        gl.Disable(EnableCap.PolygonOffsetFill);
        gl.Disable(EnableCap.StencilTest);
        gl.Disable(EnableCap.Blend);
        gl.Enable(EnableCap.CullFace);
        gl.DepthMask(true);
    }

    private void SetBlending(Look look)
    {
        // These are flat and can be seen from both sides.
        if (look is Look.Crowd or Look.Flag or Look.Rain)
            gl.Disable(EnableCap.CullFace);
        else
            gl.Enable(EnableCap.CullFace);
        if (look < Look.Clear)
            return;
        gl.Enable(EnableCap.Blend);
        // The colours of pictures are already multiplied by their opacity.
        gl.BlendFunc(BlendingFactor.One, look == Look.Halo ? BlendingFactor.One : BlendingFactor.OneMinusSrcAlpha);
        gl.DepthMask(false);
    }

    // Whether the camera can see any of the sphere around a model.
    private static bool IsSeen(SceneModel model, Matrix4x4 camera, float more)
    {
        var middle = Vector3.Transform(model.Middle, model.Place);
        float reach = model.Reach + more;
        Vector4 x = new(camera.M11, camera.M21, camera.M31, camera.M41),
            y = new(camera.M12, camera.M22, camera.M32, camera.M42),
            w = new(camera.M14, camera.M24, camera.M34, camera.M44);
        return Ahead(w + x) && Ahead(w - x) && Ahead(w + y) && Ahead(w - y) && Ahead(w);

        bool Ahead(Vector4 plane) => Vector4.Dot(plane, new(middle, 1)) > -reach * new Vector3(plane.X, plane.Y, plane.Z).Length();
    }

    // The shape to draw instead of the model's usual one. It is finer where the model is so large that its corners would show: where less
    // than six metres fit into the picture, or three at the lowest level. It is coarser where more than fifteen fit in at the lowest level.
    private Shape? Other(SceneModel model, Matrix4x4 camera, Vector2 lens)
    {
        if (model.Near == null)
            return null;
        float metres = Vector4.Transform(Vector3.Transform(model.Middle, model.Place), camera).W / lens.Y * 2;
        return metres < (quality == QualityLevel.LOW ? 3 : 6) ? model.Near.Value
            : metres > 15 && quality == QualityLevel.LOW ? model.Far?.Value
            : null;
    }

    // Loads one more picture with each frame. Otherwise a cut that shows many men for the first time would have to load all of theirs at
    // once.
    private void LoadOneMore(IReadOnlyList<SceneModel> all)
    {
        for (int i = 0; i < all.Count; i++)
            if (all[i].Surface is { IsPrepared: true } surface && !surfaces.ContainsKey(surface))
            {
                Loaded(surface);
                return;
            }
    }

    private LoadedModel LoadedShape(SceneModel model, Matrix4x4 camera, Vector2 lens) =>
        Other(model, camera, lens) is { } shape ? Loaded(shape) : Loaded(model);

    private LoadedModel Loaded(SceneModel model)
    {
        if (!models.TryGetValue(model, out var entry))
            models[model] = entry = new(gl, model);
        return entry;
    }

    private LoadedModel Loaded(Shape shape)
    {
        if (!shapes.TryGetValue(shape, out var entry))
            shapes[shape] = entry = new(gl, new SceneModel(shape));
        return entry;
    }

    private uint Loaded(Surface surface)
    {
        if (surfaces.TryGetValue(surface, out var known))
            return known.Id;
        uint texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        // Must be set before the first picture is loaded. Otherwise a card takes memory for that one alone, and copies it when the smaller
        // ones follow.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        int level = 0;
        var pictures = surface.Draw();
        surfaces[surface] = new(texture, pictures[0].Width, pictures[0].Height, pictures.Sum(pixels => (long)pixels.ByteCount));
        foreach (var pixels in pictures)
        {
            gl.TexImage2D(
                TextureTarget.Texture2D,
                level++,
                InternalFormat.Rgba8,
                (uint)pixels.Width,
                (uint)pixels.Height,
                0,
                PixelFormat.Rgba,
                PixelType.UnsignedByte,
                pixels.GetPixelSpan()
            );
            pixels.Dispose();
        }
        return texture;
    }

    // Frees what the scene no longer shows.
    private void KeepOnly(IReadOnlyList<SceneModel> wanted)
    {
        foreach (var model in models.Keys.Except(wanted).ToList())
        {
            models[model].Delete();
            models.Remove(model);
        }
        var others = wanted.SelectMany(model =>
            (Shape?[])
                [
                    model.Silhouette,
                    model.Near is { IsValueCreated: true } near ? near.Value : null,
                    model.Far is { IsValueCreated: true } far ? far.Value : null,
                ]
        );
        foreach (var shape in shapes.Keys.Except(others.OfType<Shape>()).ToList())
        {
            shapes[shape].Delete();
            shapes.Remove(shape);
        }
        foreach (var surface in surfaces.Keys.Except(wanted.Select(model => model.Surface)).ToList())
        {
            gl.DeleteTexture(surfaces[surface].Id);
            surfaces.Remove(surface);
        }
    }
}
