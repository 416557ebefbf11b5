/*
 * Handles the close view of the X-ray film and paints its two states. HandsOnTheFilm waits for the
 * torch to be dropped on the unlit film, fades in the lit one, exchanges the frames outside the
 * panel and gives the step to drawerCode as a clue. FilmPanel paints the unlit film as a dull
 * mirror and the lit one with four hands, whose raised fingers Hand derives from a number.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void HandsOnTheFilm()
    {
        // The panel belongs to the XRay item. The step is kept in light because it is needed
        // twice: to attach its effects and to serve as the clue below.
        var film = InnerPanel(8, XRay, FilmPanel.Ground);
        var light = StepsIn(18, film).Drop(Torch, FilmPanel.Unlit).Says(Line(18)).Sounds(HouseSounds.LampOn);
        var dark = film.Part(FilmPanel.Unlit);
        var lit = film.Part(FilmPanel.Lit).Hidden();
        // The dark film and filmFrame are hidden together, and emptyFrame takes over, so the state
        // inside the panel and the frame outside change in one step.
        light.Plays(0.8f, clip => clip.Appear(lit, 0.2f)).Hides(dark, filmFrame).Shows(emptyFrame).Thing.SaysAfterwards("Pell_L2_FourHands");
        drawerCode.Clue(light);
    }
}

/// <summary>An X-ray film. With light behind it, four hands hold up their fingers.</summary>
internal sealed class FilmPanel : ItemPanel
{
    private static readonly SKRect Film = new(120, 130, 1140, 730);
    private static readonly SKColor Bone = new(224, 246, 255), Flesh = new(110, 170, 206);

    private static readonly FilmPanel View = new();
    public static Painting Ground { get; } = View.Background("film-panel");
    public static Painting Unlit { get; } = View.Part("film-panel-dark");
    public static Painting Lit { get; } = View.Part("film-panel-lit");

    protected override void Table(Painter p) => Tables.Workbench(p);

    protected override void Arrange(Scenery s)
    {
        s.Apart("film-panel-dark", p =>
        {
            p.Form(Film, new Material(new(22, 26, 44), Grain.None, Gloss: 0.12f), 16);
            using var film = Paths.Box(Film, 16);
            // The clip has to stay open while the reflections are painted, since the sill runs to
            // the square corners of Film and the soft edges would spill past the rounded ones.
            using var inside = p.Inside(film);
            WindowInTheFilm(p);
        });
        s.Apart("film-panel-lit", p =>
        {
            p.Form(Film, new Material(new(44, 74, 116), Grain.None, Gloss: 0.12f), 16);
            using (var film = Paths.Box(Film, 16))
            {
                p.Blend(film, new SKPoint(630, 130), new SKPoint(630, 730), new(52, 92, 140),
                    new(96, 150, 190), new(44, 80, 126));
                p.Shining(film, 0.9f);
            }
            // The hands come after the blend, which fills the whole film and would otherwise cover
            // them.
            Hands(p);
            p.Later(q => q.Glow(630, 430, 520, new(150, 210, 255), 0.3f));
        });
    }

    /// <summary>As long as no light is behind it, it is a dark mirror: the gate of the garage, and somebody's thumb.</summary>
    private static void WindowInTheFilm(Painter p)
    {
        for (var column = 0; column < 3; column++)
            for (var row = 0; row < 2; row++)
            {
                // Six panes in three columns, 150 apart and 136 wide, which leaves bars between
                // them. Each column sits 8 lower than the one before, and the lower row is
                // fainter, 0.13 against 0.2.
                var (x, y) = (250f + column * 150, 200f + row * 170);
                using var pane = Paths.Polygon(new(x, y + column * 8), new(x + 136, y + 8 + column * 8), new(x + 110, y + 158 + column * 8), new(x - 26, y + 148 + column * 8));
                p.SoftFill(pane, new SKColor(255, 206, 184).Fade(0.2f - row * 0.07f), 7);
            }
        using (var sill = Paths.Polygon(new(Film.Left, 600), new(Film.Right, 650), new(Film.Right, Film.Bottom), new(Film.Left, Film.Bottom)))
            p.SoftFill(sill, new SKColor(120, 170, 176).Fade(0.1f), 12);
        // Five ovals around (1010, 560), from 7 by 10 to 35 by 50 in half width and half height,
        // stand for the ridges of the print.
        for (var ring = 1; ring < 6; ring++)
            using (var thumb = Paths.Oval(new SKRect(1010 - ring * 7, 560 - ring * 10, 1010 + ring * 7, 560 + ring * 10)))
                p.Line(thumb, new SKColor(190, 206, 226).Fade(0.16f), 3);
    }

    private static void Hands(Painter p)
    {
        // Read from left to right, the hands show 3, 5, 1 and 4. Their centres run from 258 to
        // 1002, which leaves 138 to either edge of the film.
        int[] raised = [3, 5, 1, 4];
        for (var i = 0; i < 4; i++)
            using (p.At(258 + i * 248, 560))
                Hand(p, raised[i]);
    }

    /// <summary>Thumb first at five; else the fingers from the first one on.</summary>
    public static void Hand(Painter p, int raised)
    {
        (float Turn, float Length, float X)[] fingers =
            [(-58, 0.74f, -46), (-17, 0.95f, -34), (-4, 1.06f, -10), (8, 0.98f, 14), (22, 0.78f, 38)];
        using (var palm = Paths.Parse("M-56 -10C-62 -60 -50 -110 -40 -130L48 -126C60 -90 56 -30 44 10L36 110L-32 110Z"))
            p.SoftFill(palm, Flesh.Fade(0.4f), 7);
        for (var i = 0; i < 5; i++)
        {
            // The && binds before the ||. With 3, fingers 1 to 3 are up while thumb and little
            // finger stay folded; with 0, none is up.
            var isRaised = raised == 5 || i > 0 && i <= raised;
            var (turn, length, x) = fingers[i];
            using var place = p.At(x, i == 0 ? -30 : -118, turn);
            var reach = isRaised ? -190 * length : -44;
            p.Line(0, 0, 0, reach, Flesh.Fade(0.4f), 42);
            var from = 0f;
            foreach (var to in isRaised ? new[] { 0.46f, 0.76f, 1 } : [0.5f, 1])
            {
                // Reach is negative, so -8 and +4 shorten a bone at both ends and leave a joint.
                // For a folded finger with reach -44 the bones run from -8 to -18 and from -30 to
                // -40.
                p.Line(0, from * reach - 8, 0, to * reach + 4, Bone, isRaised ? 15 : 17);
                from = to;
            }
        }
        for (var i = 1; i < 5; i++)
            p.Line(fingers[i].X * 0.5f, -16, fingers[i].X, -106, Bone.Fade(0.85f), 14);
        p.Line(-12, -10, -40, -34, Bone.Fade(0.85f), 14);
        foreach (var x in new[] { -16f, 16 })
            p.Line(x, 16, x * 0.9f, 104, Bone.Fade(0.85f), 18);
    }
}
