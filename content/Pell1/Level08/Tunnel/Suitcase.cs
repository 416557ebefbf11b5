/*
 * Builds the close-up of the locked suitcase, its gear puzzle and the step that opens it, and
 * paints the case, lid and contents. AtSuitcase lays the puzzle over the tiles area on the lid,
 * and solving it calls the level script. The opening step uncovers a motor key and a hammer and
 * switches the tunnel to the open case. Both tiles and suitcase are fields, so other parts of the
 * scene can reach them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtSuitcase()
    {
        var emptied = tunnel.Part(TunnelRoom.SuitcaseOpen).Hidden();
        var view = ZoomShot(2, tunnel.Area("suitcase", 560, 796, 204, 100), Suitcase.Ground);
        var open = StepsIn(2, view);
        var label = view.Area("label", 800, 160, 194, 100).Says("Pell_L8_CaseLabel");
        // The same 4 with which Build lays the paper label on the case, so the writing runs along
        // it.
        label.Object.LocalAngle = 4;
        Letter(label, "Pell_L8_CaseNote", by: TextStyles.OldHand.At(34), width: 180);
        var key = view.Collectable(MotorKey, Suitcase.CaseKey).Hidden();
        var hammer = view.Collectable(Hammer, Suitcase.CaseHammer).Hidden();
        var shut = view.Framed("lid");
        var lid = shut.Part(Suitcase.CaseLid);
        // The same rectangle as the brass plate painted on the lid in Air; change one with the
        // other.
        tiles = shut.Area("tiles", SKRectI.Create(390, 130, 480, 570)).Refuses("Pell_L8_CaseGame");
        // Key and hammer are shown before the lid starts at 0.1, so they already lie there as it
        // uncovers them. The lid is 780 high and travels 880, clearing its own place by 100.
        open.Automatic().Sounds(InterfaceSounds.BrassLatch)
            .Plays(0.8f, clip => clip.Show(key).Show(hammer)
                .Shift(lid, 0, 880, 0.1f, ease: Ease.InQuad))
            .Hides(lid).Shows(emptied);
        suitcase = Puzzle(1, tiles, Suitcase.Ground, new GearBoard())
            .Tips("Pell_L8_Hint_Case", "Pell_L8_Hint_Case_2", GardenTips.Gear, GardenTips.FirstAcross);
        suitcase.Says(suitcase.Manager.OnPuzzleOpened, "Pell_L8_How_Case")
            .Solved.Calls(script.Bg1SuitCase1stPuzzleCompleted);
        script.puzzle1Trigger = tiles;
    }
}

/// <summary>Leather, with a brass plate on its lid: a field with a gear, and a swallow above it.</summary>
internal sealed class Suitcase() : SmallSet(GardenLight.Tunnel, centimetre: 14, above: 82, far: 150)
{
    /// <summary>
    /// Leaves 30 of the brass plate free at the left, right and bottom, and 120 at the top, where
    /// the swallow sits.
    /// </summary>
    public static readonly SKRectI Tiles = SKRectI.Create(420, 250, 420, 420);

    private static readonly Material Hide = Material.Leather.Of(new(152, 90, 58));

    private static readonly Suitcase View = new();
    public static Painting Ground { get; } = View.Background("suitcase-close-up");
    public static Painting CaseKey { get; } = View.Part("case-key");
    public static Painting CaseHammer { get; } = View.Part("case-hammer");
    public static Painting CaseLid { get; } = View.Part("case-lid");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Odd rows shift by 12 so that the joints do not line up. The 40 keeps the remainder
            // from going negative: row 0 with i -3 gives 25 % 4 = 1 and a shade of -0.07, while
            // -15 % 4 would give -3 and a much darker slab.
            for (var row = 0; row < 5; row++)
                for (var i = -3; i <= 3; i++)
                    c.Block(Slate.Of(new SKColor(92, 110, 126).Lit((row * 3 + i * 5 + 40) % 4 * 0.05f - 0.12f)),
                        new(i * 26 + row % 2 * 12, 18, row * 19 - 38), new(25.4f, 8, 18.4f), 1.2f);
        });
        set.Box(Hide, 0, 13, 0.4f, 75, 49, 13, 2.6f, new(new(58, 92, 116), Grain.Cloth));
        set.Shape(c =>
        {
            foreach (var z in new[] { -13f, 14 })
            {
                c.Bend(Hide.Lit(-0.14f), 1.2f, 1.2f, 0, new(-38, 4, z), new(-34, 11.6f, z), new(0, 11.4f, z),
                    new(34, 11.6f, z), new(38, 4, z));
                c.Block(Brass, new(20, 10.8f, z), new(4, 1.6f, 4.4f), 0.5f);
            }
            using (c.At(21, 11.6f, -19.4f, 4))
                c.Block(Paper, default, new(14.6f, 0.5f, 6.8f), 0.2f);
        });
    }

    protected override void Air(Scenery s)
    {
        s.Apart("case-key", p => p.Put(new Prop(TunnelThings.MotorKey) { Turn = -8 }, 390, 560, 220, Footing.Lying));
        s.Apart("case-hammer", p => p.Put(new Prop(Finds.Hammer) { Turn = 28 }, 850, 660, 400, Footing.Lying));
        s.Apart("case-lid", p =>
        {
            var lid = Paths.Rect(60, 40, 1140, 780);
            p.Shadow(lid, 20, 0.6f, 40);
            p.Form(lid, Hide.Lit(0.05f), 40);
            foreach (var x in new[] { 180f, 1010 })
            {
                p.Form(Paths.Rect(x, 40, 70, 780), Hide.Lit(-0.25f), 4, upright: true);
                p.Form(Paths.Rect(x - 10, 640, 90, 70), Material.Brass, 10);
            }
            p.Plate(Paths.Rect(390, 130, 480, 570), Material.Brass, 24, 7);
            p.Swallow(630, 190, 70, Material.Brass.Color.Lit(-0.6f), 2);
            // Shrinks the puzzle's own plate to the 420 width of Tiles, so the lid shows the same
            // board that the puzzle opens.
            p.Copy(GearBoard.Plate, Tiles.Left, Tiles.Top + 66, 420f / CloseUp.Width);
        });
    }
}
