/*
 * Stages a close-up of a framed notice on the cell wall that yields a glass pane after two clicks.
 * AtHouseRules lays three layers over the ground picture: the written front, the cardboard back
 * and the pane. The first click turns front to back, the second takes the back away, and the pane
 * can then be collected. HouseRulesView models these layers and ties them to the scene by name and
 * by coordinates.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtHouseRules()
    {
        var frame = ZoomShot(2, cell.Area("house rules", CellRoom.Rules), HouseRulesView.Ground);
        var turn = StepsIn(1, frame);
        var pane = frame.Collectable(GlassPane, HouseRulesView.Pane).Hidden();
        var nails = frame.Part(HouseRulesView.Back).Hidden();
        var front = frame.Part(HouseRulesView.Front);
        // The four lines stand at y 196, 124, 52 and -20, and the first is set larger as a
        // heading.
        for (var i = 0; i < 4; i++)
            Letter(front, $"Pell_L21_Rules_{i}", width: 400, by: TextStyles.Typewriter.At(i == 0 ? 46 : 38), y: 196 - i * 72);
        frame.Greets(Line(3), of: front);
        // This rectangle ends at 909, 757, within a few units of Frame in HouseRulesView. It is
        // written out by hand, so a change to Frame has to be repeated here.
        cell.BehindFromAfar(front, SKRectI.Create(347, 57, 562, 700), CellRoom.Rules, things: [pane, nails]);
        // The turn is faked with width: front narrows to 2 percent, is swapped for nails at 0.38,
        // and nails widen again. The scale with until: 0 squeezes nails beforehand; without it
        // they would show at full width first.
        turn.Click(front).Sounds(HouseSounds.Paper).Plays(0.8f, clip => clip.Scale(front, new System.Numerics.Vector2(0.02f, 1), until: 0.36f).Hide(front, 0.38f).Show(nails, 0.38f)
            .Scale(nails, new System.Numerics.Vector2(0.02f, 1), until: 0).Scale(nails, 1, 0.38f, 0.74f)).Started.Says(Line(4));
        // The pane is shown before nails begin to fade at 0.1, so the frame is not seen empty.
        turn.Click(nails).Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Show(pane).Shift(nails, 0, -60, 0.1f, 0.6f).Vanish(nails, 0.1f, 0.6f));
    }
}

/// <summary>A frame with three rules. From behind it's cardboard and four bent nails.</summary>
internal sealed class HouseRulesView() : CellView(1258, 356, centimetre: 12, above: 3, far: 260)
{
    private static readonly Elevation Plan = new(12);
    private static readonly SKRect Frame = new(350, 60, 910, 760), Inside = Frame.Shrink(58);

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings that
    /// call it.
    /// </summary>
    private static readonly HouseRulesView View = new();
    public static Painting Ground { get; } = View.Background("house-rules-near");
    public static Painting Pane { get; } = View.Part("pane-in-the-frame");
    public static Painting Back { get; } = View.Part("four-bent-nails");
    public static Painting Front { get; } = View.Part("rules-from-the-front");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            Plan.Slab(c, new(new(70, 80, 108), Grain.Plaster), new(-300, -200, 1560, 1100), -14, -6, 0.2f);
            // Three rows of four blocks, the middle row pushed 200 to the left. Block 5 is column
            // 1 of row 1 and lands at 0, 270. Steps of 460 and 310 leave joints of 10 that show
            // the darker slab.
            for (var i = 0; i < 12; i++)
                Plan.Slab(c, new Material(new(140, 158, 186), Grain.Plaster, 1, 0.8f).Lit(i * 5 % 4 * 0.04f - 0.08f), SKRect.Create(-260 + i % 4 * 460 + i / 4 % 2 * -200, -40 + i / 4 * 310, 450, 300), -12, -3, 1.2f);
            Plan.Bend(c, Steel, 6, (630, 26, -3), (630, 20, 3), (630, 10, 3.4f));
            Plan.Bend(c, Hide, 3, (470, 80, 0), (630, 14, 2.4f), (790, 80, 0));
        });
        set.Shape(c => Rim(c, CellFurniture.Wood.Lit(-0.14f)));
        set.Shape(c =>        // where the rules hung the sun has never been
        {
            Plan.Slab(c, CellFurniture.Wood.Lit(-0.5f), Inside.Shrink(-10), -2.6f, -1.6f, 0.3f);
            Plan.Slab(c, CellFurniture.Wood.Lit(-0.3f), Inside.Shrink(34), -2.4f, -1.5f, 0.1f);
            // The two rolls lie 180 apart, so one torn outline serves both corners.
            foreach (var (x, y, roll) in new[] { (470f, 172f, -8f), (792, 646, 172) })
                using (Plan.From(c, x, y, -1.3f, roll: roll))
                {
                    c.Cut(new(new(236, 226, 202), Grain.Paper), "M-4 -4L6 -4L4 -2.4L4.6 -1L1 0.4L0 3L-2 2.4L-4 5Z", 0.3f, 0.1f);
                    c.Ball(Steel, new(-1.6f, -1.8f, 0.4f), 0.7f);
                }
            using (Plan.From(c, 690, 470, -1.4f, nod: 90))          // somebody has put his bowl down here
                c.Hoop(CellFurniture.Wood.Lit(-0.62f), 0, 6, 0.35f);
        });
        set.Apart("pane-in-the-frame", new(c =>
        {
            using (c.At(0, 0, 0, scale: 1.1f))
                c.Put(CellFinds.Pane);
        }), 0, 17.4f, 0.6f, roll: -3, scale: 1.24f);
        set.Apart("four-bent-nails", new(c =>
        {
            // The same shade as the rim in the background, so the wood does not change colour when
            // this layer goes.
            Rim(c, CellFurniture.Wood.Lit(-0.14f));
            Material board = new(new(196, 162, 118), Grain.Paper, 1, 1);
            Plan.Slab(c, board, Inside.Shrink(-6), -1, 1.4f, 0.4f);
            c.Blush(board, new(226, 140, 60, 150), Plan.At(720, 560, 1.4f), 7);        // even the cardboard has had soup
            foreach (var (x, y, roll) in new[] { (Inside.Left, 250f, 70f), (Inside.Right, 230, -64), (Inside.Left, 570, 112), (Inside.Right, 590, -118) })
                using (Plan.From(c, x, y, 2, roll: roll))
                {
                    c.Bend(Steel, 0.45f, 0.45f, 0, new(0, 2.4f, -1), new(0, 1.6f, 0.4f), new(0, -2, 0.6f), new(1, -4.6f, 0.5f));
                    c.Ball(Steel.Lit(0.2f), new(1, -4.8f, 0.5f), 0.9f);
                }
            using (Plan.From(c, 630, 420, 1.5f))
                c.Sign(Makings.Dark.Of(new(128, 92, 66)), "bubbling-bowl", default, 13, 0.3f);
        }), 0, 0, 0);
        set.Apart("rules-from-the-front", new(c =>
        {
            Rim(c, CellFurniture.Wood);
            Plan.Slab(c, new(new(240, 232, 210), Grain.Paper), Inside.Shrink(-6), -1, 1, 0.2f);
            CellFurniture.SignatureM(c, Plan.At(720, 630, 1.1f), 0.8f);
        }), 0, 0, 0);
    }

    private static void Rim(Clay c, Material wood)
    {
        // Each bar keeps the full length of its side, so neighbours overlap at the corners. The
        // wider than high test finds the top and bottom bars and lightens them a little.
        foreach (var side in new[] { Frame with { Right = Inside.Left }, Frame with { Left = Inside.Right }, Frame with { Bottom = Inside.Top }, Frame with { Top = Inside.Bottom } })
            Plan.Slab(c, side.Width > side.Height ? wood.Lit(0.06f) : wood, side, -3, 3, 1.2f);
    }
}
