/*
 * Builds the linen cupboard with its lock, and the corridor whose shoes give the code.
 * AtLinenCupboard makes the zooms, keeps towels, sock and shears hidden, and lets the solved lock
 * take the doors away. LinenCupboard models the inside as a set and paints the doors as a separate
 * layer over it, with the lock plate on them. ShoeKeypad holds code, signs and paint, and the
 * doors are painted from these same values, so that the distant lock resembles the one that is
 * turned.
 */
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_10;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtLinenCupboard()
    {
        ZoomShot(27, stairs.Area("corridor", 756, 284, 570, 452), CorridorView.Ground).Greets(Line(40));
        var cupboard = ZoomShot(26, stairs.Area("linen cupboard", 1470, 200, 212, 520), LinenCupboard.Ground);
        var open = StepsIn(13, cupboard);
        var towels = cupboard.Area("towels", 74, 68, 573, 344).AlsoTouchedAt(SKRectI.Create(96, 473, 1119, 344)).Says("Pell_L10_Towels").Hidden();
        var sock = cupboard.Area("odd sock", 830, 600, 150, 145).Says("Pell_L10_OddSock").Hidden();
        var openFar = stairs.Part(StairsRoom.LinenCupboardOpen).Hidden();
        var shears = cupboard.Collectable(Shears, LinenCupboard.Shears, uses: 2).Hidden();
        var doors = cupboard.Part(LinenCupboard.Doors);
        // The close-up of the lock starts from the same open cupboard as its background, so the
        // doors have to be laid over it once more below.
        var plate = ZoomShot(28, cupboard.Area("lock of the cupboard", LinenCupboard.Lock), LinenCupboard.Ground);
        // Laid over the doors, whose own wheels are painted with the code. This layer, with 0000
        // in the same cells, keeps the solution from being seen, so it must come after them.
        var asFound = cupboard.Part(LinenCupboard.WheelsAsFound);
        // The doors and the wheels on them must go together, or the digits would hang in the air.
        // Hiding the plate closes the way to a lock that is no longer there, and the stairs get
        // their open cupboard in the same step.
        open.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.8f, clip => clip.Show(shears).Vanish(doors).Vanish(asFound)).Hides(plate).Shows(openFar, towels, sock);
        plate.Part(LinenCupboard.Doors);
        plate.Greets(Play("Shoes"));
        var shoes = new ShoeKeypad();
        linenLock = Lock(4, plate, shoes, script.BG4_SolvingComplete).Tips(14, 5).Lacks("Pell_L10_NoCode_Shoes").AsFound(asFound);
        // Looks up the corridor by the number 27, so that zoom must have been made before, as it
        // is at the top of this method.
        linenLock.Clue(Zoom(27).Opened).ReadFrom(stairs).KnownAs("BG 4 Solving Clue Viewed");      // the shoes can be counted from the stairs
    }
}

/// <summary>Towers of towels, and shears on a hook. At first two doors and a lock with four signs.</summary>
internal sealed class LinenCupboard() : SmallSet(PensionLight.Stairs, centimetre: 11, above: 5, far: 140)
{
    private static readonly LinenCupboard View = new();
    public static Painting Ground { get; } = View.Background("linen-cupboard");
    public static Painting Shears { get; } = View.Part("linen-shears");
    public static Painting Doors { get; } = View.Part("linen-doors");
    public static Painting WheelsAsFound { get; } = View.Part("linen-wheels-as-found");

    /// <summary>
    /// In pixels of the painting. The plate, its signs, the wheels and the area to touch are all
    /// placed from this one rectangle, and so move together.
    /// </summary>
    public static readonly SKRectI Lock = SKRectI.Create(450, 320, 360, 200);

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Plaster.Of(new(74, 28, 46)));

    protected override void Build(Set set)
    {
        var wood = Material.Painted.Of(new(206, 172, 128));
        set.Wall(wood.Lit(-0.34f), 0, 42, -22, 112, 90, boards: 8);
        set.Shape(c =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Block(wood, new(side * 55, 0, -4), new(6, 92, 40), 1.4f);
        });
        // The heights -2 and 35 come back as the y of the towels below, which would float or sink
        // if only one of the two were changed.
        foreach (var y in new[] { -2f, 35 })
            set.Boards(wood.Lit(0.06f), 0, y, -3, 106, 38, boards: 2);
        // The first colour also decides how a pile stands, which gives uneven piles without
        // chance. For first 3 the depth is 0 * 1.6 - 2 = -2 and the turn 21 % 11 - 5 = 5; for
        // first 4 they are -0.4 and 1.
        foreach (var (x, y, first, count) in new[] { (-38f, -2f, 0, 6), (-12, -2, 3, 4), (-36, 35, 1, 5), (-9, 35, 4, 6),
            (18, 35, 2, 3), (41, 35, 0, 5) })
            set.Put(Towels(first, count), x, y, first % 3 * 1.6f - 2, first * 7 % 11 - 5, scale: 1.06f);
        set.Put(LaundryFinds.GreySock, 20, 20, 8, turn: 10, nod: -70, roll: 80, scale: 0.8f);
        set.Shape(c => c.Bend(Brass, 1, 0.9f, 0, new(28, -35, -20), new(28, -34, -12), new(28, -31, -8), new(28, -34, -5)));
        // Hung head down where the hook curls up, and kept apart from the background because they
        // must vanish from the picture when taken.
        set.Apart("linen-shears", PensionThings.Shears.Sculpture!, 28.6f, -35, -8, roll: 180, scale: 1.14f);
    }

    protected override void Air(Scenery s)
    {
        var wood = Material.Painted.Of(new(226, 196, 150));
        s.Apart("linen-doors", p =>
        {
            // The darkness is laid first and the leaves over it, so that all that remains is the
            // crack between 626 and 634.
            p.Fill(new SKRect(606, -20, 654, 900), wood.Color.Lit(-0.6f));
            foreach (var leaf in new[] { new SKRect(30, -20, 626, 900), new SKRect(634, -20, 1230, 900) })
            {
                p.Form(leaf, wood, 6, upright: true);
            }
            p.Sculpt((c, plan) =>
            {
                var paint = ClayPlates.Matt(new(214, 172, 122));
                foreach (var (leaf, knob) in new[] { (new SKRect(100, 60, 560, 800), 566f), (new(700, 60, 1160, 800), 694) })
                {
                    // Splits the leaf into an upper panel from 60 to 400 and a lower one from 450
                    // to 800. Each gets a dark slab and on it a lighter one, 24 smaller all round,
                    // which leaves a sunken edge.
                    foreach (var half in new[] { leaf with { Bottom = 400 }, leaf with { Top = 450 } })
                    {
                        plan.Slab(c, paint.Lit(-0.26f), half, -1, 0.4f, 0.2f);
                        plan.Slab(c, paint.Lit(0.06f), half.Shrink(24), -1, 2.2f, 1.6f);
                    }
                    plan.Disc(c, ClayPlates.Gold, knob, 560, 20, 0, 4, 1.4f);
                }
            });
            // The clip ends at x 628, within the crack, so whatever of the sock would reach
            // further is cut off and looks pinched.
            using (p.Inside(new SKRect(0, 540, 628, 860)))        // one was too late when they were shut, and hangs by its cuff
                p.Put(new Prop(LaundryFinds.GreySock) { Flip = true, Turn = 38 }, 532, 786, 240, Footing.Free);
            // Lantern light and dusk are painted over the doors but before the plate, which
            // therefore keeps its full colour.
            using (var lantern = Paths.Oval(new SKRect(-260, -260, 760, 560)))
                p.SoftFill(lantern, new SKColor(255, 206, 130).Fade(0.2f), 90);
            using (var dusk = Paths.Oval(new SKRect(800, 420, 1700, 1200)))
                p.SoftFill(dusk, new SKColor(70, 16, 50).Fade(0.4f), 120);
            var plate = SKRect.Create(Lock.Left, Lock.Top, Lock.Width, Lock.Height);
            p.Plate(plate, ShoeKeypad.Paint, 20, 8);
            for (var i = 0; i < 4; i++)
            {
                // Centres are 60 + i * 80 from the plate's left edge. The cells of the wheels
                // start at 28 and are 64 wide, which gives the same centres, so each sign stands
                // above its own digit.
                p.Cut(ShoeKeypad.Signs[i], plate.Left + 60 + i * 80, plate.Top + 54, 52, new(255, 236, 196), 0);
            }
            Wheels(p, ShoeKeypad.Code);
        });
        s.Apart("linen-wheels-as-found", p => Wheels(p, "0000"));
    }

    /// <summary>One on the other, as she folds them.</summary>
    public static Sculpture Towels(int first, int count) => new(c =>
    {
        SKColor[] colors = [new(196, 84, 88), new(228, 214, 192), new(88, 122, 178), new(214, 160, 78), new(126, 168, 134)];
        for (var i = 0; i < count; i++)
        {
            // Goes round the five colours from first on: first 3 with four towels gives 3, 4, 0,
            // 1.
            var towel = Cloth(colors[(i + first) % 5]);
            // Towels are 4.7 thick and 4.8 apart, which leaves a thin line between them. The dark
            // strip sticks out 0.1 in front and passes for the fold.
            c.Block(towel, new(i % 2 * 0.7f, -2.4f - i * 4.8f, 0), new(23, 4.7f, 16), 2.1f);
            c.Block(towel.Lit(-0.3f), new(i % 2 * 0.7f, -2.4f - i * 4.8f, 7.6f), new(21.4f, 0.5f, 1), 0.2f);
        }
    });

    /// <summary>
    /// Draws one cell for each character. Four end at 332 of the plate's 360, and a fifth would run
    /// over its edge.
    /// </summary>
    private static void Wheels(Painter p, string digits)
    {
        foreach (var (i, digit) in digits.Index())
        {
            p.Fill(Paths.Rect(Lock.Left + 28 + i * 80, Lock.Top + 92, 64, 82), new(236, 220, 182), 8);
            p.Text($"{digit}", Lock.Left + 60 + i * 80, Lock.Top + 154, 56, new(48, 30, 38));
        }
    }
}

/// <summary>The lock of the linen cupboard: the shoes before each door.</summary>
public sealed class ShoeKeypad() : Keypad(Code, LevelManager_10.ShoeKeypadSolved, hint: 91)
{
    internal static readonly Material Paint = Glaze(new(70, 136, 216));

    /// <summary>
    /// A constant, so that it can go to the base constructor and onto the painted doors alike. Its
    /// digits follow the order of Signs: 6 for the star, 1 for the moon, 3 for the cloud, 2 for the
    /// sun.
    /// </summary>
    internal const string Code = "6132";

    /// <summary>
    /// Must keep the same order as the signs in Plate, for both are picked by the number of the
    /// wheel.
    /// </summary>
    internal static readonly string[] Signs = ["round-star", "moon", BoardSigns.Cloud, "sun"];

    protected override Painting Plate { get; } =
        PlateOf("shoe-keypad-plate", PensionLight.Stairs, Paint, wheels: 4, (p, i, x, y) => p.Sculpt(x, y - 10, (c, _) =>
        {
            c.Block(Glaze(new(252, 240, 212)), default, new(13, 12, 1.6f), 0.7f);
            // Has one entry for each of the four wheels. With more wheels than entries the index
            // would run out of the array and throw.
            var (sign, colour) = new[] { (HouseSign.Star, new SKColor(240, 168, 52)), (HouseSign.Moon, new(112, 110, 190)), (HouseSign.Cloud, new(86, 150, 196)), (HouseSign.Sun, new(230, 96, 62)) }[i];
            c.Sign(sign, Glaze(colour), new(0, 0, 1), 4.6f);
        }), floor: new(236, 194, 116), relief: "towel", body: KeypadBody.Scallops);
}
