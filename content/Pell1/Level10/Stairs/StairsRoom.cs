using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The back stairs by the light of one paper lantern: a zigzag of black banisters, and wet washing like flags.</summary>
internal sealed class StairsRoom : Room
{
    private const float Floor = 700, StairsZ = 300, Across = 66, Down = 44;

    private static readonly SKColor Lantern = new(255, 128, 70);
    private static readonly SKPoint Head = new(700, 782), Bulb = new(150, 872);
    private static readonly Material Wine = new(new(162, 72, 94), Grain.Paper, 1, 0.7f),
        Black = Material.Iron.Of(new(52, 38, 52)) with { Gloss = 0.4f };

    private static readonly StairsRoom View = new();
    public static Painting Ground { get; } = View.Background("back-stairs");
    public static Painting LinenCupboardOpen { get; } = View.Part("linen-cupboard-open");
    public static Painting HangingLantern { get; } = View.Part("paper-lantern");
    public static Painting WashingOnTheLine { get; } = View.Part("washing");
    public static Painting WashingOnTheFloor { get; } = View.Part("washing-on-the-floor");
    public static Painting LineOnItsPeg { get; } = View.Part("line-on-its-peg");
    public static Painting LaundryBag { get; } = View.Part("laundry-bag");
    public static Painting LaundryBagEmpty { get; } = View.Part("laundry-bag-empty");
    public static Painting StickAcrossTheStairs { get; } = View.Part("stick-across-the-stairs");
    public static Painting LineAcrossTheStairs { get; } = View.Part("line-across-the-stairs");
    public static Painting SprungTrap { get; } = View.Part("sprung-trap");
    public static Painting ShadowWithAHat { get; } = View.Part("shadow-with-a-hat");

    protected override Stage Stage { get; } =
        new(Left: 250, Ceiling: 26, Right: 1680, Floor: Floor) { Eye = new SKPoint(960, 390) };

    protected override Finish Finish { get; } =
        new(new SKColor(70, 8, 46), Contrast: 0.3f, Bloom: 0.55f, Corners: 0.5f, Grain: 2.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(226, 180, 204), new(222, 182, 206));
        s.LightAll(new(255, 226, 218), 1.64f);
        s.Lamp(640, 300, 210, Lantern, 1.5f, reach: 480, size: 60);
        s.Lamp(Bulb.X, Bulb.Y, 330, new(255, 206, 120), 1.9f, reach: 360, size: 40);
        s.Lamp(1000, 260, 860, new(240, 206, 206), 0.95f, reach: 820, size: 120);
        s.Lamp(1047, 330, -70, new(255, 196, 140), 1.1f, reach: 420, size: 60);         // one burns in the corridor all night

        s.Floor((p, r) =>
        {
            p.Planks(r, PensionLight.DarkWood.Of(new(190, 118, 96)), 92);
            LostPegs(p);
        });
        s.Rug(new SKRect(760, 24, 1640, 170), new(214, 152, 62), new(122, 34, 50), Prints.Lily);
        s.Ceiling((p, r) => p.Shape(r, Material.Plaster.Of(new(166, 106, 104))));
        s.Walls((p, r) =>
        {
            p.Papered(r, Wine, 104);
            p.Wainscot(new SKRect(r.Left, 584, r.Right, r.Bottom), PensionLight.Wainscot, 160);
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 22), PensionLight.Mustard);
        });
        s.On(s.Stage.RightWall, new SKRect(40, 140, 440, Floor),
            p => p.Door(new SKRect(130, 220, 340, Floor), PensionLight.DarkWood.Lit(0.24f), panels: 2, hingesLeft: false));
        UpperFlight(s);
        Corridor(s);
        s.Furnish(StairsFurniture.Archway, 1047, 8);
        s.Furnish(StairsFurniture.BroomCupboard, 1386, 40);
        s.Furnish(StairsFurniture.LinenCupboard, 1552, 44, turned: -5);
        s.OnBack(p => p.Later(q => q.Glow(624, 236, 300, Lantern, 0.34f)));      // it stays when the lantern swings
        s.Apart("linen-cupboard-open", () => s.On(s.Stage.Facing(82), new SKRect(1430, Floor - 460, 1680, Floor), p =>
        {
            var inside = new SKRect(1484, Floor - 440, 1620, Floor - 24);
            using (p.Inside(inside))
            {
                p.Planks(inside, Material.Painted.Of(new(142, 112, 82)), 34, upright: true);
                for (var i = 0; i < 4; i++)
                {
                    var board = inside.Top + 100 + i * 104;
                    p.Form(new SKRect(inside.Left, board, inside.Right, board + 9), Material.Painted.Of(new(216, 184, 138)), 3);
                    foreach (var side in new[] { 0, 1 })
                        p.PutAt(LinenCupboard.Towels(i + side * 3, 3 + (i + side) % 3), inside.Left + 36 + side * 65, board + 1, 2.6f, Footing.Free);
                }
            }
            p.Hollow(inside, 16);
            foreach (var (hinge, way) in new[] { (inside.Left, -1), (inside.Right, 1) })
                p.Form($"M{hinge} {inside.Top}L{hinge + way * 34} {inside.Top - 14}L{hinge + way * 34} {inside.Bottom + 16}L{hinge} {inside.Bottom}Z",
                    Material.Painted.Of(new(226, 196, 150)), 4);
        }));
        s.Apart("paper-lantern", () => PaperLantern(s));
        Washing(s);
        s.Apart("washing-on-the-floor", () => s.Flat(200, new SKRect(860, 660, 1240, 840), p =>
        {
            p.SoftFill(Paths.Oval(new SKRect(880, 800, 1180, 828)), Tone.Shade.Fade(0.6f), 8);
            p.Fill(new SKRect(922, 772, 1152, 816), new(92, 58, 40), 10);
            p.PutAt(WashingView.InABasket.Seen(0, 6), 1072, 818 - 40 * 2.4f, 2.4f, Footing.Free);
        }));
        s.Apart("line-on-its-peg", () => s.Flat(200, new SKRect(1300, 60, 1500, 300), p =>
        {
            p.Form(new SKRect(1390, 96, 1402, 122), Material.Brass, 3, upright: true);
            p.Put(PensionThings.WashingLine, 1396, 232, 118, Footing.Hanging);
        }));
        s.Furnish(Furnishings.LaundryCart, 1362, 740, -26);
        s.Apart("laundry-bag", () => Bag(s, isOpen: false));
        s.Apart("laundry-bag-empty", () => Bag(s, isOpen: true));
        // Quick soft steps, and a hat that grows.
        s.Apart("shadow-with-a-hat", () => s.Flat(64, new SKRect(160, 200, 760, 820), p =>
        {
            using var place = p.At(380, 300, 0, 2.2f);
using var outline = Paths.Parse("M34 70C50 70 56 68 57 66C54 36 70 18 100 17C130 17 144 36 144 63C152 64 160 65 168 69"
    + "C160 78 152 78 146 80C150 110 158 116 148 132C140 150 130 156 116 158C160 176 168 204 172 250L20 250"
    + "C24 204 36 172 68 158C56 130 50 104 52 80C44 79 36 76 34 70Z");
            p.Blend(outline, new SKPoint(0, 20), new SKPoint(0, 246), Tone.Shade.Fade(0.78f),
                Tone.Shade.Fade(0.74f), Tone.Shade.Fade(0));
        }));
        LowerFlight(s);
        Trap(s);
    }

    /// <summary>Below the line some pegs have let go.</summary>
    private static void LostPegs(Painter p)
    {
        foreach (var (x, z, turn) in new[] { (880f, 450f, 50f), (1010, 500, -70), (1120, 430, 80) })
            using (p.At(x, z, turn, 1.3f))
            {
                p.Form(Paths.Rect(-6, -26, 5, 52), Material.Oak.Lit(0.2f), 2);
                p.Form(Paths.Rect(1, -26, 5, 52), Material.Oak.Lit(0.1f), 2);
            }
    }

    /// <summary>It goes up behind the lower one, the other way.</summary>
    private static void UpperFlight(Scenery s) => s.PutIn(StairsFurniture.UpperFlight, 690, Floor, 34);

    private static void LowerFlight(Scenery s)
    {
        s.Flat(StairsZ, new SKRect(-40, 520, 800, 1120), p =>
        {
            using var well = Paths.Polygon(new(Head.X + 10, Head.Y), new(Head.X + 10, 1120), new(-60, 1120), new(-60, Head.Y));
            // Blue paper, a bulb that burns all night, and the floor below.
            p.Blend(well, new SKPoint(0, Head.Y), new SKPoint(0, 1090), new(84, 88, 150), new(126, 118, 160));
            using (p.Inside(well))
            {
                for (var i = 0; i < 13; i++)
                    p.Line(-40 + i * 60, Head.Y, -40 + i * 60, 1010, new SKColor(120, 128, 190).Fade(0.5f), 5);
                p.Planks(new SKRect(-60, 1010, Head.X, 1120), PensionLight.DarkWood.Of(new(150, 92, 66)), 40);
                p.Form(new SKRect(-60, 996, Head.X, 1012), PensionLight.Mustard, 3);
                p.Form(Paths.Rect(Bulb.X - 5, Head.Y, 10, 60), Material.Brass, 3, upright: true);
                p.Form($"M{Bulb.X - 12} {Bulb.Y - 38}L{Bulb.X + 12} {Bulb.Y - 38}L{Bulb.X + 36} {Bulb.Y - 6}L{Bulb.X - 36} {Bulb.Y - 6}Z", Material.Brass, 4, 5);
                using var bulb = Paths.Circle(Bulb.X, Bulb.Y, 15);
                p.Fill(bulb, new(255, 240, 190));
                p.Shining(bulb);
                p.Later(q => q.Glow(Bulb.X, Bulb.Y, 330, new(255, 190, 96), 0.85f));
            }
            p.Form(new SKRect(-60, Head.Y - 6, Head.X - 24, Head.Y + 20), PensionLight.DarkWood.Of(new(150, 86, 70)), 5);      // the floor's edge
        });
        var head = s.Stage.FromPicture(new SKRect(Head.X, Head.Y, Head.X, Head.Y), StairsZ);
        s.PutIn(StairsFurniture.LowerFlight, head.Left, head.Top, StairsZ);
    }

    /// <summary>From the rail of the lower flight to the post with the bell.</summary>
    private static readonly SKRect Tied = new(446, 796, 712, 824);

    /// <summary>What lies on the stairs, and the banister before it.</summary>
    private static void Trap(Scenery s)
    {
        var step = new SKPoint(Head.X - 2.5f * Across, Head.Y + 2 * Down);
        s.Apart("stick-across-the-stairs",
            () => s.Flat(StairsZ + 2, new SKRect(300, 640, 800, 1000),
                p => p.Put(PensionThings.Broomstick with { Turn = 84 }, Tied.MidX, Tied.MidY + 165, 330, Footing.Free)));
        s.Apart("line-across-the-stairs", () => s.Flat(StairsZ + 3, new SKRect(300, 640, 800, 1000), p =>
        {
            var rope = new SKColor(250, 236, 200);
            p.Strand($"M{Tied.Left} {Tied.Bottom + 8}C{Tied.Left + 80} {Tied.Bottom + 44} {Tied.Right - 80} {Tied.Bottom + 20}"
                + $" {Tied.Right} {Tied.Top + 8}", rope, 7);
            // Round the rail, and round the post.
            foreach (var (x, y) in new[] { (Tied.Left, Tied.Bottom), (Tied.Right, Tied.Top) })
                for (var i = 0; i < 5; i++)
                    p.Strand($"M{x + i * 8 - 24} {y - 22}C{x + i * 8 - 12} {y - 6} {x + i * 8 - 12} {y + 12} {x + i * 8 - 20} {y + 24}",
                        rope, 7);
            p.Strand($"M{Tied.Left - 14} {Tied.Bottom + 20}C{Tied.Left - 30} {Tied.Bottom + 44} {Tied.Left - 4} {Tied.Bottom + 56}"
                + $" {Tied.Left - 20} {Tied.Bottom + 80}", rope, 6);
        }));
        s.Apart("sprung-trap", () => s.Flat(StairsZ + 3, new SKRect(80, 600, 800, 1100), p =>
        {
            p.Put(PensionThings.Broomstick with { Turn = 38 }, step.X - 150, step.Y + 190, 300, Footing.Free);
            p.Strand($"M{step.X + 150} {step.Y - 42}"
                + $"C{step.X + 100} {step.Y + 60} {step.X - 10} {step.Y - 20} {step.X - 70} {step.Y + 90}",
                new(236, 222, 186), 7);
            foreach (var (x, y, turn, color) in new[] { (30f, 10f, 30f, new SKColor(236, 190, 90)),
                (-60, 60, -40, new(120, 160, 216)), (-140, 96, 80, new(232, 226, 214)) })
                using (p.At(step.X + x, step.Y + y, turn))
                    Sock(p, new(color, Grain.Cloth), 1);
        }));
        s.Flat(StairsZ + 6, new SKRect(-40, 480, 860, 1120), p =>
        {
            Banister(p, new(Head.X, Head.Y), -Across, Down, 10, 126);
            // The post with the bell for the waiter.
            p.Form(new SKRect(Head.X - 4, Head.Y - 196, Head.X + 26, Head.Y + 12), Black, 6, upright: true);
            p.Form(new SKRect(Head.X - 18, Head.Y - 208, Head.X + 40, Head.Y - 194), Black.Lit(0.1f), 5);
            p.Form($"M{Head.X - 26} {Head.Y - 208}"
                + $"C{Head.X - 26} {Head.Y - 264} {Head.X + 48} {Head.Y - 264} {Head.X + 48} {Head.Y - 208}Z",
                Material.Brass, 4, 5);
            p.Ball(Head.X + 11, Head.Y - 256, 9, Material.Brass.Lit(0.1f));
        });
    }

    private static void Banister(Painter p, SKPoint top, float across, float down, int steps, float height)
    {
        for (var i = 0; i < steps; i++)
            p.Form(new SKRect(top.X + (i + 0.5f) * across - 5, top.Y + (i + 0.5f) * down - height,
                top.X + (i + 0.5f) * across + 5, top.Y + i * down),
                Black, 3, upright: true);
        using var rail = Paths.Make(b =>
        {
            b.MoveTo(top.X, top.Y - height);
            b.LineTo(top.X + steps * across, top.Y + steps * down - height);
        });
        p.Line(rail, Tone.Shade, 24);
        p.Line(rail, Black.Color.Lit(0.06f), 17);
        using (p.At(0, -5))
            p.Line(rail, Lantern.Fade(0.4f), 3);
    }

    /// <summary>Behind an arch the floor goes on, to where the guests sleep.</summary>
    private static void Corridor(Scenery s)
    {
        const float deep = 170;
        var opening = new SKRect(776, 262, 1318, Floor);
        using var arch = Paths.Arch(opening, 46);
        s.Recess(s.Stage.Facing(0), arch, new Solid(new(opening.Left, opening.Top, -deep), new(opening.Right, Floor, 0)), Wine.Lit(0.3f), () =>
        {
            s.On(s.Stage.FloorPlane, new SKRect(opening.Left, -deep, opening.Right, 0), p =>
            {
                p.Planks(new SKRect(opening.Left, -deep, opening.Right, 0), PensionLight.DarkWood.Of(new(134, 72, 58)), 60);
                p.Shape(new SKRect(opening.Left, -deep * 0.56f, opening.Right, -deep * 0.16f), new Material(new(206, 146, 62), Grain.Cloth));
            });
            s.On(s.Stage.Facing(-deep), opening, p =>
            {
                p.Wainscot(new SKRect(opening.Left, 590, opening.Right, Floor), PensionLight.Wainscot, 100);
                foreach (var (i, (_, _, paint)) in Furnishings.Doors.Index())
                    p.Door(Paths.Rect(DoorAt(i) - 50, 380, 100, Floor - 380), Material.Painted.Of(paint), panels: 2);
            });
            foreach (var (i, (sign, shoes, _)) in Furnishings.Doors.Index())
            {
                s.PutIn(DoorSign(sign), DoorAt(i), 452, -deep + 4, 1.1f, hangs: true);
                for (var shoe = 0; shoe < shoes; shoe++)
                    s.PutIn(Furnishings.Shoe((i + shoe) % 6), DoorAt(i) + (shoe - (shoes - 1) / 2f) * 16, Floor, -deep + 30, 1.05f, 84 + shoe * 7 % 15);
            }
        });

        static float DoorAt(int number) => 846 + number * 134;
    }

    private static Sculpture DoorSign(HouseSign sign) => new(c =>
    {
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(White, "M0 -1L19 -1L19 1.4L0 2Z", 0.5f);
        c.Ring(Brass, new(0, 0, 1.6f), 19, 1.4f);
        c.Sign(sign, Glaze(new(134, 34, 48)), new(0, 0, 2), 13.5f);
    });

    private static void PaperLantern(Scenery s) => s.On(s.Stage.Facing(160), new SKRect(480, 20, 800, 480), p =>
    {
        const float x = 640, y = 250;
        p.Line(x, 26, x, y - 82, Tone.Shade, 5);
        using var paper = Paths.Oval(new SKRect(x - 82, y - 78, x + 82, y + 78));
        p.Blend(paper, new SKPoint(0, y - 78), new SKPoint(0, y + 78), new(226, 46, 42), new(255, 142, 92), new(238, 62, 48));
        using (p.Inside(paper))
            for (var i = -3; i <= 3; i++)
                p.Line(Paths.Parse($"M-84 0C-50 {12 + i * 2} 50 {12 + i * 2} 84 0", x, y + i * 21), new(146, 20, 34, 190), 3);
        p.Shining(paper);
        foreach (var end in new[] { y - 84, y + 70 })
            p.Form(new SKRect(x - 36, end, x + 36, end + 14), new(new(44, 26, 40), Grain.None), 4);
        for (var i = 0; i < 5; i++)
            p.Line(x - 12 + i * 6, y + 84, x - 14 + i * 7, y + 132, new(232, 176, 82), 3);
    });

    /// <summary>Hangs from wall to wall, until somebody needs the line.</summary>
    private static void Washing(Scenery s) =>
        s.Apart("washing", () => s.PutIn(WashingView.OnTheLine, 1132, 312, 110, 4.6f, hangs: true));

    private static void Sock(Painter p, Material cloth, int way)
    {
        p.Form(Paths.Parse("M-18 0L18 0L20 62C30 72 48 74 48 88C46 102 14 102 -4 96C-18 90 -20 74 -18 56Z",
            scaleX: way, scaleY: 1),
            cloth, 3, 3);
        foreach (var y in new[] { 8f, 20 })
            p.Fill(Paths.Rect(-18, y, 36, 6), cloth.Color.Lit(-0.4f).Fade(0.7f));
    }

    private static void Bag(Scenery s, bool isOpen) =>
        s.Furnish(isOpen ? LaundryBagView.OpenSack : LaundryBagView.Sack,
            s.Stage.FromPicture(new SKRect(1250, 690, 1500, 916), 600).MidX, 600, -8, 2.1f);
}
