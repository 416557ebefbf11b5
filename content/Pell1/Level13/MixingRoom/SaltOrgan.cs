/*
 * Lets the player put a cup under the organ and then measure four salts into it. AtSaltOrgan makes
 * the cup's step and the lock, which stays hidden until the script says that the cup is there;
 * once the cup is full, the script hides the whole organ. SaltOrgan is the view from near.
 * SaltLock is a keypad whose wheels count spoons, with a gauge that shows the same counts as
 * layers in a glass.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_13;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    /// <summary>
    /// Empty until AtSaltOrgan has run, so nothing may use it before that.
    /// </summary>
    private Solving salts = null!;

    private void AtSaltOrgan()
    {
        var organ = ZoomShot(7, mixing.Area("salt organ", 944, 172, 262, 300), SaltOrgan.Ground);
        var cup = organ.Part(SaltOrgan.Cup).Hidden();
        // The script is told at the start of the step. Its CupIsThere is what brings the lock into
        // sight further down.
        StepsIn(2, organ).Drop(Cup, SaltOrgan.Spout).Says(Line(12)).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(cup, 0, 0.2f))
            .Started.Calls(script.Cupdropped);
        // Kept in a variable of its own, because its Board is still needed after Lock has wrapped
        // it.
        var spoons = new SaltLock();
        salts = Lock(2, organ, spoons, script.SaltSolving, tips: 2).Lacks("Pell_L13_NoSalts").Recalls("Pell_L13_Recalls_Salts", seen: "Pell_L13_Recalls_Recipe").Refuses("Pell_L13_ItPours", Recipe);
        ((Thing)salts).Hidden();
        spoons.Board.KeyLockButtonPress = "Pell_L13_WrongSalts";
        script.CupIsThere.Shows(salts);
        script.CupIsFull.Hides(organ);
    }
}

/// <summary>Four pipes, one spout. It plays one smell at a time.</summary>
internal sealed class SaltOrgan() : SmallSet(LabLight.MixingRoom, centimetre: 6.5f, above: 4, far: 320)
{
    public static readonly SKRectI Spout = SKRectI.Create(500, 640, 260, 220);

    private static readonly SaltOrgan View = new();
    public static Painting Ground { get; } = View.Background("salt-organ");
    public static Painting Cup { get; } = View.Part("cup-under-the-spout");

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(MixingFurniture.WallPaint, new(0, 0, -19), new(260, 180, 4), 0.2f));
        set.Put(MixingFurniture.Organ, 0, 58, 0);
        set.Apart("cup-under-the-spout", LabThings.Cup, 0, 58, 23, scale: 1.2f);
    }
}

/// <summary>How many spoons of each? Each turn pours one into the glass, or takes it back.</summary>
public sealed class SaltLock() : Keypad("4132", LevelManager_13.SaltLockSolved, hint: 141)
{
    /// <summary>
    /// The highest count on a wheel. With zero that makes seven faces, and no digit of the code may
    /// be above it. The digits add up to ten, the height of the glass.
    /// </summary>
    private const int Most = 6;

    /// <summary>The glass beside the wheels, as the recipe shows it: ten spoons high.</summary>
    private static readonly SKRectI Glass = SKRectI.Create(926, 172, 104, 180);

    /// <summary>How they lie in it, from the bottom.</summary>
    private static readonly Salt[] Layers = [.. LabThings.SaltLayers.Select(layer => layer.Salt)];

    /// <summary>
    /// The painter runs once for each wheel and gives it the pipe of the salt with that number, so
    /// the values of Salt must follow the wheels from left to right.
    /// </summary>
    protected override Painting Plate { get; } = PlateOf("salts-plate", Mood.Board, Makings.Glaze(new(62, 150, 150)), wheels: 4, (p, i, x, y) =>
    {
        p.PutAt(MixingFurniture.ShortPipe((Salt)i).Seen(), x, 266, 4.6f, Footing.Free);
        p.Pipe(x, 672, x, 694, 15, Material.Brass.Lit(-0.1f));
        // Glass, cup and the shared pipe are there once, so only the first wheel paints them.
        if (i > 0)
            return;
        MeasuringGlass(p);
        // At the corners the pipes run 8 past each other, half their width of 16, which closes the
        // bends: one ends at x 876, the next stands at 868.
        foreach (var (x0, y0, x1, y1) in new[] { (x - 7, 694f, 876f, 694f), (868, 702, 868, 586), (860, 594, 1038, 594), (1030, 586, 1030, 616) })
            p.Pipe(x0, y0, x1, y1, 16, Material.Brass.Lit(-0.1f));
        p.PutAt(LabThings.Cup.Seen(), 1030, 690, 4.2f, Footing.Free);
    });

    protected override IReadOnlyList<Painting> Faces { get; } =
        [.. Enumerable.Range(0, Most + 1).Select(spoons => KeypadPaintings.Face($"salt-spoons-{spoons}", spoons, Most + 1, Spoons))];

    protected override void Arrange()
    {
        base.Arrange();
        // The glass is 180 high and 20 stay free, so a spoon is (180 - 20) / 10 = 16. The foot
        // lies 8 above the bottom edge, with the sign turned: -352 + 8 = -344.
        var gauge = Field.Add<SaltGauge>();
        (gauge.Wheels, gauge.Foot, gauge.Spoon) = (Board, -Glass.Bottom + 8, (Glass.Height - 20) / 10f);
        foreach (var salt in Layers)
        {
            // Order and Layers are filled side by side: the same place in both must mean the same
            // salt, here the number of its wheel and there its picture.
            gauge.Order.Add((int)salt);
            gauge.Layers.Add(Put($"layer of {salt}", Layer(salt), new(Glass.MidX, Glass.Bottom - 20)).Object);
        }
        Put("shine", Shine, new(Glass.MidX, Glass.MidY));
    }

    private static Painting Layer(Salt salt) => Cutout.Piece($"salt-layer-{salt}", Glass.Width - 20, 24,
        p => p.Shape(new SKRect(0, 0, Glass.Width - 20, 24), new Material(salt.Colour(), Grain.Stone, 0.5f, 0.8f), depth: 0), brightness: 1);

    /// <summary>
    /// A piece of its own, since marks painted on the plate would vanish under the salt. It reads
    /// Glass as it is made, so Glass has to be declared above it.
    /// </summary>
    private static Painting Shine { get; } = Cutout.Piece("salt-glass-shine", Glass.Width, Glass.Height, p =>
    {
        p.SoftLine(Paths.Parse($"M22 26L22 {Glass.Height - 40}"), SKColors.White.Fade(0.55f), 8, 2);
        for (var line = 1; line < 10; line++)
        {
            // The marks use the gauge's 8 and 16, and have to change with them. Mark 5 lies at 180
            // - 8 - 80 = 92 and is the long one.
            var y = Glass.Height - 8 - line * (Glass.Height - 20) / 10f;
            p.Line(Glass.Width - (line % 5 == 0 ? 44 : 32), y, Glass.Width - 10, y, new SKColor(40, 34, 48).Fade(0.8f), 3);
        }
    }, brightness: 1);

    private static void MeasuringGlass(Painter p)
    {
        var r = SKRect.Create(Glass.Location, Glass.Size);
        p.Shadow(r.Shrink(-8), 8, 0.7f, 14);
        p.Sculpt(r.MidX, r.MidY, (c, plan) =>
        {
            // Measured from the middle of the glass, where the sculpture is set down.
            var inside = Paths.Rect(-r.Width / 2, -r.Height / 2, r.Width, r.Height);
            plan.Slab(c, Material.Brass.Lit(0.1f), inside.Shrink(-12), 0, 3, 1.2f);
            plan.Slab(c, Makings.Glaze(new(226, 232, 232)), inside, 0.8f, 8, 0.6f, cut: true);
        });
    }

    /// <summary>A spoon, and how many of them.</summary>
    private static void Spoons(Painter p, int count, float y)
    {
        var ink = new SKColor(48, 30, 38);
        p.Text($"{count}", 46, y + 26, 74, ink);
        using var bowl = Paths.Oval(new SKRect(80, y - 30, 102, y + 2));
        p.Fill(bowl, ink);
        p.Line(91, y - 4, 91, y + 32, ink, 6);
    }
}
