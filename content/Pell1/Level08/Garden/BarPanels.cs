/*
 * Paints the large pictures of things that are worked on at the garden table. Arrange sets each
 * one apart under a name, and the static properties fetch them by those names, so a string changed
 * in one place must be changed in the other. Several pictures are layers of one thing, such as the
 * pot and what goes into it or the ladder and its rungs. They fit because OnPot and Ladder give
 * such layers one common place and scale.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Things of the bar that want something done to them, large on an old garden table.</summary>
internal sealed class BarPanels : ItemPanel
{
    /// <summary>The teapot's spout, and the stump of its handle.</summary>
    public static readonly SKRectI Spout = SKRectI.Create(880, 340, 270, 330), Stump = SKRectI.Create(100, 460, 360, 250),
        Mouth = SKRectI.Create(440, 240, 440, 310);

    /// <summary>
    /// It must stay above the paintings, because static members are set in the order they are
    /// written and each of them reads it.
    /// </summary>
    private static readonly BarPanels View = new();
    public static Painting Ground { get; } = View.Background("garden-table");
    public static Painting PanelRope { get; } = View.Part("panel-rope");
    public static Painting PanelHookedRope { get; } = View.Part("panel-hooked-rope");
    public static Painting PanelPot { get; } = View.Part("panel-pot");
    public static Painting PanelPlug { get; } = View.Part("panel-plug");
    public static Painting PanelBall { get; } = View.Part("panel-ball");
    public static Painting PanelRags { get; } = View.Part("panel-rags");
    public static Painting PanelLid { get; } = View.Part("panel-lid");
    public static Painting PanelLidBeside { get; } = View.Part("panel-lid-beside");
    public static Painting PanelSmoke { get; } = View.Part("panel-smoke");
    public static Painting PanelSmoker { get; } = View.Part("panel-smoker");
    public static Painting PanelGun { get; } = View.Part("panel-gun");
    public static Painting PanelCap { get; } = View.Part("panel-cap");
    public static Painting PanelLadder { get; } = View.Part("panel-ladder");
    public static Painting PanelRungs { get; } = View.Part("panel-rungs");
    public static Painting PanelNails { get; } = View.Part("panel-nails");
    public static Painting PanelWholeLadder { get; } = View.Part("panel-whole-ladder");
    public static Painting PanelSheet { get; } = View.Part("panel-sheet");
    public static Painting PanelCheese { get; } = View.Part("panel-cheese");
    public static Painting PanelCutCheese { get; } = View.Part("panel-cut-cheese");
    public static Painting PanelSlice { get; } = View.Part("panel-slice");
    public static Painting PanelPattern { get; } = View.Part("panel-pattern");

    protected override void Arrange(Scenery s)
    {
        Large(s, "panel-rope", TunnelThings.Rope, 560);
        s.Apart("panel-hooked-rope", p => p.Put(CourtThings.HookedRope, 650, 760, 640, Footing.Lying));

        // The teapot stays where it is; what is put into it comes and goes.
        s.Apart("panel-pot", p =>
        {
            // The shadow belongs to the empty pot and is painted first, under it. The layers for
            // plug, ball, rags and lid bring none of their own, so it does not darken as they are
            // added.
            using (var below = Paths.Oval(new SKRect(420, 640, 1010, 790)))
                p.SoftFill(below, Tone.Shade.Fade(0.6f), 22);
            OnPot(p, TunnelThings.Teapot(hasLid: false));
        });
        s.Apart("panel-plug", p => OnPot(p, TunnelThings.PlugInPot));
        s.Apart("panel-ball", p => OnPot(p, TunnelThings.BallOnPot));
        s.Apart("panel-rags", p => OnPot(p, TunnelThings.RagsInPot));
        s.Apart("panel-lid", p => OnPot(p, TunnelThings.LidOnPot));
        // Scale and view are those of OnPot, so the lid keeps its size when it goes from the pot
        // to the table. Only its place differs.
        s.Apart("panel-lid-beside", p => p.PutAt(TunnelThings.Lid.Seen(0, 20), 1030, 752, 27, Footing.Free));
        s.Apart("panel-smoke", p => OnPot(p, TunnelThings.SmokeOfPot));
        // This is a whole pot, fitted by its height and not through OnPot, so it does not line up
        // with the layers above.
        s.Apart("panel-smoker", p => p.Put(TunnelThings.Teapot(hasBall: true, smokes: true), 560, 800, 700, Footing.Lying));

        // Gun and cap share place and scale, so the cap sits on the gun when both are shown.
        // Change the two lines together.
        s.Apart("panel-gun", p => p.PutAt(TunnelThings.GreaseGun(hasCap: false), 525, 650, 26, Footing.Lying));
        s.Apart("panel-cap", p => p.PutAt(TunnelThings.GunCap, 525, 650, 26, Footing.Lying));

        // Mended, it is the same ladder with more of it.
        s.Apart("panel-ladder", p => Ladder(p, OrchardThings.Ladder(isWhole: false)));
        s.Apart("panel-rungs", p => Ladder(p, OrchardThings.Ladder(isWhole: false, hasRungs: true)));
        // The nails are set in the picture's own coordinates and know nothing of the ladder. If
        // Ladder changes its place or height, these two points must be found again.
        s.Apart("panel-nails", p =>
        {
            foreach (var (x, y) in new[] { (552f, 277f), (727, 574) })
                p.Ball(x, y, 13, GardenMaterials.Rust.Lit(0.3f));
        });
        s.Apart("panel-whole-ladder", p => Ladder(p, OrchardThings.Ladder(isWhole: true)));

        s.Apart("panel-sheet", p =>
        {
            // The origin moves to the middle of the panel until the delegate ends, so the sheet is
            // painted about (0, 0). The pattern below does the same.
            using var place = p.At(630, 430);
            OrchardThings.PaintSheet(p, 300, 396);
        });
        s.Apart("panel-cheese", p => p.Put(WaterfallThings.Cheese, 630, 740, 560, Footing.Lying));
        s.Apart("panel-cut-cheese", p => p.Put(WaterfallThings.CutCheese, 500, 700, 480, Footing.Lying));
        s.Apart("panel-slice", p => p.Put(new Prop(WaterfallThings.Slice) { Turn = -6 }, 900, 790, 230, Footing.Lying));
        s.Apart("panel-pattern", p =>
        {
            using var place = p.At(630, 430);
            WaterfallThings.PaintPattern(p, 380);
        });
    }

    /// <summary>Grey from the rain. Somebody small was here first.</summary>
    protected override void Table(Painter p)
    {
        p.Boards(Whole, GardenMaterials.Ash.Of(new(104, 104, 98)), 6);
        p.Form("M150 90C480 70 840 96 1130 78C1120 330 1150 560 1128 792C800 812 460 788 132 806C144 560 128 320 150 90Z",
            Material.Linen.Of(new(112, 142, 128)), 8, 12);
        // One closed line that follows the edge of the cloth, about 45 further in. If the outline
        // of the cloth changes, this must change with it.
        using (var stripes = Paths.Parse("M196 134C500 118 820 138 1084 124C1076 330 1100 550 1082 748C800 764 460 744 180 760C190 550 176 330 196 134Z"))
            p.Line(stripes, new(216, 204, 168), 9);
        p.Put(new Prop(Finds.Snail), 1150, 128, 92, Footing.Lying);
        foreach (var (x, y, turn) in new[] { (1080f, 800f, 30f), (1170, 760, 160), (96, 790, 80), (1196, 420, 210) })
            using (p.At(x, y, turn))
            using (var petal = Paths.Oval(Paths.Rect(0, 0, 34, 22)))
                p.Form(petal, new(GardenMaterials.Petal, Grain.Paper), 3, 4);
    }

    /// <summary>
    /// Props are placed by their foot, so half the height is added to bring the middle to y = 430.
    /// The rope, 560 high, has its foot at 710 and its top at 150.
    /// </summary>
    private static void Large(Scenery s, string name, Prop thing, float height) =>
        s.Apart(name, p => p.Put(thing, 630, 430 + height / 2, height, Footing.Lying));

    /// <summary>
    /// One view, one place and one scale for pot and fillings: this is what makes the separate
    /// layers meet.
    /// </summary>
    private static void OnPot(Painter p, Sculpture part) => p.PutAt(part.Seen(0, 20), 660, 740, 27, Footing.Free);

    /// <summary>
    /// The ladder is turned to lie across the table. Its foot at 1010, less half of 1160, puts the
    /// middle at 430 like the other things. Broken, with rungs and whole, it comes through here, so
    /// the three stay in line.
    /// </summary>
    private static void Ladder(Painter p, Sculpture ladder) =>
        p.Put(new Prop(ladder) { Turn = 90 }, 630, 1010, 1160, Footing.Lying);
}
