/*
 * Builds the darkroom end of the book lift and the repair that hauls its bag up. AtBookLift wires
 * five steps in order: open the hatch, unscrew the plate, oil the works, fit the crank, turn it.
 * LiftView paints the shaft, the works and the loose pieces, and its shared constants give the
 * drop targets, the pivots and the paintings the same places. The room has small pictures of the
 * lift as well, and the steps switch them along with the close-up.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtBookLift()
    {
        var open = darkroom.Part(DarkroomRoom.LiftOpen).Hidden();
        // Two room pictures of the same bag: stuck appears with the opened hatch, and hauledUp
        // takes its place when the crank has been turned.
        var (stuck, hauledUp) =
            (darkroom.Part(DarkroomRoom.LiftWithTheBagTooLow).Hidden(), darkroom.Part(DarkroomRoom.LiftWithTheBag).Hidden());
        var lift = ZoomShot(29, darkroom.Area("book lift", 1084, 190, 262, 208), LiftView.Ground);
        var wind = StepsIn(22, lift, inOrder: true);
        var bag = LiftView.BagOnItsBoard;
        // low starts 270 below the bag's own place, inside a frame that ends at y 770, just above
        // the sill, whose slab begins at 776 (790 - 14).
        var (low, board, high) = (lift.Framed("shaft", LiftView.AboveTheSill).Part(bag, bag.Place.X, bag.Place.Y + LiftView.TooLow),
            lift.Part(LiftView.BoardOfTheLift).Hidden(), lift.Part(bag).Hidden());
        // Taking the lens clears the bag from close-up and room alike, and liftRests is shown
        // instead.
        var lens = lift.Collectable(Lens, LiftView.LensOnTheBag).Hidden().Hides(high, hauledUp).Shows(liftRests);
        lens.Taken.Says("Pell_L12_Bag");
        var cogs = LiftView.CogsOfTheLift.Select(cog => lift.Part(cog)).ToArray();
        // A cog has to spin about its axle, so the pivot comes from the same Cogs entry that
        // placed it in Build.
        foreach (var (i, cog) in cogs.Index())
            TurnsAbout(cog, LiftView.CogsOfTheLift[i], LiftView.Cogs[i].Axle);
        var oil = lift.Part(LiftView.OilOnTheWorks).Hidden();
        var plate = lift.Part(LiftView.PlateOverTheWorks);
        var crank = lift.Part(LiftView.CrankOnTheLift).Hidden();
        darkroom.FromAfar(1085, 182, width: 277, crank);
        low.Says("Pell_L12_TooLow");
        var hatch = lift.Part(LiftView.HatchOfTheLift);
        wind.Click(hatch).Sounds(HouseSounds.DrawerOpen).Plays(0.8f, clip => clip.Vanish(hatch)).Shows(open, stuck);
        wind.Drop(Screwdriver, LiftView.Works).Says(Line(23)).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Vanish(plate, 0.4f));
        wind.Drop(LampOil, LiftView.Works).Says(Line(24)).Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Appear(oil));
        wind.Drop(Crank, LiftView.Axle).Says(Line(25)).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(crank));
        // The crank's arm reaches to one side, so the middle of its painting is not its axle;
        // without this pivot Spin would swing it off the shaft end.
        TurnsAbout(crank, LiftView.CrankOnTheLift, LiftView.AxleEnd);
        // The cogs turn against each other at the rate of their teeth: 12 x 300 = 10 x 360 = 3600.
        // The bag travels TooLow, the distance it was hung off by, then high replaces low at 2.2 s
        // and the lens follows at 2.4 s. Two full turns bring the crank back to the pose it
        // started from.
        wind.Click(crank).Sounds(LibrarySounds.LiftStops)
            .Plays(2.8f, clip => clip.Spin(crank, 720, until: 2.2f, ease: Ease.InOutSine)
                .Spin(cogs[0], 300, until: 2.2f, ease: Ease.InOutSine).Spin(cogs[1], -360, until: 2.2f, ease: Ease.InOutSine)
                .Shift(low, 0, LiftView.TooLow, 0.2f, 2.2f, Ease.InOutSine)
                .Vanish(low, 2.2f, 2.25f).Show(high, 2.2f).Show(lens, 2.4f))
            .Hides(stuck).Shows(board, hauledUp);
    }
}

/// <summary>The other end of the book lift. A bag hangs half a metre too low.</summary>
internal sealed class LiftView() : SmallSet(LibraryLight.Darkroom, centimetre: 10, above: 3, far: 260)
{
    public static readonly SKRectI Works = SKRectI.Create(860, 110, 330, 330), Axle = SKRectI.Create(860, 500, 330, 250);

    /// <summary>On it sits the crank.</summary>
    public static readonly SKPoint AxleEnd = new(1025, 614);

    /// <summary>Where the bag comes to rest in the end, and how far below that it got stuck.</summary>
    public const int BagsPlace = 700, TooLow = 270;

    public static readonly SKRectI Shaft = new(110, 70, 790, 790), AboveTheSill = new(110, 70, 790, 770);

    /// <summary>Where each turns, how large it is, and its teeth.</summary>
    public static readonly (SKPoint Axle, float Radius, int Teeth)[] Cogs = [(new(960, 230), 9.4f, 12), (new(1104, 342), 7.6f, 10)];

    /// <summary>
    /// Static initializers run from top to bottom, so View has to stand above the paintings that
    /// ask it for their parts.
    /// </summary>
    private static readonly LiftView View = new();
    public static Painting Ground { get; } = View.Background("book-lift");
    public static Painting BagOnItsBoard { get; } = View.Part("bag-on-its-board");
    /// <summary>
    /// The 2 has to keep step with the length of Cogs, and the names with those given in Build;
    /// AtBookLift indexes both lists together.
    /// </summary>
    internal static IReadOnlyList<Painting> CogsOfTheLift { get; } = [.. Enumerable.Range(0, 2).Select(i => View.Part($"cog-{i}-of-the-lift"))];
    public static Painting BoardOfTheLift { get; } = View.Part("board-of-the-lift");
    public static Painting LensOnTheBag { get; } = View.Part("lens-on-the-bag");
    public static Painting OilOnTheWorks { get; } = View.Part("oil-on-the-works");
    public static Painting PlateOverTheWorks { get; } = View.Part("plate-over-the-works");
    public static Painting CrankOnTheLift { get; } = View.Part("crank-on-the-lift");
    public static Painting HatchOfTheLift { get; } = View.Part("hatch-of-the-lift");

    private static readonly Elevation Plan = new(10);
    private static readonly Material Wood = DarkroomFurniture.Wood.Lit(0.06f), Brass = Material.Brass, Steel = Material.Steel;

    protected override void Behind(Painter p) => LibraryGrounds.Darkroom(p);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            SKRect shaft = Shaft;
            // Shrink with a negative number widens: the frame reaches 36 beyond the shaft on each
            // side. It is laid before the cut, which then opens the hole through it.
            Plan.Slab(c, Wood, shaft.Shrink(-36), -4, 2, 1.4f);
            Plan.Slab(c, Wood, shaft, -60, 20, 0.5f, cut: true);
            Plan.Slab(c, Wood.Lit(-0.5f), shaft.Shrink(-20), -34, -32, 0.2f);
            foreach (var x in new[] { shaft.Left - 6, shaft.Right + 6 })
                Plan.Slab(c, Wood.Lit(-0.3f), new(x - 8, shaft.Top - 10, x + 8, shaft.Bottom + 10), -33, -3, 0.2f);
            foreach (var y in new[] { shaft.Top - 6, shaft.Bottom + 6 })
                Plan.Slab(c, Wood.Lit(-0.3f), new(shaft.Left - 10, y - 8, shaft.Right + 10, y + 8), -33, -3, 0.2f);
            var hemp = new Material(new(196, 156, 106), Grain.Cloth, 1, 1);
            // Both ropes run from 40 to 860, past the shaft's 70 and 790, so that their ends lie
            // outside the opening.
            foreach (var x in new[] { 270f, 630 })
                Plan.Bend(c, hemp, 8, (x, 40, -16), (x, 860, -16));
            Plan.Slab(c, Makings.Dark, new(shaft.Left, shaft.Bottom - 6, shaft.Right, shaft.Bottom + 8), -33, -1, 0.2f);      // it goes on below
            Plan.Slab(c, Wood.Lit(0.12f), new(shaft.Left - 40, shaft.Bottom - 14, shaft.Right + 40, shaft.Bottom + 40), -4, 3.6f, 1.4f);
            Plan.Screws(c, shaft.Shrink(-36), 17, 8, 2.1f);
        });
        set.Shape(c =>
        {
            var works = SKRect.Create(Works.Location, Works.Size);
            Plan.Slab(c, LibraryLight.Copper.Lit(-0.1f), works.Shrink(-16), -4, 0.4f, 1.4f);
            Plan.Slab(c, Makings.Dark, works, -60, 20, 1, cut: true);
            Plan.Slab(c, Makings.Dark, works.Shrink(-6), -10, -8, 0.2f);
            Plan.Disc(c, Brass, AxleEnd.X, AxleEnd.Y, 64, -4, 0.6f, 0.5f);
            Plan.Slab(c, Steel, Paths.Rect(AxleEnd.X - 19, AxleEnd.Y - 19, 38, 38), 0, 3, 0.3f);
        });
        // Each piece carries its own place through Plan, which is why the offsets at the end of
        // these calls are zero.
        foreach (var (i, (at, radius, teeth)) in Cogs.Index())
            set.Apart($"cog-{i}-of-the-lift", new(c =>
            {
                using var there = Plan.From(c, at.X, at.Y, -3);
                c.Cut(Brass, Makings.Cog(teeth, radius * 0.82f, radius), 2, 0.25f);
                c.Ring(Brass.Lit(-0.16f), new(0, 0, 1.2f), radius * 0.56f, 0.6f);
                c.Ball(Steel, new(0, 0, 1.4f), 1.7f);
            }), 0, 0, 0);
        set.Apart("board-of-the-lift", new(c => Plan.Slab(c, Wood.Lit(0.08f), new(150, BagsPlace - 20, 750, BagsPlace + 20), -28, -4, 0.6f)), 0, 0, 0);
        set.Apart("plate-over-the-works", new(c =>
        {
            // Widened by 14 where the copper rim in the background has 16, so 2 of copper stay
            // visible around the plate.
            var plate = SKRect.Create(Works.Location, Works.Size).Shrink(-14);
            Plan.Slab(c, Brass, plate, 0, 2, 1.6f);
            Plan.Screws(c, plate, 36, 16, 2.1f);
            foreach (var (x, y, radius) in new[] { (-26f, -18f, 4.6f), (34, 28, 3.6f) })
                using (Plan.From(c, plate.MidX + x, plate.MidY + y, 2.2f))
                {
                    c.Cut(Brass.Lit(-0.36f), Makings.Cog(9, radius * 0.8f, radius), 0.8f, 0.2f);
                    c.Ball(Brass, default, new Vector3(1.3f, 1.3f, 0.8f));
                }
        }), 0, 0, 0);
        set.Apart("crank-on-the-lift", new(c =>
        {
            using var there = Plan.From(c, AxleEnd.X, AxleEnd.Y, 3.4f, roll: 24);       // seen from before it, so that it can turn
            c.Ball(Steel, default, new Vector3(3.4f, 3.4f, 1.8f));
            c.Rod(Steel.Lit(0.1f), 1.6f, 1.5f, 0, default, new(13.2f, 0, 0));
            c.Ball(Material.Oak.Lit(0.14f), new(13.2f, 0, 2), new Vector3(3.5f, 3.5f, 3));
            c.Block(Steel.Lit(-0.4f), new(0, 0, 1.6f), new(2.2f, 2.2f, 0.6f), 0.2f);
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("bag-on-its-board", p =>
        {
            p.PutAt(DarkroomFurniture.Bag.Seen(8, 6), 450, BagsPlace - 10, 9.4f, Footing.Free);
        });
        s.Apart("lens-on-the-bag", p => p.Put(LibraryThings.Lens, 470, 610, 190, Footing.Lying));
        s.Apart("oil-on-the-works", p =>
        {
            foreach (var (x, y) in new[] { (960f, 230f), (1090, 320) })
                p.SoftFill(Paths.Circle(x, y, 26), new SKColor(255, 196, 90).Fade(0.85f), 5);
        });
        s.Apart("hatch-of-the-lift", p =>
        {
            var hatch = DarkroomFurniture.Hatch.Seen(0, 2);
            // The last length is a height, so it is worked out from the width: bounds of 100 by 80
            // and a shaft 680 wide give 544, and the hatch fills the shaft from side to side.
            p.Put(hatch, Shaft.MidX, Shaft.Bottom + 4, Shaft.Width * hatch.Bounds.Height / hatch.Bounds.Width, Footing.Free);
        });
    }
}
