/*
 * Guards the hidden-object search with a cupboard that must be opened first: cobwebs are wiped
 * off, then the iron key opens the lock. That shows the open doors, a lens as the sign for the
 * search, and the button over it. JunkCupboard builds doors and lock as solid shapes in Build and
 * paints the open state, the lens and the cobwebs flat in Air. When the script reports the search
 * as completed, lens and button go.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>
    /// Must run before JunkSearch, which hands the searchButton set here to the search.
    /// </summary>
    private ZoomShot AtJunkCupboard()
    {
        var cupboard = ZoomShot(10, JunkDoors("junk cupboard"), JunkCupboard.Ground);
        cupboard.Trigger.SaysAfterwards("Pell_L1_Junk");
        // In order, so the key does nothing for the lock until the cobwebs are gone.
        var doors = StepsIn(10, cupboard, inOrder: true);
        var open = cupboard.Part(JunkCupboard.Open).Hidden();
        var padlock = cupboard.Part(JunkCupboard.Lock);
        var cobwebs = cupboard.Part(JunkCupboard.Cobwebs).Refuses("Pell_L1_Cobwebs");
        var lens = cupboard.Part(JunkCupboard.SearchLens).Hidden();
        // Lies over the lens and, like it, stays hidden until the lock is open, so the search
        // can't start early.
        searchButton = cupboard.Over(JunkCupboard.SearchLens).Refuses("Pell_L1_JunkIsFull").Hidden();

        doors.Click(cobwebs).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(cobwebs));
        // Within 1.6: the lock fades from 0.7 to 1, the doors open at 1 together with their sound,
        // and the lens follows at 1.2.
        doors.Drop(IronKey, JunkCupboard.Lock).Says("Pell_L1_Inter_8").Sounds(HouseSounds.KeyInLock)
            .Plays(1.6f, clip => clip.Vanish(padlock, 0.7f, 1).Appear(open, 1).Appear(lens, 1.2f)
                .At(1, Sound(HouseSounds.DoorOpen).Play)).Shows(searchButton);
        script.HiddenGameCompleted.Hides(lens, searchButton);
        return cupboard;
    }

    /// <summary>Suitcases stand before them, and a plank bars them. Both must go first.</summary>
    private Thing JunkDoors(string name) => attic.ByLight.Area(name, 1010, 300, 290, 560);
}

/// <summary>The junk cupboard where its doors meet. A lock joins them, under old cobwebs.</summary>
internal sealed class JunkCupboard() : SmallSet(HouseLight.Attic, centimetre: 10, above: 3, far: 260)
{
    /// <summary>
    /// The middle of the front: the posts reach from -30 to 1290, and the leaves end 4 to each
    /// side, at 626 and 634. Lock and cobwebs are placed from it as well.
    /// </summary>
    private const float Seam = 630;

    private static readonly Material Wood = HouseMaterials.AtticWood.Lit(0.1f),
        Iron = new(new(104, 108, 122), Grain.Plaster, 1, 0.3f, 0.4f);
    private static readonly Elevation Plan = new(10);

    private static readonly JunkCupboard View = new();
    public static Painting Ground { get; } = View.Background("junk-cupboard");
    /// <summary>The iron lock that joins the doors.</summary>
    public static Painting Lock { get; } = View.Part("junk-cupboard-lock");
    /// <summary>Cobwebs over the lock.</summary>
    public static Painting Cobwebs { get; } = View.Part("junk-cupboard-cobwebs");
    /// <summary>The doors open: a heap of junk.</summary>
    public static Painting Open { get; } = View.Part("junk-cupboard-open");
    /// <summary>The lens that starts the search.</summary>
    public static Painting SearchLens { get; } = View.Part("junk-cupboard-lens");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // The last depths of each slab tell how far back it starts and how near it comes. This
            // one ends at -4, behind the leaves at -1.6, and so shows as a dark line in the gap
            // between them.
            Plan.Slab(c, Makings.Dark, new(-40, -60, 1300, 920), -8, -4, 0.2f);
            foreach (var x in new[] { -30f, 1206 })
                Plan.Slab(c, Wood.Lit(-0.06f), Paths.Rect(x, -60, 84, 1000), -8, -1, 0.8f);
            foreach (var leaf in new[] { new SKRect(62, -60, Seam - 4, 920), new SKRect(Seam + 4, -60, 1198, 920) })
            {
                Plan.Slab(c, Wood, leaf, -5, -1.6f, 0.9f);
                for (var i = 0; i < 2; i++)
                {
                    var panel = leaf.Shrink(66, 110).Cell(i, 1, 2, 60);
                    Plan.Slab(c, Wood.Lit(-0.2f), panel, -2, -1.1f, 0.7f);
                    // Comes forward to -0.3, past the frame around it at -1.1, which gives each
                    // panel its raised field.
                    Plan.Slab(c, Wood.Lit(0.05f), panel.Shrink(18), -2, -0.3f, 0.9f);
                }
            }
            foreach (var y in new[] { 90f, 700 })
                foreach (var x in new[] { 58f, 1202 })
                    Plan.Hinge(c, Iron, x, y, 96, -0.8f, 13);
        });
        set.Apart("junk-cupboard-lock", new(c =>
        {
            var plate = new SKRect(Seam - 130, 316, Seam + 130, 536);
            Plan.Slab(c, Iron, plate, -1.6f, 1.6f, 2);
            Plan.Slab(c, Iron.Lit(-0.2f), plate.Shrink(40), 1, 2, 1.2f);
            Plan.Screws(c, plate, 24, 11, 1.7f);
            // Centred on the plate, which runs from 316 to 536 and so has its middle at 426.
            Plan.Disc(c, Material.Brass.Lit(-0.1f), Seam, 426, 50, 1.4f, 3, 0.4f);
            // Ball and slot make the keyhole. Both reach past the brass disc, which ends at 3, or
            // it would swallow them.
            c.Ball(Makings.Dark, Plan.At(Seam, 416, 3.2f), new Vector3(1.5f, 1.5f, 0.6f));
            Plan.Slab(c, Makings.Dark, new(Seam - 7, 418, Seam + 7, 456), 2.8f, 3.7f, 0.3f);
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("junk-cupboard-open", p =>
        {
            p.OpenCabinetGround(Whole, Wood, door: 130);
            // Holds to the end of the painter, so the shelves and the shade over them stay between
            // the doors.
            using var inside = p.Inside(new SKRect(130, 0, 1130, 790));
            // The shelves' back runs from 240 to 1680. At 0.7 and shifted by -40 that is 128 to
            // 1136, just enough to fill the opening from 130 to 1130. Change one and the others
            // must follow.
            p.Copy(JunkShelves.Ground, -40, -16, 0.7f);
            p.Fill(new SKRect(130, 0, 1130, 790), Tone.Shade.Fade(0.35f));
        });
        s.Apart("junk-cupboard-lens", p =>
        {
            p.Put(Lens(), 640, 600, 300, Footing.Free);
            p.Later(q => q.Glow(586, 400, 240, new(255, 220, 160), 0.5f));
        });
        s.Apart("junk-cupboard-cobwebs", p =>
        {
            // Its middle, 638 by 420, is almost that of the lock, so the web covers what the key
            // is needed for.
            p.Cobweb(Seam + 8, 420, 300, 0, 360, 11, 0.85f);
            p.Cobweb(Seam - 4, 130, 250, 20, 170, 6, 0.7f);
        });
    }

    /// <summary>A reading glass with a wooden handle: the sign for a search.</summary>
    private static Figure Lens() => new(new SKRect(-100, -100, 170, 170), p =>
    {
        // The handle is drawn level and turned to point down and to the right. Its tip at 232 then
        // lands near 164 each way, inside the figure's bounds of 170.
        using (p.At(0, 0, 45))
        {
            p.Form(new SKRect(88, -12, 120, 12), Material.Brass, 4);
            p.Form("M116 -14C150 -22 190 -18 222 -12C232 -6 232 6 222 12C190 18 150 22 116 14Z",
                Material.Mahogany with { Gloss = 0.4f }, 3, 4);
        }
        using (var glass = Paths.Circle(0, 0, 84))
            p.Blend(glass, new SKPoint(-60, -60), new SKPoint(60, 60), new(240, 250, 255, 150),
                new(190, 220, 230, 60), new(150, 190, 210, 110));
        // Painted after the glass to hide its edge: the glass reaches 84, and the ring covers 80
        // to 96.
        p.MetalRing(0, 0, 96, 80, Material.Brass);
        using var shine = Paths.Parse("M-58 -18C-54 -44 -34 -60 -10 -62");
        p.SoftLine(shine, SKColors.White.Fade(0.8f), 9, 2);
    });
}
